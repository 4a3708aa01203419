/*
 * Runs the share screen: it fills the form from a stored food or a draft, uploads photos beside
 * it, guards unsaved input and submits. submit checks for failed uploads and obstacles, asks for
 * confirmation, and only then sends. After success it releases the guard, reloads the library and
 * opens the food. Whether a food was passed in decides between creating and editing throughout.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PublicFoodItem } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import type { PublicFoodShareDraft } from '../../shared/food/foodSharing';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import type { Routes } from '../../shared/navigation/routes';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoUploads } from '../../shared/photos/usePhotoUploads';
import { publicFoodImageList } from '../publicFoodModel';
import { useLibraryReload } from '../publicFoodQueries';
import { formOf, newForm, type ShareForm } from './shareForm';
import { campusCorrection, obstacleTo, publicFoodChanges, publicFoodInput } from './shareRequest';
import { MOST_PHOTOS } from './shareTables';
import { submitQuestion } from './submitQuestion';

export interface Beginning {
  /** The stored food that is edited. */
  food?: PublicFoodItem;
  /**
   * Mode and draft count only without a food; 'campus' starts a campus dish, anything else a
   * restaurant food.
   */
  mode?: string;
  draft?: PublicFoodShareDraft;
}

/** The form of one food, until it is in the library. */
export function useFoodSharing({ food, mode, draft }: Beginning) {
  const { alert, confirm } = useAppDialog();
  const reloadLibrary = useLibraryReload();
  const openFood = useFoodOpening();
  const isEdit = food !== undefined;

  const [form, change] = useFields<ShareForm>(() => (food ? formOf(food) : newForm(mode, draft)));
  const isCampus = form.sourceKind === 'campus';
  const most = MOST_PHOTOS[form.sourceKind];
  // Upload call and limit follow the kind currently chosen. A draft lists its images one per line,
  // and repeats are dropped.
  const photos = usePhotoUploads(
    isCampus ? apiClient.uploadCampusFoodImageFile : apiClient.uploadAnalyzeImageFile,
    most,
    '上传图片失败',
    food ? publicFoodImageList(food) : [...new Set(draft?.imageUrls?.split('\n').filter(Boolean))],
  );

  // Form and photo ids as one string, so an edit that is undone by hand no longer counts as
  // unsaved.
  const state = JSON.stringify([form, photos.photos.map(({ id }) => id)]);
  // useState keeps the value of the first render, which is what later states are measured against.
  const [beginning] = useState(state);
  const unsaved = state !== beginning;
  const { busy, run } = useSaving(isEdit ? '保存失败' : '分享到公共食物库失败');
  const letGo = useLeaveGuard({
    unsaved,
    busy,
    title: isEdit ? '放弃这次修改？' : '放弃这次分享？',
    message: '已填写的内容和图片不会保留。',
    confirmText: '放弃',
    cancelText: '继续编辑',
  });

  // Returns the id to open next: the backend's for a new food, the known one for an edit. The
  // form's current kind picks the edit call.
  async function send(urls: string[]) {
    if (!food) return (await apiClient.createPublicFood(publicFoodInput(form, urls))).id;
    if (isCampus) await apiClient.correctCampusFood(food.id, campusCorrection(food, form, urls));
    else await apiClient.updatePublicFood(food.id, publicFoodChanges(food, form, urls));
    return food.id;
  }

  async function submit() {
    if (photos.failed) {
      alert('有图片没有上传成功', '请点图片重试，或移除后再提交。', 'warning');
      return;
    }
    // Switching kinds can leave too many photos: of five on a campus dish, a restaurant food sends
    // the first three. The obstacles are checked on this same cut list.
    const urls = photos.urls.slice(0, most);
    const obstacle = obstacleTo(form, urls);
    if (obstacle) {
      alert(obstacle.title, obstacle.message, 'warning');
      return;
    }
    if (!(await confirm(submitQuestion(form.sourceKind, isEdit)))) return;
    await run(async () => {
      const id = await send(urls);
      // Comes after sending, so a failure leaves the input guarded, and before openFood, which
      // leaves the screen.
      letGo();
      reloadLibrary();
      openFood(id, isCampus);
    });
  }

  return { form, change, photos, most, isEdit, isCampus, unsaved, busy, submit };
}

export type FoodSharing = ReturnType<typeof useFoodSharing>;

/** Whoever came from the food's own page goes back to it, and so does everybody if the answer named no food. */
function useFoodOpening() {
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  return (itemId: string, isCampus: boolean) => {
    // The second to last route is the screen beneath this one. Object() turns missing params into
    // an empty object, so reading itemId can't throw.
    const below = navigation.getState().routes.at(-2);
    const isBelow = below?.name === 'PublicFoodDetail' && Object(below.params).itemId === itemId;
    // Replacing, not pushing, keeps the finished form out of the way back.
    if (isBelow || !itemId) navigation.goBack();
    else navigation.replace('PublicFoodDetail', { itemId, isCampus });
  };
}

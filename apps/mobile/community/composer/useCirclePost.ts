/*
 * Holds the state of the post form and runs its two actions, publishing and saving a draft. Texts
 * and pictures live in separate hooks; a snapshot of both tells whether leaving would lose
 * something. While an action or an upload runs the form is locked. Each action is a chain in which
 * a failure skips the rest, so the draft is dropped and the page left only after the backend has
 * accepted the post.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoUploads } from '../../shared/photos/usePhotoUploads';
import { useEntryNews } from '../entryQueries';
import {
  type CirclePostForm,
  hasWrongNutrition,
  IMAGES,
  postInput,
  type StoredPostForm,
} from './circlePostForm';
import { draftTip, forgetPostDraft, savePostDraft } from './postDraft';

/** The form of a new post, or of the one that `postId` names. */
export function useCirclePost({ images, ...initial }: StoredPostForm, postId?: string) {
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  const [form, change] = useFields<CirclePostForm>(initial);
  const pictures = usePhotoUploads(
    apiClient.uploadCirclePostImageFile,
    IMAGES,
    (failed, sent) => alert('部分图片上传失败', lostPictures(failed, sent), 'danger'),
    images,
  );
  const tellLists = useEntryNews();
  const publishing = useSaving(postId ? '保存失败' : '发布失败');
  const drafting = useSaving('草稿保存失败');

  // Compared as text, so typing a letter and deleting it again counts as no change. A picture
  // without an address from the upload is known by its local `uri`.
  const now = JSON.stringify([form, pictures.photos.map(({ url, uri }) => url ?? uri)]);
  // The beginning counts as kept, so an untouched page can be left without a question.
  const [kept, setKept] = useState(now);
  const saving = publishing.busy || drafting.busy;
  const letGo = useLeaveGuard({
    unsaved: now !== kept,
    busy: saving || pictures.uploading,
    title: postId ? '放弃本次修改？' : '退出动态编辑？',
    message: postId ? '尚未保存的修改会丢失。' : '尚未存为草稿的内容会丢失。',
    confirmText: '放弃内容',
    cancelText: '继续编辑',
  });

  const locked = saving || pictures.uploading;
  // Blanks are no content, and a picture counts once it has an address in `urls`.
  const hasContent = Boolean(form.title.trim() || form.body.trim() || pictures.urls.length);

  const publish = () =>
    publishing.run(async () => {
      const input = postInput(form, pictures.urls);
      // Asked for without waiting, so it runs beside the publishing. Its failure becomes
      // undefined, as it must not make a published post look failed.
      const profile = postId ? undefined : apiClient.getUserProfile().catch(() => undefined);
      if (postId) await apiClient.updateCirclePost(postId, input);
      else await apiClient.createCirclePost(input);
      // Comes after the request, so a failed attempt leaves the stored draft in place.
      if (!postId) await forgetPostDraft();
      tellLists();
      // Has to come before goBack: `kept` still holds the old snapshot, so the guard would take
      // the published post for unsaved changes.
      letGo();
      AccessibilityInfo.announceForAccessibility(postId ? '动态修改已保存' : '动态已发布');
      if (postId) await alert('已保存', '动态修改已经生效。', 'success');
      else {
        // Only a clear false means the post is seen by its author alone; a profile that couldn't
        // be loaded gets the usual message.
        const forAll = (await profile)?.public_records !== false;
        await alert('已发布', forAll ? '动态已发布到圈子。' : FOR_ONESELF, 'success');
      }
      navigation.goBack();
    });

  const saveDraft = () =>
    drafting.run(async () => {
      // The notice comes before the first save and is marked as shown only after its dialog is
      // done; later saves skip it.
      if (!(await draftTip.wasShown())) {
        await alert(
          '草稿仅保存在本设备',
          '当前草稿只会存储在这台手机，更换设备或清理缓存后将无法查看。',
          'info',
        );
        await draftTip.markShown();
      }
      await savePostDraft({ ...form, images: pictures.urls });
      // `now` belongs to the same render as the form just stored, so anything changed since would
      // still count as unsaved.
      setKept(now);
      AccessibilityInfo.announceForAccessibility('草稿已保存到本机');
      await alert('草稿已保存', '下次进入发布页可以继续编辑。', 'success');
    });

  // A draft may hold wrong amounts, and switched-on nutrition is enough for one. Publishing needs
  // a title, body or picture and no wrong amount.
  return {
    form,
    change,
    pictures,
    locked,
    hasContent,
    publishing: publishing.busy,
    canPublish: hasContent && !locked && !hasWrongNutrition(form),
    publish,
    drafting: drafting.busy,
    canSaveDraft: (hasContent || form.nutritionEnabled) && !locked,
    saveDraft,
  };
}

const FOR_ONESELF = '你没有公开饮食记录，这条动态目前只有自己能看到。可以在「隐私设置」里改。';

/**
 * With 3 sent, 3 failures give the first text, while 1 failure gives 2 张已上传，1 张失败.
 */
const lostPictures = (failed: number, sent: number) =>
  failed === sent
    ? '图片未能上传，请检查网络后重试。'
    : `${sent - failed} 张已上传，${failed} 张失败，可继续补充。`;

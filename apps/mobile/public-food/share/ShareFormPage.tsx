/*
 * Lays out the whole form and picks its cards by the kind of food. useFoodSharing holds the form,
 * the photos and the submission; the cards read from `form` and send patches to `change`. The page
 * itself takes in a place chosen in the search, keeps the switch in view when the kind changes,
 * and asks before a reload discards edits.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import type { LocationSelection } from '../../shared/food/foodSharing';
import { FormScroll } from '../../shared/forms/FormScroll';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Notice } from '../../shared/views/Notice';
import { Refresh } from '../../shared/views/Refresh';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { AboutCard } from './AboutCard';
import { DishCard } from './DishCard';
import { FixedCard } from './FixedCard';
import { NotesCard } from './NotesCard';
import { NutritionCard } from './NutritionCard';
import { PhotosCard } from './PhotosCard';
import { PlaceCard } from './PlaceCard';
import { PriceCard } from './PriceCard';
import { fieldsOf, type ShareForm } from './shareForm';
import { TagsCard } from './TagsCard';
import { useFoodSharing, type Beginning } from './useFoodSharing';

interface ShareFormPageProps extends Beginning {
  selectedLocation?: LocationSelection;
  /** Begins anew with what is stored. */
  onReload?: () => Promise<unknown>;
}

export function ShareFormPage({ selectedLocation, onReload, ...beginning }: ShareFormPageProps) {
  const { food, mode } = beginning;
  const { confirm } = useAppDialog();
  const sharing = useFoodSharing(beginning);
  const { form, change, photos, isEdit, isCampus, unsaved, busy, submit } = sharing;

  // The search for a place hands it back to the form that lies open. One that was there before is in what is stored.
  const [taken, setTaken] = useState(selectedLocation);
  // Setting state during render makes React render again at once, now with `taken` equal to the
  // prop, so this doesn't loop. The comparison is by identity: a place handed back as a new object
  // is applied even if its values are the same.
  if (selectedLocation && selectedLocation !== taken) {
    setTaken(selectedLocation);
    change(fieldsOf(selectedLocation));
  }

  // Another kind has other cards above the switch, which would push it out of view.
  const page = useRef<ScrollView>(null);
  // A ref, because it only carries a note from `changeAbout` to the next layout and must not cause
  // a render.
  const switched = useRef(false);
  const changeAbout = (changes: Partial<ShareForm>) => {
    // True only if the patch crosses the border between campus and the rest. 'homemade' to
    // 'campus' does; 'restaurant' to 'homemade' doesn't, as neither is campus. A patch without
    // `sourceKind`, such as a new name, gives false.
    switched.current = changes.sourceKind !== undefined && (changes.sourceKind === 'campus') !== isCampus;
    change(changes);
  };
  const followSwitch = ({ nativeEvent }: LayoutChangeEvent) => {
    // The new position is known only after layout, once the cards above have come or gone. `y`
    // counts from the top of the scrolled content, and the spacing leaves a gap above the card.
    if (switched.current) page.current?.scrollTo({ y: nativeEvent.layout.y - spacing.md, animated: false });
    // Cleared on each layout, so that a later one, such as a field growing, doesn't move the page.
    switched.current = false;
  };

  // Without unsaved changes the question is skipped. The pull is offered only when `onReload` was
  // given, which Edit does and a new food doesn't.
  const pull = usePull(async () => {
    const sure =
      !unsaved ||
      (await confirm({
        title: '重新加载？',
        message: '已修改的内容会被替换为最新的资料。',
        confirmText: '重新加载',
        cancelText: '继续编辑',
      }));
    if (sure) await onReload?.();
  });
  // A stored campus dish ends with FixedCard in place of tags and notes; a new one has those two
  // but no PlaceCard. The button is busy during photo uploads as well as while `busy` is set, and
  // an edit can be saved only once something has changed.
  return (
    <View style={styles.screen}>
      <FormScroll
        ref={page}
        refreshControl={onReload ? <Refresh {...pull} /> : undefined}
        contentContainerStyle={styles.page}
      >
        {isCampus ? (
          <Notice
            icon="graduation-cap"
            title={isEdit ? '编辑校园食堂菜品' : '分享校园食堂菜品'}
            text="补充学校、食堂和窗口信息，帮助同学更快找到好吃的一餐。"
          />
        ) : null}
        <PhotosCard sharing={sharing} />
        {isCampus ? null : <NutritionCard form={form} onChange={change} />}
        <View onLayout={followSwitch}>
          {isCampus ? (
            <DishCard
              form={form}
              onChange={changeAbout}
              isEdit={isEdit}
              withSwitch={!isEdit && mode !== 'campus'}
            />
          ) : (
            <AboutCard form={form} onChange={changeAbout} withSwitch={!isEdit} />
          )}
        </View>
        {isCampus ? <PriceCard form={form} onChange={change} isEdit={isEdit} /> : null}
        {isCampus && food ? (
          <FixedCard food={food} />
        ) : (
          <>
            <TagsCard form={form} onChange={change} />
            {isCampus ? null : <PlaceCard form={form} onChange={change} />}
            <NotesCard form={form} onChange={change} />
          </>
        )}
      </FormScroll>
      <BottomBar>
        <AppButton
          tall
          label={isEdit ? '保存修改' : isCampus ? '提交并后台分析' : '发布到公共库'}
          busy={busy || photos.uploading}
          disabled={isEdit && !unsaved}
          onPress={submit}
          style={styles.submit}
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  submit: { flex: 1 },
});

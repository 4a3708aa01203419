/*
 * Shows one shared food in full and lets a signed-in user mark, comment on, record, share,
 * correct, edit or delete it. The outer component turns guests away, the middle one loads the food
 * and picks between page, gone, failed and skeleton, and the inner one holds the page with its
 * sheets. The page's local state says which sheet or composer is open, while marks, comments,
 * photo contributions and deletion each come from a hook of their own.
 */
import { useNavigation } from '@react-navigation/native';
import { VelmoraApiError, type PublicFoodItem } from '@velmora/client';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../shared/errorTexts';
import type { ScreenProps } from '../shared/navigation/routes';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { useAuth } from '../shared/session/AuthProvider';
import { GuestInvitation } from '../shared/session/GuestInvitation';
import { useUserId } from '../shared/session/useUserId';
import { useTextShare } from '../shared/useTextShare';
import { bottomBarRoom } from '../shared/views/BottomBar';
import { PageFailed } from '../shared/views/PageFailed';
import { Refresh } from '../shared/views/Refresh';
import { RefreshFailed } from '../shared/views/RefreshFailed';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { ContributionSheet } from './campus/ContributionSheet';
import { usePhotoContribution } from './campus/usePhotoContribution';
import { CommentComposer, type Writing } from './detail/CommentComposer';
import { CommentsCard } from './detail/CommentsCard';
import { countComments } from './detail/commentsModel';
import { DetailBar } from './detail/DetailBar';
import { FeedbackSheet } from './detail/FeedbackSheet';
import { FoodActionsSheet } from './detail/FoodActionsSheet';
import { MerchantCard, NotesCard, TagsCard } from './detail/FoodCards';
import { FoodInfoCard } from './detail/FoodInfoCard';
import { FoodPhotos, PHOTO_OVERLAP } from './detail/FoodPhotos';
import { PublicFoodDetailEmpty, PublicFoodDetailSkeleton } from './detail/PublicFoodDetailStates';
import { ReviewNotice } from './detail/ReviewNotice';
import { sharedText } from './detail/sharedText';
import { useFoodComments } from './detail/useFoodComments';
import { isCampusPublicFoodItem, isOwnFood } from './publicFoodModel';
import { usePublicFood } from './publicFoodQueries';
import { publicFoodQuickItem } from './quickItem';
import { useFoodDeletion } from './useFoodDeletion';
import { useFoodMarks } from './useFoodMarks';

/**
 * The query lives in Detail, so nothing is fetched for a guest. The key gives each id its own
 * instance, which keeps an open sheet or a half-begun reply from carrying over to another food.
 */
export default function PublicFoodDetailScreen(props: ScreenProps<'PublicFoodDetail'>) {
  const { isAuthenticated } = useAuth();
  if (!isAuthenticated) return <GuestInvitation text="登录后查看这份食物" />;
  // Another food on the same page begins anew.
  return <Detail key={props.route.params.itemId} {...props} />;
}

function Detail({ navigation, route }: ScreenProps<'PublicFoodDetail'>) {
  const { itemId, isCampus } = route.params;
  const query = usePublicFood(itemId, isCampus);
  const pull = usePull(query.refetch);
  // A 404 outweighs data that is still held. Without this check, a food deleted elsewhere would
  // stay on screen with buttons that act on something that no longer exists.
  const isGone = query.error instanceof VelmoraApiError && query.error.status === 404;
  const food = query.data;
  // Any other error leaves the page standing as long as there is data. The error is passed on once
  // fetching has stopped, so the notice disappears during a retry and returns if that fails too.
  // Either the route or the food itself can make this a campus page.
  if (food && !isGone)
    return (
      <Page
        food={food}
        isCampus={isCampus || isCampusPublicFoodItem(food)}
        pull={pull}
        failure={query.isFetching ? null : query.error}
      />
    );

  // Reached without usable data. A retry after a failure shows the skeleton again, since the
  // failed state requires that no fetch is running. Pulling to refresh works in all three states.
  return (
    <ScrollView refreshControl={<Refresh {...pull} />}>
      {isGone ? (
        <PublicFoodDetailEmpty onBack={navigation.goBack} />
      ) : query.error && !query.isFetching ? (
        <PageFailed title="获取食物详情失败" error={query.error} onRetry={query.refetch} />
      ) : (
        <PublicFoodDetailSkeleton />
      )}
    </ScrollView>
  );
}

interface PageProps {
  food: PublicFoodItem;
  isCampus: boolean;
  pull: ReturnType<typeof usePull>;
  /** Why only what a list knew, or what was loaded before, is shown. */
  failure: Error | null;
}

/**
 * Rendered once there is a food, so the hooks below can rely on its id. That food may be an
 * incomplete one, with `failure` telling the reason.
 */
function Page({ food, isCampus, pull, failure }: PageProps) {
  const navigation = useNavigation();
  const userId = useUserId();
  const comments = useFoodComments(food.id);
  const marks = useFoodMarks();
  const contribution = usePhotoContribution(food);
  const share = useTextShare();
  const { showDialog } = useAppDialog();
  // Runs after a deletion. The dialog is awaited, so the user leaves the page after answering it
  // and not while it is opening.
  const deletion = useFoodDeletion(async () => {
    await showDialog({ title: '已删除', message: '公共食物已删除', kind: 'success', confirmText: '确定' });
    navigation.goBack();
  });
  // Undefined means that nobody is writing, an empty object starts a new comment, and an object
  // with `reply` answers an existing one.
  const [writing, setWriting] = useState<Writing>();
  const [acting, setActing] = useState(false);
  const [correcting, setCorrecting] = useState(false);

  // The share form doubles as the edit form: `editId` tells it which food to load, and `mode`
  // which variant to show.
  const edit = (mode: 'campus' | 'public') =>
    navigation.navigate('PublicFoodShare', { editId: food.id, mode });
  // Wraps an entry of the actions sheet. The sheet is told to close before the action runs, so it
  // doesn't stay open over the dialog or screen that the action brings up. The action's result is
  // ignored.
  const act = (action: () => unknown) => () => {
    setActing(false);
    action();
  };
  // The channel goes by the food itself and not by `isCampus`, which may be true merely because
  // the route said so.
  const record = () =>
    navigation.navigate('ManualRecord', {
      quickItem: publicFoodQuickItem(food),
      sourceChannel: isCampusPublicFoodItem(food) ? 'campus' : 'recommended',
    });
  // The bar, the composer and the sheets are siblings of the ScrollView, so they stay put while
  // the cards scroll. Recording is offered on campus pages alone. A correction opens the share
  // form for a campus food and the feedback sheet for any other.
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<Refresh {...pull} />}
        contentContainerStyle={styles.page}
      >
        <FoodPhotos food={food} isCampus={isCampus} contribution={contribution} />
        <View style={styles.cards}>
          {failure ? (
            <RefreshFailed
              title="获取食物详情失败"
              text={userFacingErrorMessage(failure)}
              onRetry={pull.onRefresh}
            />
          ) : null}
          <FoodInfoCard food={food} isCampus={isCampus} contribution={contribution} />
          <ReviewNotice food={food} />
          {isCampus ? null : <MerchantCard food={food} />}
          <TagsCard food={food} />
          <NotesCard food={food} />
          <CommentsCard comments={comments} onWrite={(reply) => setWriting({ reply })} />
        </View>
      </ScrollView>
      <DetailBar
        food={food}
        comments={countComments(comments.data ?? [])}
        busyWith={marks.busyWith?.mark}
        onRecord={isCampus ? record : undefined}
        onMark={(mark) => marks.turn(food, mark)}
        onComment={() => setWriting({})}
        onMore={() => setActing(true)}
        onCorrect={() => (isCampus ? edit('campus') : setCorrecting(true))}
      />
      <CommentComposer writing={writing} onClose={() => setWriting(undefined)} onSend={comments.send} />
      <ContributionSheet contribution={contribution} />
      <FeedbackSheet foodId={food.id} visible={correcting} onClose={() => setCorrecting(false)} />
      <FoodActionsSheet
        visible={acting}
        isOwner={isOwnFood(food, userId)}
        deleting={deletion.deleting !== undefined}
        onClose={() => setActing(false)}
        onShare={act(() => share(sharedText(food)))}
        onEdit={act(() => edit(isCampusPublicFoodItem(food) ? 'campus' : 'public'))}
        onDelete={act(() => deletion.ask(food.id))}
      />
    </View>
  );
}

/**
 * The negative margin draws the first card up over the lower edge of the photos by the same
 * constant FoodPhotos exports. The bottom padding lets the last card scroll clear of the bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingBottom: bottomBarRoom },
  cards: { marginTop: -PHOTO_OVERLAP, paddingHorizontal: spacing.lg, gap: spacing.md },
});

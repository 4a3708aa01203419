/*
 * Joins the feed's list with the sheets, the composer, the toast and the photo preview that open
 * over it. Taps on a card arrive in `handlers`, mostly pass `needsUser` and end in a navigation or
 * in one of the states below, which decide what is open. Choices from the action sheet come back
 * through `act`. The states hold whole entries, so an open sheet keeps the entry it was opened
 * with, whatever the list loads meanwhile.
 */
import { useNavigation } from '@react-navigation/native';
import type { CommunityComment } from '@velmora/client';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from '../../shared/overlays/Toast';
import { useToast } from '../../shared/overlays/useToast';
import { PhotoPreview } from '../../shared/photos/PhotoPreview';
import { useNeedsUser } from '../../shared/session/useNeedsUser';
import { spacing } from '../../shared/views/theme';
import type { FeedEntry } from '../feedEntry';
import { feedTitle } from '../feedTexts';
import { feedQueryParams, filterSummary } from '../filters/feedFilters';
import { FilterDrawer } from '../filters/FilterDrawer';
import type { useFeedPreferences } from '../filters/useFeedPreferences';
import { AddFriendSheet } from '../friends/AddFriendSheet';
import { ReportSheet } from '../ReportSheet';
import { CommunityCommentComposer } from './CommunityCommentComposer';
import type { CardHandlers } from './CommunityFeedCard';
import { FeedActionSheet, type FeedAction } from './FeedActionSheet';
import { FeedHead } from './FeedHead';
import { FeedList } from './FeedList';
import { useTabNews } from './tabQueries';
import { useFeed } from './useFeed';
import { useFeedActions } from './useFeedActions';

interface FeedProps {
  /**
   * Preferences have to be there before the feed is mounted, since the first query is already
   * built from them.
   */
  preferences: NonNullable<ReturnType<typeof useFeedPreferences>>;
}

/** The feed with everything that opens over it. */
export function Feed({ preferences }: FeedProps) {
  const { userKey, filters, priorityIds, changeFilters, togglePriorityAuthor } = preferences;
  const navigation = useNavigation();
  const needsUser = useNeedsUser('CommunityTab');
  // Filters and specially followed authors both go into the query, so a change to either asks for
  // another feed.
  const feed = useFeed(userKey, feedQueryParams(filters, priorityIds));
  // Up here they go on while the list stands still below another page.
  const news = useTabNews();
  const { deleteEntry, deleting, blockAuthor, editEntry } = useFeedActions();

  // One state for both, so the drawer and the friend sheet can't be open together.
  const [open, setOpen] = useState<'filters' | 'add friend'>();
  const [managed, setManaged] = useState<FeedEntry>();
  const [reported, setReported] = useState<FeedEntry>();
  // The composer is keyed by the entry's id: another entry mounts a new one, another comment of
  // the same entry keeps it. When one closes late, its `onClose` compares ids and leaves a
  // composer opened since then alone.
  const [writing, setWriting] = useState<{ entry: FeedEntry; reply?: CommunityComment }>();
  const [preview, setPreview] = useState({ images: [] as string[], title: '' });
  // Undefined means closed; 0 is the first picture, so it mustn't be tested for truth. Closing
  // clears only this and leaves the pictures and title of `preview` in place.
  const [previewed, setPreviewed] = useState<number>();
  const { told, tell } = useToast();
  const insets = useSafeAreaInsets();
  const close = () => setOpen(undefined);

  const handlers: CardHandlers = {
    needsUser,
    onOpen: ({ target_id: targetId, target_type: targetType }) =>
      needsUser(() => navigation.navigate('CommunityFeedDetail', { targetId, targetType })),
    // An author without an id leads nowhere, but signing in is still asked for first.
    onOpenAuthor: ({ author }) =>
      needsUser(() => author?.id && navigation.navigate('PublicProfile', { userId: author.id })),
    // Works as a switch for the entry: while A is being written to, A's comment button closes the
    // composer, a comment of A turns it into a reply, and B's button moves it to B. The updater
    // form compares with the state at the moment it runs, also when that is after signing in.
    onComment: (entry, reply) =>
      needsUser(() =>
        setWriting((now) => (now?.entry.id === entry.id && !reply ? undefined : { entry, reply })),
      ),
    // Looking at pictures is the one card action here that needs no user.
    onPreviewImages: (entry, images, index) => {
      setPreview({ images, title: feedTitle(entry) });
      setPreviewed(index);
    },
    onManage: (entry) => needsUser(() => setManaged(entry)),
  };

  const act = (action: FeedAction, entry: FeedEntry) => {
    // Every choice closes the action sheet first, so a report sheet doesn't open beneath it.
    setManaged(undefined);
    if (action === 'edit') editEntry(entry);
    else if (action === 'delete') deleteEntry(entry);
    else if (action === 'block') blockAuthor(entry);
    else if (action === 'report') setReported(entry);
    else if (entry.author?.id) togglePriorityAuthor(entry.author.id.trim());
  };

  return (
    <>
      <FeedList
        feed={feed}
        handlers={handlers}
        busyId={deleting}
        head={
          <FeedHead
            news={news}
            needsUser={needsUser}
            filter={filterSummary(filters)}
            onFilter={() => setOpen('filters')}
            onAddFriend={() => setOpen('add friend')}
          />
        }
      />
      {writing ? (
        <CommunityCommentComposer
          key={writing.entry.id}
          {...writing}
          userKey={userKey}
          onSent={() => tell('评论已发送')}
          onClose={() => setWriting((now) => (now?.entry.id === writing.entry.id ? undefined : now))}
        />
      ) : null}
      <Toast text={told} top={insets.top + spacing.md} />

      <FilterDrawer
        visible={open === 'filters'}
        filters={filters}
        onChange={changeFilters}
        needsUser={needsUser}
        onClose={close}
      />
      <AddFriendSheet visible={open === 'add friend'} onClose={close} />
      <FeedActionSheet
        entry={managed}
        priority={priorityIds.includes(managed?.author?.id?.trim() ?? '')}
        onClose={() => setManaged(undefined)}
        onSelect={act}
      />
      <ReportSheet
        entry={reported}
        place="feed"
        // One that was closed while it was sent leaves the next alone.
        onClose={(closed) => setReported((now) => (now === closed ? undefined : now))}
      />
      <PhotoPreview
        withEnds
        noun="图片"
        title={preview.title || '图片预览'}
        photos={preview.images}
        start={previewed}
        label={(number) => `${preview.title || '动态'}图片 ${number}`}
        onClose={() => setPreviewed(undefined)}
      />
    </>
  );
}

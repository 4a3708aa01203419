import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import type { CommunityNotification, CommunityNotificationPage } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { nextOffset } from '../../shared/nextOffset';
import { useRecount } from '../../shared/people/waitingCounts';
import { usePageChange, usePages } from '../../shared/queries';
import { isComment, isLike, type NotificationTab, notificationTabApiType } from './notificationTexts';

const PAGE_SIZE = 20;
/** So long one sees what is new. */
const NEW_MS = 3000;

interface Counts {
  unread: number;
  likes: number;
  comments: number;
}

/** The lists of one visit to the page. It marks all as read, and doesn't load again when one comes back from a post. */
export function useNotifications(tab: NotificationTab) {
  const client = useQueryClient();
  const recount = useRecount('interactions');
  const [visit] = useState(() => ['notifications', Date.now()]);
  const lists = [...visit, 'lists'];
  const countsKey = [...visit, 'counts'];
  const { data: counts } = useQuery<Counts>({ queryKey: countsKey, queryFn: skipToken });
  const setUnread = (next: (before: number) => number) =>
    client.setQueryData<Counts>(countsKey, (known) => known && { ...known, unread: next(known.unread) });

  const change = usePageChange<CommunityNotification>(lists);
  const showRead = (isRead: (id: string) => boolean) =>
    change((page) => ({
      ...page,
      items: page.items.map((item) => (isRead(item.id) ? { ...item, is_read: true } : item)),
    }));

  /** The rows may still show for a while what was new. */
  async function markAll(showAfter = 0) {
    const { unread_count = 0 } = await apiClient.markCommunityNotificationsRead();
    recount();
    if (showAfter) await new Promise((resolve) => setTimeout(resolve, showAfter));
    setUnread(() => unread_count);
    showRead(() => true);
  }

  const pages = usePages<CommunityNotification>(
    [...lists, tab],
    async (from) => {
      const offset = Number(from ?? 0);
      const type = notificationTabApiType(tab);
      const page = await apiClient.listCommunityNotifications({ limit: PAGE_SIZE, offset, type });
      const { list = [], unread_count = 0 } = page;
      const isWhole = tab === 'all' && !offset;
      client.setQueryData<Counts>(countsKey, (known) => countsOf(page, isWhole ? list : undefined, known));
      // Whoever can't be told now is told at the next visit.
      if (!offset && unread_count > 0) markAll(NEW_MS).catch(() => {});
      return { items: list, next: nextOffset(offset, page) };
    },
    { staleTime: Infinity },
  );

  return {
    ...pages,
    items: pages.items?.filter(({ id }, index, all) => all.findIndex((other) => other.id === id) === index),
    counts: counts ?? { unread: 0, likes: 0, comments: 0 },
    markAll: () => markAll(),
    markRead({ id }: CommunityNotification) {
      const show = () => {
        recount();
        setUnread((before) => Math.max(0, before - 1));
        showRead((one) => one === id);
      };
      apiClient.markCommunityNotificationsRead([id]).then(show, () => {});
    },
  };
}

/** Older backends don't count by kind; then those that are there are counted. */
function countsOf(page: CommunityNotificationPage, all?: CommunityNotification[], known?: Counts): Counts {
  return {
    unread: page.unread_count ?? 0,
    likes: page.like_count ?? all?.filter(isLike).length ?? known?.likes ?? 0,
    comments: page.comment_count ?? all?.filter(isComment).length ?? known?.comments ?? 0,
  };
}

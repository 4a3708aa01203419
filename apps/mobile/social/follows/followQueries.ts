import { skipToken, useMutation, useIsMutating, useQuery, useQueryClient } from '@tanstack/react-query';
import type { FollowUser } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { nextOffset } from '../../shared/nextOffset';
import { usePages } from '../../shared/queries';
import type { useFeedback } from '../useFeedback';
import {
  buildFollowStates,
  changedSince,
  dedupeUsers,
  followDisplayName,
  type FollowListOwner,
  type FollowStates,
  followUserId,
  isOwnFollowing,
  withoutUnfollowed,
} from './followModel';

const PAGE = 20;
const AT_ONCE = 4;

/** The users of a list, and apart from them whom the viewer follows: a page that comes late can't undo a tap. */
export function useFollowList(list: FollowListOwner) {
  const { type, ownerId } = list;
  const states = useFollowStates(list);

  const pages = usePages(['follows', 'users', type, ownerId], async (from) => {
    if (!ownerId) throw new Error('缺少用户信息');
    const start = Number(from ?? 0);
    const viewerId = (await getStoredUserId())?.trim() ?? '';
    const before = states.read();
    const offset = start && isOwnFollowing(list, viewerId) ? withoutUnfollowed(start, before) : start;
    const load = type === 'following' ? apiClient.getFollowing : apiClient.getFollowers;
    const page = await load(ownerId, offset, PAGE);
    const users = page.list ?? [];

    const now = states.read();
    const told = buildFollowStates(users, list, viewerId);
    states.write({ ...(start ? now : {}), ...told, ...changedSince(before, now) });
    askAbout(users.map(followUserId).filter((id) => id && id !== viewerId && !(id in told)));
    return { items: users, next: nextOffset(start, page, PAGE) };
  });

  /** A few at a time, while the list is being read. Whoever can't be told is offered to be followed. */
  async function askAbout(unknown: string[]) {
    for (let at = 0; at < unknown.length; at += AT_ONCE) {
      const ids = unknown.slice(at, at + AT_ONCE);
      const answers = await Promise.all(
        ids.map((id) =>
          apiClient.getFollowStats(id).then(
            ({ is_following }) => Boolean(is_following),
            () => false,
          ),
        ),
      );
      const told = Object.fromEntries(ids.map((id, index) => [id, answers[index]!]));
      states.write({ ...told, ...states.read() });
    }
  }

  return { ...pages, items: pages.items && dedupeUsers(pages.items), states: states.current };
}

const statesKey = ({ type, ownerId }: FollowListOwner) => ['follows', 'states', type, ownerId];

function useFollowStates(list: FollowListOwner) {
  const client = useQueryClient();
  const queryKey = statesKey(list);
  const { data: current = {} } = useQuery<FollowStates>({ queryKey, queryFn: skipToken });
  return {
    current,
    read: () => client.getQueryData<FollowStates>(queryKey) ?? {},
    write: (states: FollowStates) => client.setQueryData(queryKey, states),
  };
}

/** Follows or unfollows somebody at once, and takes it back if the backend refuses. */
export function useFollowToggle(
  list: FollowListOwner,
  user: FollowUser,
  { clear, tell, tellFailure }: ReturnType<typeof useFeedback>,
) {
  const client = useQueryClient();
  const id = followUserId(user);
  const mutationKey = ['follow', id];
  const set = (following: boolean) =>
    client.setQueryData<FollowStates>(statesKey(list), (states) => ({ ...states, [id]: following }));

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: (following: boolean) => apiClient.followUser(id, !following),
    onMutate: (following) => {
      clear();
      set(following);
    },
    onSuccess: (_answer, following) => {
      set(following);
      tell(`${following ? '已关注' : '已取消关注'}${followDisplayName(user)}`);
    },
    onError: (error, following) => {
      set(!following);
      tellFailure(following ? '关注失败' : '取消关注失败', error);
    },
  });
  return {
    // The row may have been scrolled away and drawn anew meanwhile.
    sending: useIsMutating({ mutationKey }) > 0,
    follow: (following: boolean) => {
      if (!client.isMutating({ mutationKey })) mutate(following);
    },
  };
}

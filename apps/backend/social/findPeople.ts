import type { FoundPerson, FriendSearch } from '@velmora/client';
import { accounts } from '../accounts/accounts';
import type { PersonalContext } from '../server/context';
import { optional, text, type Unchecked } from '../server/readers';
import { pendingTo } from './friendRequests';
import { areFriends } from './friendships';
import { Viewer } from './viewer';

/** People by a part of their name, or by their whole phone number, which no answer repeats. */
export function findPeople(context: PersonalContext, search: Unchecked<FriendSearch>): FoundPerson[] {
  const telephone = optional(search.telephone, (value) => digitsOf(text(value, '请输入手机号', 30)));
  const name = optional(search.nickname, (value) => text(value, '请输入昵称', 50))?.toLowerCase();
  const viewer = new Viewer(context);
  return context
    .all(accounts)
    .list({ where: telephone ? { telephone } : {} })
    .filter(({ nickname }) => telephone || (name && nickname.toLowerCase().includes(name)))
    .filter(({ id }) => !viewer.isMe(id) && viewer.finds(id))
    .slice(0, 50)
    .map(({ id }) => ({
      ...viewer.person(id)!,
      is_friend: areFriends(context, id),
      is_pending: pendingTo(context, id) !== undefined,
    }));
}

/** However it was typed or copied: "+86 138 0000 0001" is the same phone. */
const digitsOf = (phone: string) => phone.normalize('NFKC').replace(/\D/g, '').slice(-11);

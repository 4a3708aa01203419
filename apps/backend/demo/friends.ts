import { befriendInviter } from '../social/friendships';
import type { DemoPart } from './demoData';

export const friends: DemoPart = {
  name: 'friends',
  begin({ me, others }) {
    for (const friend of [others.bento, others.shoe, others.moon, others.pepper]) {
      befriendInviter(friend, me.user.invite_code);
    }
  },
};

import { befriend } from '../social/friendships';
import type { DemoPart } from './demoData';

export const friends: DemoPart = {
  name: 'friends',
  begin({ me, others }) {
    for (const friend of [others.bento, others.shoe, others.moon, others.pepper])
      befriend(me, friend.user.id);
  },
};

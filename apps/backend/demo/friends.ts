/*
 * Gives the demo account a history of friend requests: five answered ones, two still waiting for
 * its answer and one that it has sent itself.
 */
import { addDays } from '@velmora/domain';
import { answerRequest, askToBeFriends } from '../social/friendRequests';
import type { DemoPart } from './demoData';
import { at } from './livedDays';

export const friends: DemoPart = {
  name: 'friends',
  begin({ me, others }) {
    const answered = [others.bento, others.shoe, others.moon, others.pepper, others.basketball];
    for (const [index, person] of answered.entries()) {
      // Requests come two days apart, from 45 days ago for bento to 37 days ago for basketball.
      const day = addDays(me.today(), -45 + 2 * index);
      const { id } = askToBeFriends(at(person, day, '19:00'), me.user.id);
      answerRequest(at(me, day, '20:15'), id, person !== others.basketball);
    }
    askToBeFriends(at(others.books, addDays(me.today(), -1), '21:40'), me.user.id);
    askToBeFriends(at(others.rabbit, addDays(me.today(), -2), '13:05'), me.user.id);
    askToBeFriends(at(me, addDays(me.today(), -3), '12:30'), others.muscle.user.id);
  },
};

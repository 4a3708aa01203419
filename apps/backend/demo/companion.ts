import { rewards } from '../pets/growth';
import { changePet } from '../pets/pet';
import { recordsOfDay } from '../records/foodRecords';
import type { DemoPart } from './demoData';

/** The demo account's companion has long been chosen, and grows on most days. Today's reward waits. */
export const companion: DemoPart = {
  name: 'companion',
  begin({ me }) {
    changePet(me, {
      name: '禾禾',
      wears: { avatar_type: 'builtin_person', builtin_avatar_id: 'sorin-01' },
      chosen: ['newcomer', 'profile'],
    });
  },
  day(date, { me, random }) {
    const remembered = random.chance(0.6);
    if (remembered && date < me.today() && recordsOfDay(me, date).length) me.own(rewards).put({ date });
  },
};

import { addDays } from '@velmora/domain';
import { logDrink } from '../body/water';
import { saveWeight } from '../body/weights';
import { saveTargets } from '../nutrition/targets';
import type { DemoPart } from './demoData';
import { at, eat } from './days';
import { mealsOn } from './menu';

/** The people around the demo account keep their diaries too, if less carefully. */
export const othersDays: DemoPart = {
  name: 'days of others',

  begin({ others, random }) {
    for (const person of Object.values(others)) {
      saveWeight(person, { value: Math.round(random.between(48, 82)) });
      const calorie_target = Math.round(random.between(15, 26)) * 100;
      saveTargets(person, {
        calorie_target,
        protein_target: Math.round(calorie_target / 20),
        carbs_target: Math.round(calorie_target / 8),
        fat_target: Math.round(calorie_target / 30),
        target_date: addDays(person.today(), -7),
      });
    }
  },

  day(day, { others, random }) {
    for (const person of Object.values(others)) {
      if (day < addDays(person.today(), -6)) continue;
      for (const [time, menu] of [
        ['12:20', 'lunch'],
        ['18:50', 'dinner'],
      ] as const) {
        const moment = at(person, day, time);
        const foods = random.pick(mealsOn(menu))();
        if (moment.now <= person.now && random.chance(0.8)) eat(moment, menu, foods);
      }
      const morning = at(person, day, '09:00');
      if (morning.now <= person.now) logDrink(morning, { amount_ml: 300 });
    }
  },
};

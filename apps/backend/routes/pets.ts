import type { PetRoutes } from '@velmora/client';
import { collectReward, eventOf } from '../pets/growth';
import { petOf, rerollAppearance, selectAppearance } from '../pets/pet';
import { petSummary } from '../pets/petSummary';
import type { Family } from '../server/family';
import { day, optional, text } from '../server/readers';

export const pets: Family<PetRoutes> = {
  routes: {
    'GET /api/pet/summary': ({ query }, context) =>
      petSummary(context, optional(query.date, day) ?? context.today()),
    'POST /api/pet/events/{eventId}/claim': ({ params }, context) => {
      const exp_awarded = collectReward(context, params.eventId);
      return { pet: petOf(context), event: eventOf(context, params.eventId), exp_awarded };
    },
    'POST /api/pet/reroll-appearance': (_, context) => {
      rerollAppearance(context);
      return { pet: petOf(context) };
    },
    'POST /api/pet/select-appearance': ({ body }, context) => {
      selectAppearance(context, text(body.candidate_id, '请选择宠物形象'));
      return { pet: petOf(context) };
    },
  },
};

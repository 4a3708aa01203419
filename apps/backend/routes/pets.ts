import type { PetRoutes } from '@velmora/client';
import { petSummary } from '../pets/petSummary';
import type { Family } from '../server/family';
import { day, optional } from '../server/readers';

export const pets: Family<Pick<PetRoutes, 'GET /api/pet/summary'>> = {
  routes: {
    'GET /api/pet/summary': ({ query }, context) =>
      petSummary(context, optional(query.date, day) ?? context.today()),
  },
};

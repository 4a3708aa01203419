/*
 * Lets people browse places to eat, from location through site and canteen down to floor and
 * window, and lets collectors apply for a scope and send in batches of food. The directory lookups
 * take no context, so their answers don't depend on who asks. The collector routes do, and the dev
 * route grants a person the scopes they applied for.
 */
import type { CampusDiningRoutes } from '@velmora/client';
import { accounts } from '../accounts/accounts';
import { applyForScope, collectBatch, collectorProfile, grantScopes } from '../publicFood/collectors';
import { canteensOf, floorsOf, locationsOf, sitesOf, windowsOf } from '../publicFood/diningDirectory';
import type { Family } from '../server/family';
import { limit, oneOf, optional, text } from '../server/readers';
import { refuse } from '../server/refusal';

export const campusDining: Family<CampusDiningRoutes> = {
  routes: {
    'GET /api/schools'({ query }) {
      const type = optional(query.location_type, (value) =>
        oneOf(value, ['university', 'company', 'community'] as const),
      );
      // Keyword and province share this reader, so each may be left out and each is held to 80
      // characters.
      const word = (value: unknown) => optional(value, (given) => text(given, '关键词过长', 80));
      const wanted = { keyword: word(query.keyword), province: word(query.province) };
      // Cut after the search, so the limit counts matching locations. Without a type, universities
      // are searched.
      return locationsOf(type ?? 'university', wanted).slice(0, limit(query.limit, 100, 50));
    },
    'GET /api/schools/{locationId}/campuses': ({ params }) => sitesOf(params.locationId),
    'GET /api/school-campuses/{campusId}/canteens': ({ params }) => canteensOf(params.campusId),
    'GET /api/school-canteens/{canteenId}/floors': ({ params }) => floorsOf(params.canteenId),

    'GET /api/school-canteens/{canteenId}/windows'({ params, query }) {
      // Without a floor all windows of the canteen are listed; a floor that matches none gives an
      // empty list, not an error.
      const wanted = optional(query.floor, (value) => text(value));
      return windowsOf(params.canteenId)
        .filter(({ floor }) => !wanted || floor === wanted)
        .map(({ id, name, floor }) => ({ id, name, floor }));
    },

    'GET /api/campus-food-collectors/profile': (_, context) => collectorProfile(context),
    'POST /api/campus-food-collectors/applications': ({ body }, context) => applyForScope(context, body),
    'POST /api/campus-food-collection/batches': ({ body }, context) => collectBatch(context, body),
  },

  dev: {
    /** Grants what the person with this `phone` has asked for. */
    'POST /dev/campus-collectors'({ body }, context) {
      const person = context.all(accounts).find({ telephone: text(body.phone) });
      if (!person) throw refuse(404, 'No such person');
      // Acts as the person found, since the scopes belong to them and not to the caller.
      return grantScopes(context.as(person));
    },
  },
};

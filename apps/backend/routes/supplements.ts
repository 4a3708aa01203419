/*
 * Maps the supplement endpoints to the functions of the supplement modules. Handlers pick the
 * arguments out of path, query and body, and most wrap the result in an object with one named
 * field. Query values go through the readers here, while bodies are handed on as they came. The
 * routes are plain functions, which api.ts runs for signed-in people alone.
 */
import type { SupplementRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { day, oneOf, optional, text } from '../server/readers';
import { searchTemplates } from '../supplements/catalogue';
import { intakes, recordIntake } from '../supplements/intakes';
import { supplementDashboard } from '../supplements/supplementDay';
import { recogniseLabel } from '../supplements/supplementLabel';
import { addSupplement, cabinetOf, changeSupplement } from '../supplements/supplements';

/**
 * Without a date the dashboard takes today as China's clocks show it, since today() gets no
 * offset: at 17:00 UTC on 1 May that is already 2 May.
 */
export const supplements: Family<SupplementRoutes> = {
  routes: {
    'GET /api/supplements': ({ query }, context) => ({
      items: cabinetOf(
        context,
        optional(query.status, (status) => oneOf(status, ['active', 'archived'])),
      ),
    }),
    'GET /api/supplements/catalog': ({ query }) => ({
      items: searchTemplates(optional(query.q, (words) => text(words, undefined, 100))),
    }),
    'GET /api/supplements/dashboard': ({ query }, context) =>
      supplementDashboard(context, optional(query.date, day) ?? context.today()),
    'POST /api/supplements/label/recognize': ({ body }, context) => ({
      supplement: recogniseLabel(context, body.image_urls),
    }),
    'POST /api/supplements': ({ body }, context) => ({ item: addSupplement(context, body) }),
    'PUT /api/supplements/{supplementId}': ({ params, body }, context) => ({
      item: changeSupplement(context, params.supplementId, body),
    }),
    'POST /api/supplements/{supplementId}/intakes': ({ params, body }, context) => ({
      intake: recordIntake(context, params.supplementId, body),
    }),
    'DELETE /api/supplement-intakes/{intakeId}': ({ params }, context) => {
      // own() narrows the collection to the asker's documents, so the id of somebody else's intake
      // counts as missing.
      context.own(intakes).take(params.intakeId);
      return {};
    },
  },
};

import type { GooseDuckChickenRoutes } from '@velmora/client';
import { pictureContent } from '../analysis/pictureContent';
import { recogniseAtOnce } from '../analysis/plannedOutcome';
import { judgeLeg } from '../analysis/poultryLeg';
import { ownPicture } from '../server/addresses';
import type { Family } from '../server/family';
import { optional, text } from '../server/readers';

export const gooseDuckChicken: Family<GooseDuckChickenRoutes> = {
  routes: {
    'POST /api/analyze/goose-duck-chicken'({ body }, context) {
      const picture = ownPicture(context, body.image_url);
      const clue = optional(body.additional_context, (words) => text(words, '线索最多 120 字', 120));
      return recogniseAtOnce(context, 'goose_duck_chicken', () =>
        judgeLeg(pictureContent(context, picture), clue),
      );
    },
  },
};

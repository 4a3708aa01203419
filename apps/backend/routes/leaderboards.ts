import type { LeaderboardRoutes } from '@velmora/client';
import { richestFoods } from '../food/richestFoods';
import type { Family } from '../server/family';
import { limit, text } from '../server/readers';
import { checkinBoard, healthBoard } from '../social/leaderboards';

export const leaderboards: Family<LeaderboardRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/community/checkin-leaderboard': (_, context) => checkinBoard(context),

    'GET /api/community/health-leaderboard': (_, context) => healthBoard(context),

    'GET /api/community/food-nutrient-leaderboard': {
      open: ({ query }) => richestFoods(text(query.nutrient), limit(query.limit, 100, 50)),
    },
  },
};

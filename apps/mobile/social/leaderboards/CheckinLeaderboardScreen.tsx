/*
 * Chooses a leaderboard from the route: 'food' opens the food board, anything else, missing params
 * included, the user boards, starting on check-ins unless 'health' is asked for.
 */
import type { ScreenProps } from '../../shared/navigation/routes';
import { FoodBoard } from './FoodBoard';
import { UserBoards } from './UserBoards';

export default function CheckinLeaderboardScreen({ route }: ScreenProps<'CheckinLeaderboard'>) {
  const { section, ranking, nutrient } = route.params ?? {};
  return section === 'food' ? (
    <FoodBoard initialNutrient={nutrient} />
  ) : (
    <UserBoards initialBoard={ranking === 'health' ? 'health' : 'checkin'} />
  );
}

import { StyleSheet, View } from 'react-native';
import { PageWash } from '../../shared/views/PageWash';
import type { ScreenProps } from '../../shared/navigation/routes';
import { FoodBoard } from './FoodBoard';
import { UserBoards } from './UserBoards';

export default function CheckinLeaderboardScreen({ route }: ScreenProps<'CheckinLeaderboard'>) {
  const { section, ranking, nutrient } = route.params ?? {};
  return (
    <View style={styles.screen}>
      <PageWash />
      {section === 'food' ? (
        <FoodBoard initialNutrient={nutrient} />
      ) : (
        <UserBoards initialBoard={ranking === 'health' ? 'health' : 'checkin'} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

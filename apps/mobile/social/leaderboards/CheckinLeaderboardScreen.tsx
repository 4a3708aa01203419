import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/ColorScheme';
import { PageWash } from '../../shared/PageWash';
import type { ScreenProps } from '../../shared/routes';
import { FoodBoard } from './FoodBoard';
import { UserBoards } from './UserBoards';

export default function CheckinLeaderboardScreen({ route }: ScreenProps<'CheckinLeaderboard'>) {
  const { tint } = usePalette();
  const { section, ranking, nutrient } = route.params ?? {};
  return (
    <View style={styles.screen}>
      <PageWash color={tint} />
      {section === 'food' ? (
        <FoodBoard initialNutrient={nutrient} />
      ) : (
        <UserBoards initialBoard={ranking === 'health' ? 'health' : 'checkin'} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

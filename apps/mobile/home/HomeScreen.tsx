import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PaletteProvider, useColorScheme } from '../shared/ColorScheme';
import { Refresh } from '../shared/Refresh';
import { palettes, spacing } from '../shared/theme';
import { HomeCalorieCard } from './HomeCalorieCard';
import { HomeDateSelector } from './HomeDateSelector';
import { HomeGreeting, otherMode } from './HomeGreeting';
import { dateStrip } from './dateModel';
import { useHomeDay, useKeptHome } from './homeQueries';
import { emptyDay, energyOf, macrosOf } from './intakeModel';
import { useNeedsUser } from './useNeedsUser';
import { useSelectedDay } from './useToday';

export default function HomeScreen() {
  const { isDark } = useColorScheme();
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const needsUser = useNeedsUser();
  const kept = useKeptHome();
  const { today, date, selectDate } = useSelectedDay();
  const home = useHomeDay(date);
  const [pulls, setPulls] = useState(0);
  const [nutritionExpanded, setNutritionExpanded] = useState(false);

  const wellness = kept?.mode === 'wellness';
  const palette = isDark
    ? palettes[wellness ? 'wellnessDark' : 'dark']
    : palettes[wellness ? 'wellness' : 'light'];
  const page = [styles.page, { backgroundColor: palette.background, paddingTop: insets.top }];
  if (!kept) return <View style={page} />;

  const day = home.day ?? (home.loading ? undefined : emptyDay);
  const energy = day && energyOf(day.intakeData);
  const openTargets = () => needsUser(() => {});

  return (
    <PaletteProvider value={palette}>
      <View style={page}>
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: 66 + 34 + insets.bottom }]}
          refreshControl={
            <Refresh
              refreshing={false}
              onRefresh={() => {
                setPulls(pulls + 1);
                home.refresh();
              }}
            />
          }
        >
          <HomeGreeting
            mode={kept.mode}
            onModeToggle={() => kept.setMode(otherMode(kept.mode))}
            petSummary={home.pet}
            petHidden={kept.petHidden}
            onPetPress={() => needsUser(() => navigation.navigate('PetChat'))}
          />
          {/* health profile prompt */}
          <HomeDateSelector
            cells={dateStrip(today, date, energy, home.week)}
            selectedDate={date}
            onSelect={selectDate}
          />
          {/* first record guide */}
          {/* backfill hint */}
          {energy ? (
            <HomeCalorieCard
              energy={energy}
              macros={macrosOf(day.intakeData)}
              onOpenTargetEditor={openTargets}
              nutritionExpanded={nutritionExpanded}
              onToggleNutrition={() => setNutritionExpanded(!nutritionExpanded)}
            />
          ) : null}
          {/* next meal, or for a guest the diet recommendation entry */}
        </ScrollView>
      </View>
      {/* target editor, meal sheets, record sheet */}
    </PaletteProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.lg, paddingTop: spacing.xs },
});

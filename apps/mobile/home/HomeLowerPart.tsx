import { useNavigation } from '@react-navigation/native';
import type { BodyMetricsSummary, HomeDashboard, HomeMeal } from '@velmora/client';
import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '../shared/AuthProvider';
import { SHOW_DEBUG_LOGIN } from '../shared/config';
import { DeveloperShortcuts } from './DeveloperShortcuts';
import { HomeBannerCarousel } from './banners/HomeBannerCarousel';
import { HomeBodyStatusStrip } from './body/HomeBodyStatusStrip';
import { HomeExpirySection } from './expiry/HomeExpirySection';
import { HomeMealsSection } from './meals/HomeMealsSection';
import { HomeStatsEntry } from './HomeStatsEntry';
import { NextMealCard } from './nextMeal/NextMealCard';
import { useHomeBanners } from './banners/useHomeBanners';
import { useNeedsUser } from '../shared/useNeedsUser';

interface HomeLowerPartProps {
  date: string;
  today: string;
  /** How often the page was pulled to load anew. */
  pulls: number;
  /** Undefined while they are on their way. */
  day?: HomeDashboard;
  body?: BodyMetricsSummary;
  onOpenMeal: (meal: HomeMeal) => void;
}

/** What one scrolls to. */
export function HomeLowerPart({ date, today, pulls, day, body, onOpenMeal }: HomeLowerPartProps) {
  const { isAuthenticated } = useAuth();
  const navigation = useNavigation();
  const needsUser = useNeedsUser('HomeTab');
  const banners = useHomeBanners();
  // Another day shows at once; what lies far below follows a moment later.
  const shownDate = useDeferredValue(date);
  const shownDay = useDeferredValue(day);
  const openDay = () => needsUser(() => navigation.navigate('DayRecord', { date }));
  const recordMeal = () =>
    needsUser(() => {
      const mealType = inferDefaultMealTypeFromLocalTime();
      navigation.navigate('Analyze', { source: 'camera', mealType, date });
    });

  return (
    <>
      {isAuthenticated && shownDate === today ? <NextMealCard pulls={pulls} /> : null}
      {isAuthenticated ? <HomeBannerCarousel banners={banners} /> : null}
      <HomeBodyStatusStrip
        date={date}
        body={body}
        exerciseKcal={day && (day.exerciseBurnedKcal ?? 0)}
        onOpen={(type) => needsUser(() => navigation.navigate('BodyMetricRecord', { type, date }))}
      />
      <View style={shownDate === date ? null : styles.outdated}>
        <HomeMealsSection
          meals={shownDay?.meals}
          onOpenAll={openDay}
          onQuickRecord={recordMeal}
          onOpenHistory={() => needsUser(() => navigation.navigate('AnalyzeHistory'))}
          onOpenMeal={onOpenMeal}
        />
        {isAuthenticated ? (
          <HomeExpirySection
            summary={shownDay && (shownDay.expirySummary ?? {})}
            onOpen={() => navigation.navigate('Expiry')}
          />
        ) : null}
        <HomeStatsEntry onPress={openDay} />
        {SHOW_DEBUG_LOGIN ? <DeveloperShortcuts /> : null}
      </View>
    </>
  );
}

// Meanwhile nothing tells of the day before.
const styles = StyleSheet.create({ outdated: { opacity: 0 } });

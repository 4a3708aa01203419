import { useNavigation } from '@react-navigation/native';
import type { HomeDashboard, HomeMeal } from '@velmora/client';
import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '../shared/AuthProvider';
import { SHOW_DEBUG_LOGIN } from '../shared/config';
import { CardPlace } from './CardPlace';
import { DeveloperShortcuts } from './DeveloperShortcuts';
import { HomeBannerCarousel } from './banners/HomeBannerCarousel';
import { HomeBodyStatusStrip } from './body/HomeBodyStatusStrip';
import { HomeExpirySection } from './expiry/HomeExpirySection';
import { HomeMealsSection } from './meals/HomeMealsSection';
import { HomeStatsEntry } from './HomeStatsEntry';
import { SleepCard } from './lazyParts';
import { NextMealCard } from './nextMeal/NextMealCard';
import { SleepPaper } from './sleep/SleepPaper';
import { useHomeBanners } from './banners/useHomeBanners';
import { useNeedsUser } from '../shared/useNeedsUser';

interface HomeLowerPartProps {
  date: string;
  today: string;
  /** Undefined while it is on its way. */
  day?: HomeDashboard;
  /** There is no day to show, nor one on its way. */
  failed: boolean;
  onReload: () => void;
  onOpenMeal: (meal: HomeMeal) => void;
}

/** What one scrolls to. */
export function HomeLowerPart({ date, today, day, failed, onReload, onOpenMeal }: HomeLowerPartProps) {
  const { isAuthenticated } = useAuth();
  const navigation = useNavigation();
  const needsUser = useNeedsUser('HomeTab');
  const banners = useHomeBanners();
  // Another day shows at once; what lies far below follows a moment later.
  const shownDate = useDeferredValue(date);
  const shownDay = useDeferredValue(day);
  // The logs may be missing in an answer that holds all else.
  const exerciseUnknown = failed || (day && day.exerciseBurnedKcal === undefined);
  const openDay = () => needsUser(() => navigation.navigate('DayRecord', { date }));
  const recordMeal = () =>
    needsUser(() => {
      const mealType = inferDefaultMealTypeFromLocalTime();
      navigation.navigate('Analyze', { source: 'camera', mealType, date });
    });

  return (
    <>
      {isAuthenticated && shownDate === today ? <NextMealCard /> : null}
      {isAuthenticated ? <HomeBannerCarousel banners={banners} /> : null}
      <HomeBodyStatusStrip
        date={date}
        exerciseKcal={day?.exerciseBurnedKcal}
        onRetryExercise={exerciseUnknown ? onReload : undefined}
        onOpen={(type) => needsUser(() => navigation.navigate('BodyMetricRecord', { type, date }))}
      />
      {isAuthenticated ? (
        <CardPlace fallback={<SleepPaper />}>
          <SleepCard date={date} />
        </CardPlace>
      ) : null}
      <View style={shownDate === date ? null : styles.outdated}>
        <HomeMealsSection
          meals={shownDay?.meals}
          onRetry={failed ? onReload : undefined}
          onOpenAll={openDay}
          onQuickRecord={recordMeal}
          onOpenHistory={() => needsUser(() => navigation.navigate('AnalyzeHistory'))}
          onOpenMeal={onOpenMeal}
        />
        {isAuthenticated ? (
          <HomeExpirySection
            summary={shownDay && (shownDay.expirySummary ?? {})}
            onRetry={failed ? onReload : undefined}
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

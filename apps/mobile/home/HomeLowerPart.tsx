import { useNavigation } from '@react-navigation/native';
import type { HomeMeal } from '@velmora/client';
import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { useDeferredValue, useEffect, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { SHOW_DEBUG_LOGIN } from '../shared/config';
import { useAuth } from '../shared/session/AuthProvider';
import { useNeedsUser } from '../shared/session/useNeedsUser';
import { useLast } from '../shared/useLast';
import { spacing } from '../shared/views/theme';
import { HomeBannerCarousel } from './banners/HomeBannerCarousel';
import { useHomeBanners } from './banners/useHomeBanners';
import { HomeBodyStatusStrip } from './body/HomeBodyStatusStrip';
import { CardPlace } from './CardPlace';
import { HomeExpirySection } from './expiry/HomeExpirySection';
import { HomeStatsEntry } from './HomeStatsEntry';
import { DeveloperShortcuts, SleepCard } from './lazyParts';
import { HomeMealsSection } from './meals/HomeMealsSection';
import { HomeDietRecommendationEntry } from './nextMeal/HomeDietRecommendationEntry';
import { NextMealCard } from './nextMeal/NextMealCard';
import { useShownDay } from './shownDay';
import { SleepPaper } from './sleep/SleepPaper';

/** What is changed above it costs a browser less while nobody has scrolled so far. */
const asideUntilSeen = (
  Platform.OS === 'web' ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 850px' } : undefined
) as ViewStyle | undefined;

interface HomeLowerPartProps {
  onOpenMeal: (meal: HomeMeal) => void;
}

/** What one scrolls to. Another day shows at once above it, and here once somebody stays with it. */
export function HomeLowerPart({ onOpenMeal }: HomeLowerPartProps) {
  const { isAuthenticated } = useAuth();
  const banners = useHomeBanners();
  const latest = useShownDay();
  const stays = useStayedWith(latest.date) === latest.date;
  const shown = useDeferredValue(useLast(stays ? latest : undefined) ?? latest);
  const outdated = shown.date !== latest.date;
  return (
    <>
      {isAuthenticated ? null : <HomeDietRecommendationEntry />}
      {isAuthenticated && !shown.picked ? <NextMealCard /> : null}
      {isAuthenticated ? <HomeBannerCarousel banners={banners} /> : null}
      <View style={[styles.days, outdated && styles.outdated]}>
        <DayCards shown={shown} onOpenMeal={onOpenMeal} />
        {outdated ? <View style={StyleSheet.absoluteFill} /> : null}
      </View>
    </>
  );
}

function useStayedWith(date: string) {
  const [stayed, setStayed] = useState(date);
  useEffect(() => {
    const timer = setTimeout(() => setStayed(date), 200);
    return () => clearTimeout(timer);
  }, [date]);
  return stayed;
}

interface DayCardsProps extends HomeLowerPartProps {
  shown: ReturnType<typeof useShownDay>;
}

function DayCards({ shown, onOpenMeal }: DayCardsProps) {
  /** `picked` is missing when it is simply today: the pages that open from here then move on with the clock, too. */
  const { date, picked, day, error, reload } = shown;
  const { isAuthenticated } = useAuth();
  const navigation = useNavigation();
  const needsUser = useNeedsUser('HomeTab');
  // There is no day to show, nor one on its way.
  const failed = Boolean(error);
  const onReload = () => void reload();
  // The logs may be missing in an answer that holds all else.
  const exerciseUnknown = failed || (day && day.exerciseBurnedKcal === undefined);
  const openDay = () => needsUser(() => navigation.navigate('DayRecord', { date: picked }));
  const recordMeal = () =>
    needsUser(() => {
      const mealType = inferDefaultMealTypeFromLocalTime();
      navigation.navigate('Analyze', { source: 'camera', mealType, date: picked });
    });

  return (
    <>
      <HomeBodyStatusStrip
        date={date}
        exerciseKcal={day?.exerciseBurnedKcal}
        onRetryExercise={exerciseUnknown ? onReload : undefined}
        onOpen={(type) => needsUser(() => navigation.navigate('BodyMetricRecord', { type, date: picked }))}
      />
      {isAuthenticated ? (
        <CardPlace fallback={<SleepPaper />}>
          <SleepCard date={date} picked={picked} />
        </CardPlace>
      ) : null}
      <HomeMealsSection
        meals={day?.meals}
        onRetry={failed ? onReload : undefined}
        onOpenAll={openDay}
        onQuickRecord={recordMeal}
        onOpenHistory={() => needsUser(() => navigation.navigate('AnalyzeHistory'))}
        onOpenMeal={onOpenMeal}
      />
      {isAuthenticated ? (
        <HomeExpirySection
          summary={day && (day.expirySummary ?? {})}
          onRetry={failed ? onReload : undefined}
          onOpen={() => navigation.navigate('Expiry')}
        />
      ) : null}
      <HomeStatsEntry onPress={openDay} />
      {SHOW_DEBUG_LOGIN ? (
        <CardPlace fallback={null}>
          <DeveloperShortcuts />
        </CardPlace>
      ) : null}
    </>
  );
}

// Meanwhile nothing tells of the day before, or leads to it: a view over the cards takes the taps. Were they told to
// take none, a browser would style each of them anew.
const styles = StyleSheet.create({
  // As wide as the page, as a browser that leaves it aside cuts off what stands out: the cards' shadows.
  days: { marginHorizontal: -spacing.lg, paddingHorizontal: spacing.lg, ...asideUntilSeen },
  outdated: { opacity: 0 },
});

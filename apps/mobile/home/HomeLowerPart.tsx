import { useNavigation } from '@react-navigation/native';
import type { BodyMetricsSummary, HomeDashboard, HomeMeal } from '@velmora/client';
import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { useAuth } from '../shared/AuthProvider';
import { HomeBannerCarousel } from './HomeBannerCarousel';
import { HomeBodyStatusStrip } from './HomeBodyStatusStrip';
import { HomeExpirySection } from './HomeExpirySection';
import { HomeMealsSection } from './HomeMealsSection';
import { HomeStatsEntry } from './HomeStatsEntry';
import { useHomeBanners } from './useHomeBanners';
import { useNeedsUser } from './useNeedsUser';

interface HomeLowerPartProps {
  date: string;
  /** Undefined while they are on their way. */
  day?: HomeDashboard;
  body?: BodyMetricsSummary;
  onOpenMeal: (meal: HomeMeal) => void;
}

/** What one scrolls to. */
export function HomeLowerPart({ date, day, body, onOpenMeal }: HomeLowerPartProps) {
  const { isAuthenticated } = useAuth();
  const navigation = useNavigation();
  const needsUser = useNeedsUser();
  const banners = useHomeBanners();
  const openDay = () => needsUser(() => navigation.navigate('DayRecord', { date }));
  const recordMeal = () =>
    needsUser(() => {
      const mealType = inferDefaultMealTypeFromLocalTime();
      navigation.navigate('Analyze', { source: 'camera', mealType, date });
    });

  return (
    <>
      {isAuthenticated ? <HomeBannerCarousel banners={banners} /> : null}
      <HomeBodyStatusStrip
        date={date}
        body={body}
        exerciseKcal={day && (day.exerciseBurnedKcal ?? 0)}
        onOpen={(type) => needsUser(() => navigation.navigate('BodyMetricRecord', { type, date }))}
      />
      <HomeMealsSection
        meals={day?.meals}
        onOpenAll={openDay}
        onQuickRecord={recordMeal}
        onOpenHistory={() => needsUser(() => navigation.navigate('AnalyzeHistory'))}
        onOpenMeal={onOpenMeal}
      />
      {isAuthenticated ? (
        <HomeExpirySection summary={day?.expirySummary} onOpen={() => navigation.navigate('Expiry')} />
      ) : null}
      <HomeStatsEntry onPress={openDay} />
    </>
  );
}

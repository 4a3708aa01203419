/*
 * Opens the trend that the route names and hands it a normalized day along with today.
 */
import type { ScreenProps } from '../../shared/navigation/routes';
import { useToday } from '../../shared/useClock';
import { ExerciseTrend } from './ExerciseTrend';
import { normalizeTrendRouteDate } from './trendTexts';
import { WaterTrend } from './WaterTrend';
import { WeightTrend } from './WeightTrend';

const trends = { weight: WeightTrend, water: WaterTrend, exercise: ExerciseTrend };

export default function TrendDetailScreen({ route }: ScreenProps<'TrendDetail'>) {
  const { kind, date } = route.params;
  const today = useToday();
  const day = normalizeTrendRouteDate(date, today);
  const Trend = trends[kind] ?? ExerciseTrend;
  // The key holds kind and date, so a new route mounts the trend afresh. WaterTrend needs that, as
  // it reads day only for its first state.
  return <Trend key={`${kind} ${date}`} day={day} today={today} />;
}

/*
 * Picks the page for one kind of body record from the route's parameters and hands it the day; a
 * missing or unknown type falls through to weight.
 */
import type { ScreenProps } from '../shared/navigation/routes';
import { useToday } from '../shared/useClock';
import { recordDay } from './body/bodyDay';
import { WaterPage } from './body/WaterPage';
import { WeightPage } from './body/WeightPage';
import { ExercisePage } from './exercise/ExercisePage';

export default function BodyMetricRecordScreen({ route }: ScreenProps<'BodyMetricRecord'>) {
  const { type, date: given } = route.params ?? {};
  const date = recordDay(given, useToday());
  if (type === 'exercise') return <ExercisePage date={date} />;
  return type === 'water' ? <WaterPage date={date} /> : <WeightPage date={date} />;
}

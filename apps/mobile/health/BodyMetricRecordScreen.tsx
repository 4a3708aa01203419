import { useState } from 'react';
import type { ScreenProps } from '../shared/navigation/routes';
import { recordDay } from './body/bodyDay';
import { WaterPage } from './body/WaterPage';
import { WeightPage } from './body/WeightPage';
import { ExercisePage } from './exercise/ExercisePage';

export default function BodyMetricRecordScreen({ route }: ScreenProps<'BodyMetricRecord'>) {
  // At midnight the page stays on the day it was opened for.
  const [{ type, date }] = useState(() => ({ ...route.params, date: recordDay(route.params?.date) }));
  if (type === 'exercise') return <ExercisePage date={date} />;
  return type === 'water' ? <WaterPage date={date} /> : <WeightPage date={date} />;
}

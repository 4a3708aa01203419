/*
 * Shows how an analysis is getting on and leaves by itself once there is something to go to. The
 * task comes either whole in the route's parameters or by id, and in the latter case
 * useTaskProgress follows it. A recorded meal leads home, a finished task to the page for its
 * kind, and a failure to the outcome screen in place of the waiting view.
 */
import { isRecorded } from '@velmora/domain/isRecorded';
import { useEffect, useEffectEvent } from 'react';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { useMealMeant } from '../shared/food/useMealMeant';
import { openTab } from '../shared/navigation/navigation';
import type { ScreenProps } from '../shared/navigation/routes';
import { useOwnPlace } from '../shared/navigation/useOwnPlace';
import { OutcomeScreen } from './waiting/OutcomeScreen';
import { noTaskNamed, pageAfter, taskKind, taskMode, taskWords } from './waiting/taskModel';
import { useTaskProgress } from './waiting/useTaskProgress';
import { useTicks } from './waiting/useTicks';
import { WaitingView } from './waiting/WaitingView';

/** Stands between a submitted analysis and its result. */
export default function AnalyzeLoadingScreen({ route, navigation }: ScreenProps<'AnalyzeLoading'>) {
  const { taskId = '', mealType = 'lunch', task: given, imageUris } = route.params;
  const { date } = useMealMeant(route.params);
  const ownPlace = useOwnPlace();
  const seconds = useTicks(1000, taskId);
  const isExercise = taskKind(route.params, given) === 'exercise';
  // With a task at hand the id is left empty, and everything below takes the given task before
  // what the progress tells.
  const progress = useTaskProgress({ taskId: given ? '' : taskId, mealType, isExercise });

  const task = given ?? progress.task;
  // Worked out a second time, because the task that has been fetched may tell more than the route
  // did.
  const kind = taskKind(route.params, task);
  const imageUri = route.params.imageUri || imageUris?.[0] || task?.image_url || '';
  const recorded = given ? isRecorded(given) : progress.recorded;
  const finished = given ?? progress.done;

  // An effect event sees the latest meal, kind and picture without making the effect run again
  // when they change. Recorded is asked first, as a recorded task can be finished too and would
  // otherwise open its result.
  const moveOn = useEffectEvent(() => {
    if (recorded) {
      emitHomeIntakeDataChangedEvent({ date });
      if (navigation.isFocused()) openTab('HomeTab');
      else ownPlace.leave();
    } else if (finished) {
      const [page, params] = pageAfter(kind, finished, { mealType, date, imageUri });
      ownPlace.replace(page, params);
    }
  });
  useEffect(() => moveOn(), [recorded, finished]);

  // Without a task and without an id there is nothing to wait for, so this shows as a failure at
  // once.
  const failure = given || taskId ? progress.failure : noTaskNamed;
  if (failure) {
    return (
      <OutcomeScreen
        failure={failure}
        isExercise={isExercise}
        reconnecting={progress.reconnecting}
        onPrimary={() =>
          isExercise
            ? ownPlace.replace('BodyMetricRecord', { type: 'exercise' })
            : // Whoever came from there goes back to it.
              navigation.popTo('AnalyzeHistory')
        }
        onSecondary={() => openTab('HomeTab')}
      />
    );
  }
  return (
    <WaitingView
      kind={kind}
      executionMode={taskMode(route.params, task)}
      imageUri={imageUri}
      words={taskWords(task)}
      mealType={mealType}
      label={progress.label}
      seconds={seconds}
      autoRecord={progress.autoRecord}
    />
  );
}

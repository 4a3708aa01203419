/*
 * Checks the body of a request for a plan and stores the plan in the services, where takePlan
 * finds it by kind. Everything is checked before it is stored, so a mistake is refused here and
 * leaves an earlier plan as it was.
 */
import { foodsInText } from '../food/foodsInText';
import { searchPackagedFoods } from '../food/packagedFoods';
import type { Context } from '../server/context';
import { number, oneOf, optional, text } from '../server/readers';
import { refuse } from '../server/refusal';
import { COMMON_OUTCOMES, type PlannedOutcome } from './plannedOutcome';
import type { TaskKind } from './storedTasks';
import { recognisedAtOnce, taskKinds } from './taskKinds';

/** Plans the next analysis of a kind, or without one the next of any kind. */
export function planOutcome({ services }: Context, body: Record<string, unknown>) {
  const known: Record<string, Pick<TaskKind, 'outcomes'> | undefined> = { ...taskKinds, ...recognisedAtOnce };
  const kind = optional(body.kind, (value) => oneOf(value, Object.keys(known)));
  // A plan for any kind may use the outcomes of everything in taskKinds, but not those special to
  // the kinds recognised at once.
  const kinds = kind ? [known[kind]] : Object.values(taskKinds);
  const outcomes = [...COMMON_OUTCOMES, ...kinds.flatMap((one) => one?.outcomes ?? [])];
  const plan: PlannedOutcome = {
    outcome: optional(body.outcome, (value) => oneOf(value, outcomes)),
    message: optional(body.message, (value) => text(value)),
    seconds: optional(body.seconds, (value) => number(value, { least: 0, most: 86_400 })),
    result: optional(body.result, Object),
    foods: optional(body.foods, (value) => text(value)),
    packaged: optional(body.packaged, (value) => text(value)),
  };
  if (plan.foods && !foodsInText(plan.foods).length) throw refuse(400, `No known food in: ${plan.foods}`);
  if (plan.packaged && !searchPackagedFoods(plan.packaged, 1).length) {
    throw refuse(400, `No such packaged food: ${plan.packaged}`);
  }
  // Each key holds one plan, so a second for the same kind replaces one still waiting.
  services.plans.set(kind ?? 'any', plan);
  return plan;
}

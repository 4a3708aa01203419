import { accountOperations } from './account';
import { analysisTaskOperations } from './analysisTasks';
import { bodyMetricsOperations } from './bodyMetrics';
import { exerciseLogOperations } from './exerciseLogs';
import { foodExpiryOperations } from './foodExpiry';
import { foodNutritionContributionOperations } from './foodNutritionContributions';
import { foodRecordOperations } from './foodRecords';
import { friendOperations } from './friends';
import { healthProfileOperations } from './healthProfile';
import { homeOperations } from './home';
import { inviteOperations } from './invites';
import { manualFoodOperations } from './manualFoods';
import { packagedFoodOperations } from './packagedFoods';
import { petOperations } from './pets';
import { pushReminderOperations } from './pushReminders';
import { recipeOperations } from './recipes';
import { sleepRecordOperations } from './sleepRecords';
import { statsOperations } from './stats';
import { supplementOperations } from './supplements';
import { uploadOperations } from './uploads';
import { ApiCore, type ClientOptions } from './core';

const operations = (core: ApiCore) => ({
  ...accountOperations(core),
  ...analysisTaskOperations(core),
  ...bodyMetricsOperations(core),
  ...exerciseLogOperations(core),
  ...foodExpiryOperations(core),
  ...foodNutritionContributionOperations(core),
  ...foodRecordOperations(core),
  ...friendOperations(core),
  ...healthProfileOperations(core),
  ...homeOperations(core),
  ...inviteOperations(core),
  ...manualFoodOperations(core),
  ...packagedFoodOperations(core),
  ...petOperations(core),
  ...pushReminderOperations(core),
  ...recipeOperations(core),
  ...sleepRecordOperations(core),
  ...statsOperations(core),
  ...supplementOperations(core),
  ...uploadOperations(core),
});

/** The app's one way to the backend. */
export type VelmoraApiClient = ApiCore & ReturnType<typeof operations>;

export function createVelmoraApiClient(options: ClientOptions): VelmoraApiClient {
  const core = new ApiCore(options);
  return Object.assign(core, operations(core));
}

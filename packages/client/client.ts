import { accountOperations } from './account';
import { analysisTaskOperations } from './analysisTasks';
import { blockOperations } from './blocks';
import { bodyMetricsOperations } from './bodyMetrics';
import { campusDiningOperations } from './campusDining';
import { circlePostOperations } from './circlePosts';
import { communityOperations } from './community';
import { communityNotificationOperations } from './communityNotifications';
import { exerciseLogOperations } from './exerciseLogs';
import { feedbackOperations } from './feedback';
import { foodExpiryOperations } from './foodExpiry';
import { foodNutritionContributionOperations } from './foodNutritionContributions';
import { foodRecordOperations } from './foodRecords';
import { friendOperations } from './friends';
import { gooseDuckChickenOperations } from './gooseDuckChicken';
import { healthProfileOperations } from './healthProfile';
import { homeOperations } from './home';
import { inviteOperations } from './invites';
import { leaderboardOperations } from './leaderboards';
import { locationSearchOperations } from './locationSearch';
import { manualFoodOperations } from './manualFoods';
import { messageOperations } from './messages';
import { packagedFoodOperations } from './packagedFoods';
import { petChatOperations } from './petChats';
import { petOperations } from './pets';
import { precisionSessionOperations } from './precisionSessions';
import { publicFoodOperations } from './publicFoods';
import { pushReminderOperations } from './pushReminders';
import { recipeOperations } from './recipes';
import { sleepRecordOperations } from './sleepRecords';
import { statsOperations } from './stats';
import { supplementOperations } from './supplements';
import { uploadOperations } from './uploads';
import { userPageOperations } from './userPages';
import { ApiCore, type ClientOptions } from './core';

/**
 * Made one after the other until the wanted operation is there, so that the start pays for the first
 * ones only: what it needs stands first, a new family last. Each is called inside a function of its
 * own because merely naming it here would already run its module.
 */
const families = [
  (core: ApiCore) => homeOperations(core),
  (core: ApiCore) => bodyMetricsOperations(core),
  (core: ApiCore) => petOperations(core),
  (core: ApiCore) => analysisTaskOperations(core),
  (core: ApiCore) => exerciseLogOperations(core),
  (core: ApiCore) => foodExpiryOperations(core),
  (core: ApiCore) => friendOperations(core),
  (core: ApiCore) => pushReminderOperations(core),
  (core: ApiCore) => statsOperations(core),
  (core: ApiCore) => healthProfileOperations(core),
  (core: ApiCore) => accountOperations(core),
  (core: ApiCore) => foodNutritionContributionOperations(core),
  (core: ApiCore) => foodRecordOperations(core),
  (core: ApiCore) => inviteOperations(core),
  (core: ApiCore) => manualFoodOperations(core),
  (core: ApiCore) => packagedFoodOperations(core),
  (core: ApiCore) => recipeOperations(core),
  (core: ApiCore) => sleepRecordOperations(core),
  (core: ApiCore) => supplementOperations(core),
  (core: ApiCore) => uploadOperations(core),
  (core: ApiCore) => precisionSessionOperations(core),
  (core: ApiCore) => gooseDuckChickenOperations(core),
  (core: ApiCore) => publicFoodOperations(core),
  (core: ApiCore) => campusDiningOperations(core),
  (core: ApiCore) => locationSearchOperations(core),
  (core: ApiCore) => feedbackOperations(core),
  (core: ApiCore) => petChatOperations(core),
  (core: ApiCore) => communityOperations(core),
  (core: ApiCore) => communityNotificationOperations(core),
  (core: ApiCore) => leaderboardOperations(core),
  (core: ApiCore) => userPageOperations(core),
  (core: ApiCore) => messageOperations(core),
  (core: ApiCore) => blockOperations(core),
  (core: ApiCore) => circlePostOperations(core),
];

type AllOf<Union> = (Union extends unknown ? (all: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** The app's one way to the backend. */
export type VelmoraApiClient = ApiCore & AllOf<ReturnType<(typeof families)[number]>>;

export function createVelmoraApiClient(options: ClientOptions) {
  const core = new ApiCore(options);
  let made = 0;
  return new Proxy(core, {
    get(_, name) {
      while (!(name in core) && made < families.length) Object.assign(core, families[made++]!(core));
      return Reflect.get(core, name);
    },
  }) as VelmoraApiClient;
}

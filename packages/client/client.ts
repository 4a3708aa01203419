/*
 * Joins the operation families into one client object. Each family is a function that takes the
 * shared `ApiCore` and returns an object of operations, and `createVelmoraApiClient` copies these
 * onto the core itself. The client type is derived from the same list, so run time and types stay
 * in step.
 */
import { accountOperations } from './account';
import { analysisTaskOperations } from './analysisTasks';
import { blockOperations } from './blocks';
import { bodyMetricsOperations } from './bodyMetrics';
import { campusDiningOperations } from './campusDining';
import { circlePostOperations } from './circlePosts';
import { communityOperations } from './community';
import { communityNotificationOperations } from './communityNotifications';
import { ApiCore, type ClientOptions } from './core';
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

/**
 * A family has to stand in this list to reach the client, both as methods and in the type. Names
 * must differ between families and from the members of `ApiCore`, because a later object
 * overwrites an equal key without notice.
 */
const families = [
  accountOperations,
  analysisTaskOperations,
  blockOperations,
  bodyMetricsOperations,
  campusDiningOperations,
  circlePostOperations,
  communityNotificationOperations,
  communityOperations,
  exerciseLogOperations,
  feedbackOperations,
  foodExpiryOperations,
  foodNutritionContributionOperations,
  foodRecordOperations,
  friendOperations,
  gooseDuckChickenOperations,
  healthProfileOperations,
  homeOperations,
  inviteOperations,
  leaderboardOperations,
  locationSearchOperations,
  manualFoodOperations,
  messageOperations,
  packagedFoodOperations,
  petChatOperations,
  petOperations,
  precisionSessionOperations,
  publicFoodOperations,
  pushReminderOperations,
  recipeOperations,
  sleepRecordOperations,
  statsOperations,
  supplementOperations,
  uploadOperations,
  userPageOperations,
];

/**
 * Turns a union into an intersection. Each member becomes the parameter of a function, and
 * inferring one parameter that suits all these functions yields the intersection: { a } | { b }
 * becomes { a } & { b }. With the plain union, only the keys shared by all families could be
 * called.
 */
type AllOf<Union> = (Union extends unknown ? (all: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** The app's one way to the backend. */
export type VelmoraApiClient = ApiCore & AllOf<ReturnType<(typeof families)[number]>>;

export function createVelmoraApiClient(options: ClientOptions) {
  const core = new ApiCore(options);
  // `Object.assign` changes `core` and returns that same object, so the operations and the client
  // share one state. With a spread list of sources its result is untyped, hence the cast.
  return Object.assign(core, ...families.map((operations) => operations(core))) as VelmoraApiClient;
}

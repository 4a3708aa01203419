import type {
  AnalysisTaskRoutes,
  BodyMetricsRoutes,
  ExerciseLogRoutes,
  FoodExpiryRoutes,
  FoodNutritionContributionRoutes,
  FriendRoutes,
  HealthProfileRoutes,
  HomeRoutes,
  InviteRoutes,
  ManualFoodRoutes,
  PackagedFoodRoutes,
  PetRoutes,
  PushReminderRoutes,
  RecipeRoutes,
  RouteName,
  SleepRecordRoutes,
  StatsRoutes,
  SupplementRoutes,
  UploadRoutes,
} from '@velmora/client';
import type { Family } from '../server/family';
import { account } from './account';
import { foodRecords } from './foodRecords';

const all = { account, foodRecords };

/** Every family that the backend serves. */
export const families: Family[] = Object.values(all);

type Served = { [Name in keyof typeof all]: keyof (typeof all)[Name]['routes'] }[keyof typeof all];

/** Still to be served: a family leaves this list when it joins `all`. */
type ToCome =
  | keyof AnalysisTaskRoutes
  | keyof BodyMetricsRoutes
  | keyof ExerciseLogRoutes
  | keyof FoodExpiryRoutes
  | keyof FoodNutritionContributionRoutes
  | keyof FriendRoutes
  | keyof HealthProfileRoutes
  | keyof HomeRoutes
  | keyof InviteRoutes
  | keyof ManualFoodRoutes
  | keyof PackagedFoodRoutes
  | keyof PetRoutes
  | keyof PushReminderRoutes
  | keyof RecipeRoutes
  | keyof SleepRecordRoutes
  | keyof StatsRoutes
  | keyof SupplementRoutes
  | keyof UploadRoutes;

// Fails the type check, with its name, when a route of the client is served by no family.
({}) satisfies Record<Exclude<RouteName, Served | ToCome>, never>;

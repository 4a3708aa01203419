import type {
  BodyMetricsRoutes,
  ExerciseLogRoutes,
  FoodExpiryRoutes,
  FoodNutritionContributionRoutes,
  HealthProfileRoutes,
  HomeRoutes,
  ManualFoodRoutes,
  PackagedFoodRoutes,
  PetRoutes,
  RecipeRoutes,
  RouteName,
  SleepRecordRoutes,
  StatsRoutes,
  SupplementRoutes,
  UploadRoutes,
} from '@velmora/client';
import type { Family } from '../server/family';
import { account } from './account';
import { analysisTasks } from './analysisTasks';
import { foodRecords } from './foodRecords';
import { uploads } from './uploads';
import { friends } from './friends';
import { invites } from './invites';
import { pushReminders } from './pushReminders';

const all = { account, analysisTasks, foodRecords, uploads, friends, invites, pushReminders };

/** Every family that the backend serves. */
export const families: Family[] = Object.values(all);

type Served = { [Name in keyof typeof all]: keyof (typeof all)[Name]['routes'] }[keyof typeof all];

/** Still to be served: a family leaves this list when it joins `all`. */
type ToCome =
  | keyof BodyMetricsRoutes
  | keyof ExerciseLogRoutes
  | keyof FoodExpiryRoutes
  | keyof FoodNutritionContributionRoutes
  | keyof HealthProfileRoutes
  | keyof HomeRoutes
  | keyof ManualFoodRoutes
  | keyof PackagedFoodRoutes
  | keyof PetRoutes
  | keyof RecipeRoutes
  | keyof SleepRecordRoutes
  | keyof StatsRoutes
  | keyof SupplementRoutes
  | Extract<keyof UploadRoutes, `POST /api/pet/${string}`>;

// Fails the type check, with its name, when a route of the client is served by no family.
({}) satisfies Record<Exclude<RouteName, Served | ToCome>, never>;

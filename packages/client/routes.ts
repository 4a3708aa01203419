import type { AccountRoutes } from './account';
import type { AnalysisTaskRoutes } from './analysisTasks';
import type { BlockRoutes } from './blocks';
import type { BodyMetricsRoutes } from './bodyMetrics';
import type { CampusDiningRoutes } from './campusDining';
import type { CirclePostRoutes } from './circlePosts';
import type { CommunityRoutes } from './community';
import type { CommunityNotificationRoutes } from './communityNotifications';
import type { ExerciseLogRoutes } from './exerciseLogs';
import type { FeedbackRoutes } from './feedback';
import type { FoodExpiryRoutes } from './foodExpiry';
import type { FoodNutritionContributionRoutes } from './foodNutritionContributions';
import type { FoodRecordRoutes } from './foodRecords';
import type { FriendRoutes } from './friends';
import type { GooseDuckChickenRoutes } from './gooseDuckChicken';
import type { HealthProfileRoutes } from './healthProfile';
import type { HomeRoutes } from './home';
import type { InviteRoutes } from './invites';
import type { LeaderboardRoutes } from './leaderboards';
import type { LocationSearchRoutes } from './locationSearch';
import type { ManualFoodRoutes } from './manualFoods';
import type { MessageRoutes } from './messages';
import type { PackagedFoodRoutes } from './packagedFoods';
import type { PetChatRoutes } from './petChats';
import type { PetRoutes } from './pets';
import type { PrecisionSessionRoutes } from './precisionSessions';
import type { PublicFoodRoutes } from './publicFoods';
import type { PushReminderRoutes } from './pushReminders';
import type { RecipeRoutes } from './recipes';
import type { SleepRecordRoutes } from './sleepRecords';
import type { StatsRoutes } from './stats';
import type { SupplementRoutes } from './supplements';
import type { UploadRoutes } from './uploads';
import type { UserPageRoutes } from './userPages';

/**
 * Every request the app can send, by verb and path. The client sends through this map and the
 * backend implements it, so an answer that the app wouldn't understand fails the type check.
 * Each operation family declares its own rows beside its operations:
 *
 *   'PUT /api/push/devices/{installationId}': { body: PushDevice; answer: unknown };
 *   'GET /api/analyze/tasks': { query: AnalyzeTaskQuery; answer: AnalyzeTaskPage };
 *   'POST /api/pet/pixel-avatar': { upload: { name: string }; answer: { pet?: Pet } };
 *
 * `answer` is the payload, with or without the {code, data} around it. `upload` marks a multipart
 * request: the text fields that travel beside the part `file`. `events` marks an answer that arrives
 * piece by piece, which the operation reads itself.
 */
export interface Routes
  extends
    AccountRoutes,
    AnalysisTaskRoutes,
    BlockRoutes,
    BodyMetricsRoutes,
    CampusDiningRoutes,
    CirclePostRoutes,
    CommunityNotificationRoutes,
    CommunityRoutes,
    ExerciseLogRoutes,
    FeedbackRoutes,
    FoodExpiryRoutes,
    FoodNutritionContributionRoutes,
    FoodRecordRoutes,
    FriendRoutes,
    GooseDuckChickenRoutes,
    HealthProfileRoutes,
    HomeRoutes,
    InviteRoutes,
    LeaderboardRoutes,
    LocationSearchRoutes,
    ManualFoodRoutes,
    MessageRoutes,
    PackagedFoodRoutes,
    PetChatRoutes,
    PetRoutes,
    PrecisionSessionRoutes,
    PublicFoodRoutes,
    PushReminderRoutes,
    RecipeRoutes,
    SleepRecordRoutes,
    StatsRoutes,
    SupplementRoutes,
    UploadRoutes,
    UserPageRoutes {}

export type RouteName = keyof Routes;

export type UploadName = {
  [Name in RouteName]: Routes[Name] extends { upload: Record<string, string> } ? Name : never;
}[RouteName];

/** 'GET /api/analyze/tasks/{taskId}' gives 'taskId'. */
export type PathParameter<Name> = Name extends `${string}{${infer Parameter}}${infer Rest}`
  ? Parameter | PathParameter<Rest>
  : never;

export type PathParameters<Name> = [PathParameter<Name>] extends [never]
  ? {}
  : { params: Record<PathParameter<Name>, string> };

export type Answer<Name extends RouteName> = Routes[Name]['answer'];

/*
 * Holds the types that tie route names to their parameters; nothing here runs. `Routes` is the one
 * source: the screen props, the route names and the global declaration at the end all derive from
 * it, so a changed entry is checked wherever these types are used. An entry of plain `undefined`
 * takes no parameters, one that ends in `| undefined` may be opened without them, and an object
 * alone has to be passed.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type {
  AnalysisReferenceObject,
  AnalysisTask,
  FoodExpiryItem,
  ManualFoodItem,
  MealType,
} from '@velmora/client';
import type { Photo } from '../device/picker';
import type { LocationSelection, PublicFoodShareDraft } from '../food/foodSharing';
import type { ToldBefore } from '../food/toldBefore';

/**
 * A `type` and not an interface, because React Navigation wants a parameter list that fits an
 * index signature, which an interface doesn't.
 */
export type Tabs = {
  HomeTab: undefined;
  StatsTab: undefined;
  CommunityTab: undefined;
  ProfileTab: undefined;
};
/**
 * Derived from the keys, so a tab added above can be passed to `openTab` and to `redirectTab`
 * without another change.
 */
export type TabName = keyof Tabs;

/** The day only where somebody chose one: a page that was opened for today moves on with the clock. */
export type MealOfDay = { date?: string; mealType?: MealType };

/** Every route with what it may be handed. Areas reach each other's screens only by these names. */
export type Routes = {
  /**
   * The tabs are a navigator of their own inside this route: `{ screen: 'StatsTab' }` chooses
   * which one is shown.
   */
  MainTabs: NavigatorScreenParams<Tabs> | undefined;
  Login:
    | {
        inviteCode?: string;
        fi?: string;
        redirectTo?: 'InviteFriends' | 'CirclePostEdit';
        redirectTab?: TabName;
        /** A link has led here, and goes on after signing in. */
        linkTo?: 'record' | 'profile' | 'chat';
      }
    | undefined;

  /**
   * `date` and `mealType` stand beside the other fields, not in an object of their own. Every
   * field is optional, so no combination of them is enforced.
   */
  Analyze:
    | (MealOfDay & {
        source?: 'camera' | 'library';
        photos?: Photo[];
        precisionSessionId?: string;
        precisionImageUris?: string[];
        precisionCaptureMode?: 'video' | 'photos';
        precisionOptions?: { web_search?: boolean; separate?: boolean; interactive?: boolean };
        precisionRetakeRoles?: string[];
        precisionTold?: ToldBefore;
        referenceObjects?: AnalysisReferenceObject[];
      })
    | undefined;
  GooseDuckChicken: undefined;
  /**
   * The object must be passed, but `{}` satisfies it: the type doesn't ensure that either `taskId`
   * or `task` is there.
   */
  AnalyzeLoading: MealOfDay & {
    taskId?: string;
    task?: AnalysisTask;
    imageUri?: string;
    imageUris?: string[];
    taskType?: 'food' | 'food_text' | 'exercise';
    executionMode?: string;
  };
  PrecisionConfirm: MealOfDay & { taskId: string };

  /**
   * Takes the whole task, where `PrecisionConfirm` takes only its id.
   */
  Result: MealOfDay & { task: AnalysisTask; imageUri?: string };
  TextResult: MealOfDay & { task: AnalysisTask };
  TextRecord: MealOfDay | undefined;
  ManualRecord: (MealOfDay & { quickItem?: ManualFoodItem; sourceChannel?: string }) | undefined;

  FoodLibrary: { initialTab?: string } | undefined;
  /**
   * Either the item itself or its id can be handed over; the type demands neither.
   */
  FoodLibraryDetail: { item?: ManualFoodItem; itemId?: string };
  DayRecord: { date?: string } | undefined;
  RecordDetail: { recordId: string; initialAction?: 'edit' | 'share' | 'delete' };
  AnalyzeHistory: undefined;

  SleepRecord: { date?: string } | undefined;
  HealthProfile: undefined;
  HealthProfileView: undefined;
  BodyMetricRecord: { type?: 'weight' | 'water' | 'exercise'; date?: string } | undefined;
  /**
   * Unlike in `MealOfDay`, the date is required here.
   */
  ExerciseLogEdit: { logId: string; date: string };

  StatsMetabolic: undefined;
  TrendDetail: { kind: 'weight' | 'water' | 'exercise'; date?: string };
  BodyTrends: { tab?: string } | undefined;

  Recipes: undefined;
  RecipeDetail: { recipeId: string };
  RecipeEdit: { recipeId?: string } | undefined;
  FoodContribution: { focus?: string } | undefined;
  StandardFoodContribution: undefined;
  PackagedFoodCorrection: { packagedFoodId: string };
  PackagedFoodEdit: { taskId?: string } | undefined;
  PackagedFoodTaskDetail: { taskId: string };

  PublicFood: { mode?: string } | undefined;
  PublicFoodDetail: { itemId: string; isCampus?: boolean };
  PublicFoodShare:
    | { mode?: string; editId?: string; draft?: PublicFoodShareDraft; selectedLocation?: LocationSelection }
    | undefined;
  /**
   * The one route that `returnTo` admits is the one whose parameters have room for a
   * `selectedLocation`.
   */
  LocationSearch: { returnTo?: 'PublicFoodShare' } | undefined;
  CampusCanteen: undefined;
  CampusFoodCollector: undefined;
  CampusDiningSettings: undefined;

  CommunitySearch: { keyword?: string } | undefined;
  ProfileSettings: { userId?: string; action?: 'delete-account' } | undefined;
  PublicProfile: { userId: string };
  /**
   * `targetType` is a plain string, so the compiler won't catch a misspelled one.
   */
  CommunityFeedDetail: { targetId: string; targetType: string };
  CirclePostEdit: { postId?: string } | undefined;

  Friends: { initialTab?: string } | undefined;
  Notifications: undefined;
  Conversations: undefined;
  PrivateChat: { userId: string; nickname?: string };
  /**
   * The first three names are the same keys that `inviteCodeIn` looks for in a link's query.
   * Renaming one here would part the two without a compile error.
   */
  InviteFriends:
    | { fi?: string; inviteCode?: string; invite_code?: string; fromUserId?: string; from_user_id?: string }
    | undefined;
  FollowList: { type?: 'followers' | 'following'; userId?: string } | undefined;
  CheckinLeaderboard: { section?: string; ranking?: string; nutrient?: string } | undefined;

  ReminderSettings: undefined;
  AccountSecurity: undefined;
  PrivacySettings: undefined;
  RecordSettings: undefined;
  AboutFeedback: undefined;
  About: undefined;
  UserGroup: undefined;
  Agreements: undefined;
  PrivacyPolicy: undefined;

  PetChat: { starterQuestion?: string } | undefined;
  PetHome: undefined;

  Supplements: undefined;
  SupplementEdit: { itemId?: string } | undefined;
  SupplementCatalog: undefined;
  Expiry: undefined;
  ExpiryEdit: { itemId?: string; item?: FoodExpiryItem } | undefined;

  MealSuggestions: { mealType?: MealType } | undefined;
};
export type RouteName = keyof Routes;

/**
 * For example, `ScreenProps<'RecipeDetail'>` gives a screen `route.params.recipeId` as a string.
 */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<Routes, Name>;

declare global {
  // Lets `useNavigation()` know the routes everywhere.
  namespace ReactNavigation {
    // Has to be an interface, since only interfaces merge with the one that React Navigation
    // declares. The body stays empty because `extends` brings in every route.
    interface RootParamList extends Routes {}
  }
}

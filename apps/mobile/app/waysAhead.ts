/*
 * Fetches the code of screens ahead of time, by a table of likely next pages. `preloadWaysFrom`
 * looks up the page now shown, turns the names into the screens it was handed and gives them to
 * `preloadWhenIdle` in the table's order. The module keeps the function that ends the current
 * round in `stop`, and the next call uses it before starting its own.
 */
import { preloadWhenIdle } from '../shared/navigation/preloadWhenIdle';
import type { RouteName, TabName } from '../shared/navigation/routes';

/**
 * 'MainTabs' is left out because the tabs count as pages under their own names.
 */
type Page = TabName | Exclude<RouteName, 'MainTabs'>;

/**
 * Where people mostly go from a page, the likeliest first. The code of these screens is fetched while
 * they look at it; any other is fetched when it is opened.
 */
const waysAhead: Partial<Record<Page, Page[]>> = {
  HomeTab: [
    'Analyze',
    'DayRecord',
    'BodyMetricRecord',
    'ProfileTab',
    'StatsTab',
    'CommunityTab',
    'RecordDetail',
    'TextRecord',
    'GooseDuckChicken',
    'PetChat',
  ],
  StatsTab: ['BodyTrends', 'StatsMetabolic', 'DayRecord'],
  CommunityTab: [
    'CommunityFeedDetail',
    'ProfileSettings',
    'PublicProfile',
    'CirclePostEdit',
    'Notifications',
    'Conversations',
    'CommunitySearch',
    'Friends',
    'CheckinLeaderboard',
  ],
  ProfileTab: [
    'Login',
    'ProfileSettings',
    'HealthProfileView',
    'AnalyzeHistory',
    'Friends',
    'Recipes',
    'Expiry',
    'PetHome',
    'RecordSettings',
    'ReminderSettings',
    'AccountSecurity',
    'PrivacySettings',
    'AboutFeedback',
  ],

  Analyze: ['AnalyzeLoading', 'Result'],
  AnalyzeLoading: ['Result', 'TextResult', 'PrecisionConfirm'],
  TextRecord: ['AnalyzeLoading', 'TextResult'],
  ManualRecord: ['FoodLibrary'],
  FoodLibrary: ['FoodLibraryDetail', 'ManualRecord'],
  FoodLibraryDetail: ['PackagedFoodCorrection'],
  DayRecord: ['RecordDetail'],
  AnalyzeHistory: ['Result', 'TextResult', 'RecordDetail'],

  HealthProfileView: ['HealthProfile'],
  BodyTrends: ['TrendDetail', 'BodyMetricRecord', 'SleepRecord'],
  BodyMetricRecord: ['TrendDetail', 'ExerciseLogEdit'],

  Recipes: ['RecipeDetail', 'RecipeEdit'],
  RecipeDetail: ['RecipeEdit'],
  FoodContribution: ['StandardFoodContribution', 'PackagedFoodEdit', 'PublicFoodShare'],
  PackagedFoodEdit: ['PackagedFoodTaskDetail', 'FoodLibraryDetail'],
  PackagedFoodTaskDetail: ['PackagedFoodCorrection', 'PackagedFoodEdit'],
  PublicFood: ['PublicFoodDetail', 'PublicFoodShare', 'CampusCanteen'],
  PublicFoodDetail: ['ManualRecord', 'PublicFoodShare'],
  PublicFoodShare: ['LocationSearch'],
  CampusCanteen: ['PublicFoodDetail', 'ManualRecord', 'PublicFoodShare', 'CampusFoodCollector'],

  CommunitySearch: ['CommunityFeedDetail', 'PublicProfile'],
  CommunityFeedDetail: ['ProfileSettings', 'FoodLibraryDetail'],
  ProfileSettings: ['CommunityFeedDetail', 'PrivateChat', 'FollowList'],
  Friends: ['PrivateChat', 'ProfileSettings', 'InviteFriends'],
  FollowList: ['ProfileSettings'],
  Notifications: ['CommunityFeedDetail', 'Conversations'],
  Conversations: ['PrivateChat'],

  PetHome: ['PetChat'],
  PetChat: ['PublicFoodDetail'],
  Supplements: ['SupplementEdit', 'SupplementCatalog'],
  Expiry: ['ExpiryEdit'],
};

/**
 * Does nothing at first, so the first page shown needs no special case.
 */
let stop = () => {};

/** Called with every page that is shown. What the last one led to is no longer waited for. */
export function preloadWaysFrom(page: string | undefined, screens: Partial<Record<string, object>>) {
  // Has to come before the new round is stored, or the function that ends the old one would be
  // lost.
  stop();
  // The cast lets any string in: a page without an entry, or undefined, gives an empty list.
  const ahead = waysAhead[page as Page] ?? [];
  // A name missing from `screens` becomes an empty list and vanishes in the flattening: for
  // 'AnalyzeLoading' without a 'TextResult' screen, 'Result' and 'PrecisionConfirm' remain, in
  // that order.
  stop = preloadWhenIdle(ahead.flatMap((name) => screens[name] ?? []));
}

/*
 * Describes every screen except the tabs: who may reach it, what its header says, how its page is
 * coloured and where its code is. The entries are plain data, with functions where a title or a
 * look depends on the route's parameters. Screens are named by import functions, so reading the
 * table loads none of them. The types bind each entry to its route, so that the parameters its
 * functions receive and the component it loads belong to the same name. Links and reminders
 * navigate to several of these routes by name.
 */
import type { ComponentType } from 'react';
import type { RouteName, Routes, ScreenProps } from '../shared/navigation/routes';
import type { PageLook } from './PageFrame';

/**
 * Name is the route that the entry belongs to. The functions for title and look take parameters
 * that are not null, and many entries destructure them at once, so whoever calls them must pass an
 * object, if need be an empty one, for a route opened without parameters.
 */
export interface RouteEntry<Name extends RouteName> {
  /** In which sessions the route exists. */
  who: 'everyone' | 'user' | 'guest';
  /** Without a title the screen draws its own header. */
  title?: string | ((params: NonNullable<Routes[Name]>) => string);
  /**
   * Either one fixed look or one worked out from the parameters, as for the three kinds of trend.
   */
  look?: PageLook | ((params: NonNullable<Routes[Name]>) => PageLook);
  /**
   * Has to stay a function: a bare import() in the table would start loading every screen as soon
   * as the table is read. The module must export its screen as the default, and that screen must
   * accept the props of this very route.
   */
  load: () => Promise<{ default: ComponentType<ScreenProps<Name>> }>;
}

/**
 * Built from the route names, so a new name in Routes doesn't compile until it has an entry here,
 * and a misspelt entry is refused. MainTabs is left out and can't be listed.
 */
type RouteTable = { [Name in Exclude<RouteName, 'MainTabs'>]: RouteEntry<Name> };

/**
 * Keyed by the kind parameter of TrendDetail, so a kind added to Routes needs its colours here
 * too. Each wash has one colour for the light scheme and one for the dark.
 */
const trendLooks: Record<Routes['TrendDetail']['kind'], PageLook> = {
  weight: { wash: { light: '#e0f2ed', dark: '#1b3129' } },
  water: { wash: { light: '#e6f0f6', dark: '#1d2c31' } },
  exercise: { wash: { light: '#f7ebe3', dark: '#2e2518' } },
};
/**
 * One object for the cabinet, the form and the catalogue of supplements, so that their ground
 * doesn't change between them.
 */
const supplementLook: PageLook = { ground: { light: '#f5f8f6', dark: '#0f1513' } };

/**
 * Login is the one entry for guests alone. This fits openLinks, which goes there only when it
 * knows that nobody is signed in. The import paths are written out in full because the bundler
 * finds the screens by reading them.
 */
export const routeTable: RouteTable = {
  Login: { who: 'guest', load: () => import('./signIn/LoginScreen') },

  // Recording a meal
  Analyze: { who: 'user', title: '图片分析', load: () => import('../analyze/AnalyzeScreen') },
  AnalyzeLoading: { who: 'user', load: () => import('../analyze/AnalyzeLoadingScreen') },
  PrecisionConfirm: {
    who: 'user',
    title: '精准确认',
    load: () => import('../analyze/PrecisionConfirmScreen'),
  },
  GooseDuckChicken: {
    who: 'user',
    title: '鹅鸭鸡识别',
    look: { ground: { light: '#fdfaf5', dark: '#0d1312' }, wash: { light: '#fdf5e8', dark: '#141d1a' } },
    load: () => import('../analyze/GooseDuckChickenScreen'),
  },
  Result: { who: 'user', title: '识别结果', load: () => import('../results/ResultScreen') },
  TextRecord: { who: 'user', title: '文字记录', load: () => import('../results/TextRecordScreen') },
  TextResult: { who: 'user', title: '文字记录分析', load: () => import('../results/TextResultScreen') },
  ManualRecord: {
    who: 'user',
    title: '手动记录',
    load: () => import('../food-library/ManualRecordScreen'),
  },
  MealSuggestions: {
    who: 'user',
    title: '餐食建议',
    // Reminders lead here as well: openReminder picks this route for a destination that is neither
    // Expiry nor DayRecord.
    load: () => import('../home/nextMeal/MealSuggestionsScreen'),
  },

  // The diary
  DayRecord: { who: 'user', title: '当天饮食记录', load: () => import('../records/DayRecordScreen') },
  RecordDetail: { who: 'user', title: '识别记录详情', load: () => import('../records/RecordDetailScreen') },
  AnalyzeHistory: { who: 'user', title: '识别记录', load: () => import('../records/AnalyzeHistoryScreen') },
  FoodLibrary: { who: 'user', title: '食物库', load: () => import('../food-library/FoodLibraryScreen') },
  FoodLibraryDetail: {
    who: 'user',
    title: '食物详情',
    load: () => import('../food-library/FoodLibraryDetailScreen'),
  },

  // Health
  HealthProfile: {
    who: 'user',
    title: '健康档案',
    load: () => import('../health/profile/HealthProfileScreen'),
  },
  HealthProfileView: {
    who: 'user',
    title: '健康档案详情',
    // A link with /health-profile opens this view, not the HealthProfile entry above.
    load: () => import('../health/profile/HealthProfileViewScreen'),
  },
  BodyMetricRecord: {
    who: 'user',
    // Weight is the fallback: a type that is neither water nor exercise gets its title.
    title: ({ type }) => (type === 'water' ? '记录喝水' : type === 'exercise' ? '记录运动' : '记录体重'),
    // True for water, for weight and for a missing type; exercise alone gives false.
    look: ({ type }) => ({ alwaysLight: type !== 'exercise' }),
    load: () => import('../health/BodyMetricRecordScreen'),
  },
  ExerciseLogEdit: {
    who: 'user',
    title: '编辑运动记录',
    load: () => import('../health/exercise/ExerciseLogEditScreen'),
  },
  SleepRecord: {
    who: 'user',
    title: '睡眠记录',
    look: { wash: { light: '#ece8f8', dark: '#1d1b29' } },
    load: () => import('../health/SleepRecordScreen'),
  },
  StatsMetabolic: {
    who: 'user',
    title: '当日代谢',
    look: { alwaysLight: true },
    load: () => import('../stats/metabolic/StatsMetabolicScreen'),
  },
  BodyTrends: { who: 'user', load: () => import('../stats/trends/BodyTrendsScreen') },
  TrendDetail: {
    who: 'user',
    // Here exercise is the last case, so an unknown kind would get its title.
    title: ({ kind }) => (kind === 'weight' ? '体重趋势' : kind === 'water' ? '喝水趋势' : '运动趋势'),
    // A kind outside the table, which the types rule out but a value at run time may still hold,
    // gets an empty look and not undefined.
    look: ({ kind }) => trendLooks[kind] ?? {},
    load: () => import('../stats/trends/TrendDetailScreen'),
  },

  // Recipes and food data
  Recipes: { who: 'user', title: '收藏食谱', load: () => import('../recipes/RecipesScreen') },
  RecipeDetail: { who: 'user', title: '食谱详情', load: () => import('../recipes/RecipeDetailScreen') },
  RecipeEdit: {
    who: 'user',
    // One screen serves both cases: with a recipeId it edits that recipe, without one, or with an
    // empty one, it starts a new recipe.
    title: ({ recipeId }) => (recipeId ? '编辑食谱' : '新建食谱'),
    look: { header: 'green' },
    load: () => import('../recipes/RecipeEditScreen'),
  },
  FoodContribution: {
    who: 'user',
    title: '贡献食物数据',
    load: () => import('../recipes/contributions/FoodContributionScreen'),
  },
  StandardFoodContribution: {
    who: 'user',
    title: '贡献标准食物',
    load: () => import('../recipes/contributions/StandardFoodContributionScreen'),
  },
  PackagedFoodEdit: {
    who: 'user',
    title: '包装食品',
    load: () => import('../recipes/packaged/PackagedFoodEditScreen'),
  },
  PackagedFoodTaskDetail: {
    who: 'user',
    title: '包装识别任务',
    load: () => import('../recipes/packaged/PackagedFoodTaskDetailScreen'),
  },
  PackagedFoodCorrection: {
    who: 'user',
    title: '包装食品纠错',
    load: () => import('../recipes/packaged/PackagedFoodCorrectionScreen'),
  },

  // Public foods and canteens
  PublicFood: { who: 'everyone', title: '公共食物库', load: () => import('../public-food/PublicFoodScreen') },
  PublicFoodDetail: {
    who: 'everyone',
    title: '食物详情',
    load: () => import('../public-food/PublicFoodDetailScreen'),
  },
  PublicFoodShare: {
    who: 'user',
    title: '分享食物',
    // Guests may browse the public foods and the canteens; sharing, collecting and the dining
    // preferences need a user.
    load: () => import('../public-food/share/PublicFoodShareScreen'),
  },
  LocationSearch: {
    who: 'user',
    title: '定位搜索',
    load: () => import('../public-food/share/LocationSearchScreen'),
  },
  CampusCanteen: {
    who: 'everyone',
    title: '校园食堂',
    load: () => import('../public-food/campus/CampusCanteenScreen'),
  },
  CampusFoodCollector: {
    who: 'user',
    title: '校园代理批量采集',
    load: () => import('../public-food/campus/CampusFoodCollectorScreen'),
  },
  CampusDiningSettings: {
    who: 'user',
    title: '校园就餐偏好',
    load: () => import('../public-food/campus/CampusDiningSettingsScreen'),
  },

  // People
  CommunityFeedDetail: {
    who: 'everyone',
    title: '动态详情',
    load: () => import('../community/post/CommunityFeedDetailScreen'),
  },
  CommunitySearch: {
    who: 'everyone',
    title: '圈子搜索',
    load: () => import('../community/CommunitySearchScreen'),
  },
  CirclePostEdit: {
    who: 'user',
    // As with recipes, the id decides between editing and a new post. Writing needs a user, though
    // the post page and the search are open to everyone.
    title: ({ postId }) => (postId ? '编辑动态' : '发布动态'),
    load: () => import('../community/composer/CirclePostEditScreen'),
  },
  PublicProfile: { who: 'everyone', load: () => import('../community/person/PublicProfileScreen') },
  ProfileSettings: {
    who: 'user',
    title: '个人主页',
    load: () => import('../community/person/ProfileSettingsScreen'),
  },
  FollowList: {
    who: 'user',
    // The default applies when type is left out, so the list then shows followers. Any other value
    // is titled as the people followed.
    title: ({ type = 'followers' }) => (type === 'followers' ? '被关注' : '关注'),
    load: () => import('../social/follows/FollowListScreen'),
  },
  Friends: { who: 'user', title: '好友管理', load: () => import('../social/friends/FriendsScreen') },
  Notifications: {
    who: 'user',
    title: '互动消息',
    load: () => import('../social/notifications/NotificationsScreen'),
  },
  Conversations: {
    who: 'user',
    title: '私信',
    load: () => import('../social/messages/ConversationsScreen'),
  },
  PrivateChat: {
    who: 'user',
    // An empty nickname falls back to the general title too, which ?? would not do. A link without
    // a name leaves the nickname out altogether.
    title: ({ nickname }) => nickname || '私信',
    load: () => import('../social/messages/PrivateChatScreen'),
  },
  InviteFriends: {
    who: 'everyone',
    title: '邀请好友',
    // Has to exist for guests: openLinks opens an invite before anyone has signed in, and once
    // more afterwards. The same holds for About, the other route in its guest list.
    load: () => import('../social/invites/InviteFriendsScreen'),
  },
  CheckinLeaderboard: {
    who: 'everyone',
    title: '排行榜',
    load: () => import('../social/leaderboards/CheckinLeaderboardScreen'),
  },

  // Pets, supplements, expiry
  PetChat: { who: 'user', title: '问问宠物', load: () => import('../pets/chat/PetChatScreen') },
  PetHome: { who: 'user', title: '我的宠物', load: () => import('../pets/PetHomeScreen') },
  Supplements: {
    who: 'user',
    title: '我的补剂柜',
    look: supplementLook,
    load: () => import('../supplements-expiry/supplements/SupplementsScreen'),
  },
  SupplementEdit: {
    who: 'user',
    // The title turns on itemId in the same way as for recipes; the look stays the same in both
    // cases.
    title: ({ itemId }) => (itemId ? '编辑补剂' : '添加补剂'),
    look: supplementLook,
    load: () => import('../supplements-expiry/supplements/SupplementEditScreen'),
  },
  SupplementCatalog: {
    who: 'user',
    title: '公共补剂库',
    look: supplementLook,
    load: () => import('../supplements-expiry/supplements/SupplementCatalogScreen'),
  },
  Expiry: {
    who: 'user',
    title: '食物保质期',
    // Reached by links and by reminders. A guest's link to it waits without a trip to Login,
    // because openLinks sends nobody there for a plain page.
    load: () => import('../supplements-expiry/expiry/ExpiryScreen'),
  },
  ExpiryEdit: {
    who: 'user',
    // No itemId means a new entry, so opening the form to add something needs no parameters beyond
    // an empty object.
    title: ({ itemId }) => (itemId ? '编辑保质期' : '新增保质期'),
    load: () => import('../supplements-expiry/expiry/ExpiryEditScreen'),
  },

  // The account and the app
  ReminderSettings: {
    who: 'user',
    title: '消息提醒',
    load: () => import('../profile/settings/ReminderSettingsScreen'),
  },
  RecordSettings: {
    who: 'user',
    title: '记录设置',
    load: () => import('../profile/settings/RecordSettingsScreen'),
  },
  AccountSecurity: {
    who: 'user',
    title: '账号安全',
    load: () => import('../profile/account/AccountSecurityScreen'),
  },
  PrivacySettings: {
    who: 'user',
    title: '隐私设置',
    load: () => import('../profile/settings/PrivacySettingsScreen'),
  },
  AboutFeedback: {
    who: 'user',
    title: '意见反馈',
    load: () => import('../profile/feedback/AboutFeedbackScreen'),
  },
  About: { who: 'everyone', title: '关于', load: () => import('../profile/AboutScreen') },
  UserGroup: { who: 'everyone', title: '用户群', load: () => import('../profile/UserGroupScreen') },
  Agreements: { who: 'everyone', title: '用户协议', load: () => import('../profile/AgreementsScreen') },
  PrivacyPolicy: { who: 'everyone', title: '隐私政策', load: () => import('../profile/PrivacyPolicyScreen') },
};

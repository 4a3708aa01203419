import { lazyScreen } from '../shared/navigation/lazyScreen';

/*
 * What nobody sees at first comes once the home stands. A new card is a folder of its own beside the
 * others, asks for its data itself under a key of `homeKeys.ts`, and is drawn inside a `CardPlace`.
 */
export const DeveloperShortcuts = lazyScreen(() => import('./DeveloperShortcuts'));
export const HomeMicrosSection = lazyScreen(() => import('./micronutrients/HomeMicrosSection'));
export const MealSheets = lazyScreen(() => import('./meals/MealSheets'));
export const MonthCalendar = lazyScreen(() => import('./dates/MonthCalendar'));
export const RecordActionSheet = lazyScreen(() => import('./recordSheet/RecordActionSheet'));
export const SleepCard = lazyScreen(() => import('./sleep/SleepCard'));
export const TargetEditor = lazyScreen(() => import('./targets/TargetEditor'));
export const TodaySupplementsCard = lazyScreen(() => import('./supplements/TodaySupplementsCard'));

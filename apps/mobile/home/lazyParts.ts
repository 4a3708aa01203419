import { lazyScreen } from '../shared/lazyScreen';

// What nobody sees at first. It comes once the home stands.
export const HomeMicrosSection = lazyScreen(() => import('./micronutrients/HomeMicrosSection'));
export const MealSheets = lazyScreen(() => import('./meals/MealSheets'));
export const MonthCalendar = lazyScreen(() => import('./dates/MonthCalendar'));
export const RecordActionSheet = lazyScreen(() => import('./recordSheet/RecordActionSheet'));
export const TargetEditor = lazyScreen(() => import('./targets/TargetEditor'));

import type { FollowStats, FriendBlockStatus, PublicProfile } from '@velmora/client';
import { toWhole } from '@velmora/domain';
import type { IconName } from '../../shared/views/Icon';
import type { FeedEntry } from '../feedEntry';

/** Somebody as the top of their page shows them. */
export type PageProfile = PublicProfile & FollowStats;

export type PersonTab = 'feed' | 'collections';

export interface PersonPage {
  profile: PageProfile;
  block?: FriendBlockStatus;
  /** The account was closed. */
  gone?: boolean;
  /** On one's own page: what nobody else sees. */
  hidden?: PersonTab[];
}

const nobody = (id: string, nickname: string): PageProfile => ({ id, nickname });

/** Of somebody whom one of the two has blocked, nothing is asked for. */
export const blockedPage = (id: string, block: FriendBlockStatus): PersonPage => ({
  profile: nobody(id, block.is_blocked_by_me ? '已拉黑用户' : '用户'),
  block,
});

export const gonePage = (id: string): PersonPage => ({ profile: nobody(id, '用户已注销'), gone: true });

export const personName = ({ nickname }: PageProfile) => nickname?.trim() || 'Velmora 用户';

export const shortId = (id: string) => (id.length > 10 ? `${id.slice(0, 8)}...${id.slice(-4)}` : id || '-');

/** Whatever else changed meanwhile, the viewer follows this person or not. */
export function withFollow(page: PersonPage, following: boolean): PersonPage {
  const { is_following = false, followers_count = 0 } = page.profile;
  if (is_following === following) return page;
  const count = Math.max(0, followers_count + (following ? 1 : -1));
  return { ...page, profile: { ...page.profile, is_following: following, followers_count: count } };
}

export function profileShareText(profile: PageProfile) {
  const title = `${personName(profile)} 的 Velmora 主页`;
  const link = `velmora://profile?pf=${encodeURIComponent(profile.id)}`;
  return { title, message: [title, profile.motto?.trim(), link].filter(Boolean).join('\n') };
}

export interface NutritionFigure {
  icon: IconName;
  text: string;
  /** The icon in words. */
  spoken: string;
  color: string;
}

type Amounts = Pick<
  FeedEntry['record'],
  'total_calories' | 'calories_burned' | 'total_protein' | 'total_carbs' | 'total_fat'
>;

/** What is known of a meal, a post or a recipe, or what an exercise burned. */
export function nutritionFigures(record: Amounts, isExercise = false): NutritionFigure[] {
  const energy = toWhole(isExercise ? record.calories_burned : record.total_calories);
  const inGrams = [
    ['fish', '蛋白质', toWhole(record.total_protein), '#5c9ed4'],
    ['grains', '碳水', toWhole(record.total_carbs), '#b88930'],
    ['drop', '脂肪', toWhole(record.total_fat), '#e17e41'],
  ] as const;
  const text = isExercise ? `消耗 ${energy}` : `${energy}`;
  return [
    { icon: 'flame' as const, amount: energy, text, spoken: `${text} 千卡`, color: '#00a873' },
    ...inGrams.map(([icon, name, amount, color]) => ({
      ...{ icon, amount, text: `${amount}g`, spoken: `${name} ${amount} 克`, color },
    })),
  ].filter(({ amount }) => amount > 0);
}

/** The food that stands for a meal; other entries show their pictures instead. */
export function compactFood({ target_type, record }: FeedEntry) {
  const [first] = record.items ?? [];
  if (target_type !== 'food_record' || !(first || record.recipe_id)) return undefined;
  return {
    name: first?.name || record.description || '食物记录',
    picture: (first?.image_path || record.image_path)?.trim(),
    calories: toWhole(first?.nutrients?.calories) || toWhole(record.total_calories),
    badge: record.recipe_id ? '收藏' : '常用食物',
  };
}

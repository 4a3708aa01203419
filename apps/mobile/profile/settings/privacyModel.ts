/*
 * Describes the privacy switches and reads their values from a profile. A missing or null value
 * counts as public, while a stored false stays false. After a save the answer's value wins: false
 * in the answer beats a wanted true, and the wanted value only fills a gap.
 */
import type { UserProfile } from '@velmora/client';
import type { IconName } from '../../shared/views/Icon';

export type PrivacyKey = 'searchable' | 'public_records' | 'public_favorite_recipes';

/**
 * Shown to the person as written, so each hint has to match what its key does.
 */
export const privacyRows: { key: PrivacyKey; title: string; hint: string; icon: IconName }[] = [
  {
    key: 'searchable',
    title: '允许在圈子中被搜索',
    hint: '开启后，其他用户可以通过用户名或手机号搜索到你。',
    icon: 'magnifier',
  },
  {
    key: 'public_records',
    title: '公开我的饮食记录',
    hint: '开启后，其他用户在圈子里可以看到你的动态和饮食记录。',
    icon: 'users-three',
  },
  {
    key: 'public_favorite_recipes',
    title: '公开我的食物收藏',
    hint: '关闭后，其他用户进入你的个人主页时将无法查看拍照分析后收藏的食物。',
    icon: 'heart',
  },
];

/** Public unless somebody said no. */
export const isPublic = (profile: UserProfile, key: PrivacyKey) => profile[key] ?? true;

/** The backend has the last word, if it says any. */
export const savedChoice = (answer: UserProfile, key: PrivacyKey, wanted: boolean): UserProfile => ({
  ...answer,
  [key]: answer[key] ?? wanted,
});

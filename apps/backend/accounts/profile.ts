/*
 * Shows people their own account and lets them change it. A change goes through the readers, is
 * laid over the stored account and written back, and is answered with the same profile that
 * ownProfile gives for reading. The recorded days and the state of onboarding are worked out on
 * each call from other collections.
 */
import type { UserProfileChanges } from '@velmora/client';
import { healthProfile } from '../body/healthProfile';
import { foodRecords } from '../records/foodRecords';
import { picture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { flag, optional, readFields, text, type Unchecked } from '../server/readers';
import { accounts } from './accounts';

/** What people see of their own account. */
export function ownProfile(context: PersonalContext) {
  const { user } = context;
  // Picked one by one, so the password hash stays behind: the answer tells only whether there is
  // one.
  return {
    id: user.id,
    nickname: user.nickname,
    avatar: user.avatar,
    cover_image: user.cover_image,
    motto: user.motto,
    searchable: user.searchable,
    public_records: user.public_records,
    public_favorite_recipes: user.public_favorite_recipes,
    telephone: user.telephone,
    has_password: user.password_hash !== undefined,
    password_set_at: user.password_set_at,
    record_days: recordDays(context),
    onboarding_completed: healthProfile(context).onboarding_completed,
  };
}

export function recordDays(context: PersonalContext) {
  return context.own(foodRecords).days().length;
}

export const nickname = (value: unknown) => text(value, '请输入昵称', 50);

const readers = {
  nickname,
  // Where optional gives nothing, '' is stored, as the account's type wants a string here.
  motto: (value: unknown) => optional(value, (motto) => text(motto, '座右铭最多 30 字', 30)) ?? '',
  avatar: (value: unknown) => optional(value, picture) ?? '',
  cover_image: (value: unknown) => optional(value, picture) ?? '',
  searchable: flag,
  public_records: flag,
  public_favorite_recipes: flag,
};

export function changeProfile(context: PersonalContext, changes: Unchecked<UserProfileChanges>) {
  const user = context.own(accounts).put({ ...context.user, ...readFields(changes, readers) });
  // The old context still holds the account from before the change.
  return ownProfile(context.as(user));
}

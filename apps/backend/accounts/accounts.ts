import type { PersonalContext } from '../server/context';
import { forgetAnswersAbout } from '../server/keptAnswers';
import { collection, type Stored } from '../server/store';

export interface AccountFields {
  nickname: string;
  avatar: string;
  cover_image: string;
  motto: string;
  searchable: boolean;
  public_records: boolean;
  public_favorite_recipes: boolean;
  telephone?: string;
  /** Who this is for the other app whose sign-in was used. */
  wechat_identity?: string;
  password_hash?: string;
  password_set_at?: string;
  invite_code: string;
  created_at: string;
}

export type Account = Stored<AccountFields>;

export const accounts = collection<AccountFields>('accounts', { missing: '用户不存在' });

/**
 * Removes everything that the person has, and what others' documents say about them. What others go
 * on using stays, but names nobody.
 */
export function closeAccount(context: PersonalContext) {
  const { store, media, families } = context.services;
  for (const family of families) family.bequeath?.(context.user, context);
  for (const family of families) family.forget?.(context.user, context);
  forgetAnswersAbout(context.user, context);
  store.removeEverythingOf(context.user.id);
  for (const address of store.addressesBelow(media.folderOf(context.user.id))) {
    store.replace(address, media.release(address));
  }
  // Before the commit: a kill in between leaves an account to delete again, not pictures of nobody.
  media.removeEverythingOf(context.user.id);
}

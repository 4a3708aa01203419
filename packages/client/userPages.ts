/*
 * Reads the public page of a person, with recipes and follow lists, and changes whether they are
 * followed. The reads put the user id in the path and return the answer as the core gives it.
 * Lists, counts and flags may be missing there, so fallbacks are up to the caller.
 */
import type { Person } from '@velmora/domain/records/person';
import type { Recipe } from '@velmora/domain/records/recipe';
import type { UserProfile } from './account';
import type { ApiCore } from './core';
import { pageOf, type PageQuery } from './values';

/**
 * The last four fields are borrowed from the account's UserProfile, so changing their types there
 * changes this profile too.
 */
export type PublicProfile = Person &
  Pick<UserProfile, 'cover_image' | 'motto' | 'record_days' | 'public_favorite_recipes'>;

export interface FollowStats {
  followers_count?: number;
  following_count?: number;
  /** The signed-in person follows this one. */
  is_following?: boolean;
}

/**
 * Nothing of a Person is certain here; an entry may even come without either id.
 */
export interface FollowUser extends Partial<Person> {
  /** Counts when `id` is missing. */
  user_id?: string;
  /** The signed-in person follows this one; missing when the service didn't say. */
  is_following?: boolean;
}

/**
 * The page doesn't say where it began, so the caller keeps count of the next offset.
 */
export interface FollowPage {
  list?: FollowUser[];
  has_more?: boolean;
}

export interface UserPageRoutes {
  'GET /api/user/{userId}/public-profile': { answer: PublicProfile };
  'GET /api/user/{userId}/favorite-recipes': { answer: { recipes?: Recipe[] } };
  'GET /api/user/{userId}/follow-stats': { answer: FollowStats };
  'GET /api/user/{userId}/followers': { query: PageQuery; answer: FollowPage };
  'GET /api/user/{userId}/following': { query: PageQuery; answer: FollowPage };
  'POST /api/user/{userId}/follow': { answer: unknown };
  'DELETE /api/user/{userId}/follow': { answer: unknown };
}

export const userPageOperations = (core: ApiCore) => ({
  getPublicProfile: (userId: string) =>
    core.send('GET /api/user/{userId}/public-profile', { params: { userId } }),

  // Gives the object around the recipes, not the list itself.
  getUserFavoriteRecipes: (userId: string) =>
    core.send('GET /api/user/{userId}/favorite-recipes', { params: { userId } }),

  getFollowStats: (userId: string) =>
    core.send('GET /api/user/{userId}/follow-stats', { params: { userId } }),

  // pageOf rounds down and keeps within bounds: an offset of -5 becomes 0, a limit of 250 becomes
  // 100 and one of 0 becomes 1.
  getFollowers: (userId: string, offset = 0, limit = 20) =>
    core.send('GET /api/user/{userId}/followers', { params: { userId }, query: pageOf(offset, limit) }),

  getFollowing: (userId: string, offset = 0, limit = 20) =>
    core.send('GET /api/user/{userId}/following', { params: { userId }, query: pageOf(offset, limit) }),

  /** Changes whether the signed-in person follows somebody, given whether they do now. */
  async followUser(userId: string, isFollowing: boolean) {
    // The direction rests on the caller's value alone: true sends DELETE, false sends POST.
    // Nothing is returned, so the caller has to update its own flag and counts.
    const route = isFollowing ? 'DELETE /api/user/{userId}/follow' : 'POST /api/user/{userId}/follow';
    await core.send(route, { params: { userId } });
  },
});

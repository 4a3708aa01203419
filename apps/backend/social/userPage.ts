/*
 * Answers what one person may see of another: profile, favourite recipes, followers and whom they
 * follow. The person is looked up through a `Viewer` before anything of theirs is read. Counts and
 * pages of follows come from the same two filtered lists, so they agree with each other.
 */
import type { FollowPage, PublicProfile } from '@velmora/client';
import { recordDays } from '../accounts/profile';
import { recipes } from '../records/recipes';
import type { PersonalContext } from '../server/context';
import { pageOf } from '../server/page';
import { follows } from './follows';
import { Viewer } from './viewer';

export function publicProfile(context: PersonalContext, userId: string): PublicProfile {
  const account = new Viewer(context).needPerson(userId);
  // Picks the fields by name, so that nothing else in the account gets into the answer.
  const { id, nickname, avatar, cover_image, motto, public_favorite_recipes } = account;
  // Counts in the context of the person shown, not of the one who looks.
  const record_days = recordDays(context.as(account));
  return { id, nickname, avatar, cover_image, motto, public_favorite_recipes, record_days };
}

export function publicFavourites(context: PersonalContext, userId: string) {
  const viewer = new Viewer(context);
  // Favourites that are kept private give an empty list rather than a refusal.
  if (!viewer.seesFavouritesOf(viewer.needPerson(userId).id)) return { recipes: [] };
  return {
    recipes: context
      .all(recipes)
      .list({ where: { user_id: userId, is_favorite: true } })
      .reverse(),
  };
}

/** Somebody's own recipe, or one that its owner shows to everybody. */
export function visibleRecipe(context: PersonalContext, id: string) {
  // This first look-up ignores the owner, whose id is needed to ask whether they show their
  // favourites.
  const recipe = context.all(recipes).need(id);
  const isShown = recipe.is_favorite && new Viewer(context).seesFavouritesOf(recipe.user_id);
  // A recipe that isn't shown is looked up again among this person's own. Its owner gets it, while
  // for anybody else the look-up fails as if they had asked for a recipe they don't have.
  return isShown ? recipe : context.own(recipes).need(id);
}

/**
 * Counts people after the filter, so followers whom the viewer doesn't meet are missing from the
 * number as well as from the list.
 */
export function followStats(context: PersonalContext, userId: string) {
  const viewer = new Viewer(context);
  viewer.needPerson(userId);
  return {
    followers_count: followersOf(context, viewer, userId).length,
    following_count: followedBy(context, viewer, userId).length,
    is_following: isFollowing(context, userId),
  };
}

type FollowList = 'followers' | 'following';

export function followPage(
  context: PersonalContext,
  list: FollowList,
  userId: string,
  query: { offset?: unknown; limit?: unknown },
): FollowPage {
  const viewer = new Viewer(context);
  viewer.needPerson(userId);
  // Both functions take the same arguments and return ids, so one call serves either list.
  const ids = (list === 'followers' ? followersOf : followedBy)(context, viewer, userId);
  const { list: page, has_more } = pageOf(ids, query);
  return {
    list: page.map((id) => ({
      ...viewer.person(id),
      // The service tells this of followers only; for the others the app asks one by one.
      ...(list === 'followers' && { is_following: isFollowing(context, id) }),
    })),
    has_more,
  };
}

/**
 * Asks whether the person of the context follows the given one, whoever's page is open.
 */
const isFollowing = (context: PersonalContext, followed_id: string) =>
  context.own(follows).find({ followed_id }) !== undefined;

/** The latest first. */
const followersOf = (context: PersonalContext, viewer: Viewer, followed_id: string) =>
  context
    .all(follows)
    .list({ where: { followed_id } })
    .reverse()
    .map((follow) => follow.user_id)
    .filter((id) => viewer.meets(id));

/**
 * The mirror of `followersOf`: it searches by who follows and returns those followed.
 */
const followedBy = (context: PersonalContext, viewer: Viewer, user_id: string) =>
  context
    .all(follows)
    .list({ where: { user_id } })
    .reverse()
    .map((follow) => follow.followed_id)
    .filter((id) => viewer.meets(id));

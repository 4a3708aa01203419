/*
 * Maps each action on the shared food library to one request through ApiCore. The route table ties
 * a verb and path to its query, body and answer, and core.send takes that key together with the
 * values for the placeholders in braces. Several operations check ids and texts first and throw a
 * message in Chinese, so that a request bound to fail isn't sent. Form input and filters pass
 * through the builders of publicFoodPayload on their way out. The operations keep no state of
 * their own.
 */
import type {
  CampusFoodCorrection,
  CampusFoodDetail,
  CampusFoodRevision,
  PublicFoodComment,
  PublicFoodItem,
  PublicFoodList,
} from '@velmora/domain/records/publicFood';
import type { ApiCore } from './core';
import {
  buildPublicFoodQuery,
  publicFoodPayload,
  type PublicFoodInput,
  type PublicFoodPayload,
  type PublicFoodQuery,
  type PublicFoodQueryFields,
} from './publicFoodPayload';
import { filledTexts, optionalText, requiredText } from './values';

/**
 * The key is the contract: its verb and path name the request, and a placeholder such as {foodId}
 * must have the same name in params. An answer typed unknown carries nothing that callers may rely
 * on, and an optional list or total has to be handled when it is absent.
 */
export interface PublicFoodRoutes {
  'GET /api/public-food-library': { query: PublicFoodQueryFields; answer: PublicFoodList };
  'GET /api/public-food-library/mine': { answer: PublicFoodList };
  'GET /api/public-food-library/collections': { answer: PublicFoodList };
  'GET /api/public-food-library/{foodId}': { answer: PublicFoodItem };
  'POST /api/public-food-library': { body: PublicFoodPayload; answer: { id: string } };
  'PUT /api/public-food-library/{foodId}': { body: PublicFoodPayload; answer: unknown };
  'DELETE /api/public-food-library/{foodId}': { answer: unknown };
  'POST /api/public-food-library/{foodId}/like': { answer: unknown };
  'DELETE /api/public-food-library/{foodId}/like': { answer: unknown };
  'POST /api/public-food-library/{foodId}/collect': { answer: unknown };
  'DELETE /api/public-food-library/{foodId}/collect': { answer: unknown };
  'GET /api/public-food-library/{foodId}/comments': { answer: { list?: PublicFoodComment[] } };
  'POST /api/public-food-library/{foodId}/comments': {
    body: { content: string; rating?: number; parent_comment_id?: string; reply_to_user_id?: string };
    answer: { comment: PublicFoodComment };
  };
  'DELETE /api/public-food-library/{foodId}/comments/{commentId}': { answer: unknown };
  'POST /api/public-food-library/feedback': {
    body: { library_item_id: string; content: string };
    answer: unknown;
  };
  'GET /api/public-food-library/{foodId}/campus-detail': { answer: CampusFoodDetail };
  'GET /api/public-food-library/{foodId}/revisions': {
    query: { page: number; limit: number };
    answer: { items?: CampusFoodRevision[]; total?: number };
  };
  'POST /api/public-food-library/{foodId}/corrections': { body: CampusFoodCorrection; answer: unknown };
  /** `accepted`: the dish had room for more pictures. */
  'POST /api/public-food-library/{foodId}/contribute-images': {
    body: { image_paths: string[] };
    answer: { accepted?: boolean };
  };
}

/**
 * Shown to the user as the error message when requiredText finds the id blank.
 */
const ID_MISSING = '缺少食物 ID';
const DISH_ID_MISSING = '缺少校园菜品 ID';
const COMMENT_ID_MISSING = '缺少评论 ID';

/**
 * The operations that check their input are async, so a failed check rejects the promise, just
 * like a failed request. In a plain arrow function the same throw would escape before the caller
 * had a promise to catch it on.
 */
export const publicFoodOperations = (core: ApiCore) => ({
  listPublicFoods: (query?: PublicFoodQuery) =>
    core.send('GET /api/public-food-library', { query: buildPublicFoodQuery(query) }),

  listMyPublicFoods: () => core.send('GET /api/public-food-library/mine'),

  listCollectedPublicFoods: () => core.send('GET /api/public-food-library/collections'),

  getPublicFood: (foodId: string) =>
    core.send('GET /api/public-food-library/{foodId}', { params: { foodId } }),

  async createPublicFood(input: PublicFoodInput) {
    // Just the check matters here; the result is unused because publicFoodPayload trims the name
    // itself. A name of ' ' is refused before the request.
    requiredText(input.foodName, '请输入食物名称');
    return core.send('POST /api/public-food-library', { body: publicFoodPayload(input) });
  },

  async updatePublicFood(foodId: string, changes: PublicFoodInput) {
    const params = { foodId: requiredText(foodId, ID_MISSING) };
    // The name isn't required as it is on creation, since a field left out of the changes keeps
    // its stored value.
    return core.send('PUT /api/public-food-library/{foodId}', { params, body: publicFoodPayload(changes) });
  },

  async deletePublicFood(foodId: string) {
    const params = { foodId: requiredText(foodId, ID_MISSING) };
    await core.send('DELETE /api/public-food-library/{foodId}', { params });
  },

  /** Turns the like round: `liked` is how it stands now. */
  async publicFoodLike(foodId: string, liked: boolean) {
    // The verb follows from the present state: liked true sends DELETE, false sends POST. A caller
    // that passes the wanted state instead would get the opposite. Both resulting keys exist in
    // PublicFoodRoutes, which lets the compiler check the built string.
    await core.send(`${liked ? 'DELETE' : 'POST'} /api/public-food-library/{foodId}/like`, {
      params: { foodId },
    });
  },

  /** Turns the collecting round: `collected` is how it stands now. */
  async publicFoodCollect(foodId: string, collected: boolean) {
    // Works as for likes: an item already collected is removed with DELETE, another is added with
    // POST.
    await core.send(`${collected ? 'DELETE' : 'POST'} /api/public-food-library/{foodId}/collect`, {
      params: { foodId },
    });
  },

  listPublicFoodComments: (foodId: string) =>
    core.send('GET /api/public-food-library/{foodId}/comments', { params: { foodId } }),

  async addPublicFoodComment(
    foodId: string,
    content: string,
    rating?: number,
    reply: { parentCommentId?: string; replyToUserId?: string } = {},
  ) {
    // The content is trimmed and must not be blank. A blank reply id is left out of the body, so
    // the comment isn't tied to an empty parent. For a plain comment the default {} leaves both
    // reply fields undefined.
    return core.send('POST /api/public-food-library/{foodId}/comments', {
      params: { foodId },
      body: {
        content: requiredText(content, '请输入评论内容'),
        rating,
        parent_comment_id: optionalText(reply.parentCommentId),
        reply_to_user_id: optionalText(reply.replyToUserId),
      },
    });
  },

  async deletePublicFoodComment(foodId: string, commentId: string) {
    return core.send('DELETE /api/public-food-library/{foodId}/comments/{commentId}', {
      params: {
        foodId: requiredText(foodId, COMMENT_ID_MISSING),
        commentId: requiredText(commentId, COMMENT_ID_MISSING),
      },
    });
  },

  async submitPublicFoodFeedback(foodId: string, content: string) {
    // The food id travels in the body as library_item_id, unlike in the other operations, where it
    // is part of the path.
    return core.send('POST /api/public-food-library/feedback', {
      body: { library_item_id: foodId, content: requiredText(content, '请输入反馈内容') },
    });
  },

  getCampusFoodDetail: (foodId: string) =>
    core.send('GET /api/public-food-library/{foodId}/campus-detail', { params: { foodId } }),

  // Without arguments this asks for page 1 with 20 revisions; other values go out as given.
  async getCampusFoodRevisions(foodId: string, page = 1, limit = 20) {
    const params = { foodId: requiredText(foodId, DISH_ID_MISSING) };
    return core.send('GET /api/public-food-library/{foodId}/revisions', { params, query: { page, limit } });
  },

  async correctCampusFood(foodId: string, correction: CampusFoodCorrection) {
    const params = { foodId: requiredText(foodId, DISH_ID_MISSING) };
    // The correction has to name the version it builds on. Zero counts as missing, so versions are
    // expected to start at 1, and the message asks the user to reload.
    if (!correction.base_version) throw new Error('缺少校园菜品版本，请刷新后重试');
    return core.send('POST /api/public-food-library/{foodId}/corrections', {
      params,
      body: correction,
      timeoutMs: 15_000,
    });
  },

  async contributeCampusFoodImages(foodId: string, imagePaths: string[]) {
    const params = { foodId: requiredText(foodId, DISH_ID_MISSING) };
    // Blanks go before the cut to five, so they don't use up places: of '1', ' ', '2', '3', '4',
    // '5', '6' the first five filled paths are sent. Paths beyond the fifth are dropped without an
    // error, so a caller that wants to tell the user must count them itself.
    const image_paths = filledTexts(imagePaths).slice(0, 5);
    // Checked after the filtering, so a list of blanks is refused like an empty one.
    if (!image_paths.length) throw new Error('请至少选择一张图片');
    return core.send('POST /api/public-food-library/{foodId}/contribute-images', {
      params,
      body: { image_paths },
      timeoutMs: 15_000,
    });
  },
});

/*
 * Creates, changes and deletes circle posts. Creating and changing share `circlePostPayload`,
 * which trims the texts, refuses an empty post and turns the input into the backend's field names.
 */
import type { CirclePostNutrition } from '@velmora/domain/records/communityFeed';
import type { ApiCore } from './core';
import { filledTexts, requiredText } from './values';

export interface CirclePostInput {
  title: string;
  body: string;
  imageUrls?: string[];
  nutrition?: CirclePostNutrition;
}

interface CirclePostPayload {
  title: string;
  body: string;
  image_urls: string[];
  nutrition: CirclePostNutrition;
}

export interface CirclePostRoutes {
  'POST /api/community/posts': { body: CirclePostPayload; answer: unknown };
  'PUT /api/community/posts/{postId}': { body: CirclePostPayload; answer: unknown };
  'DELETE /api/community/posts/{postId}': { answer: unknown };
}

export const circlePostOperations = (core: ApiCore) => ({
  async createCirclePost(post: CirclePostInput) {
    const body = circlePostPayload(post);
    return core.send('POST /api/community/posts', { body, timeoutMs: 15_000 });
  },

  async updateCirclePost(postId: string, post: CirclePostInput) {
    // The id is checked before the content, so a blank id with an empty post reports the id.
    const params = postParams(postId);
    const body = circlePostPayload(post);
    return core.send('PUT /api/community/posts/{postId}', { params, body, timeoutMs: 15_000 });
  },

  async deleteCirclePost(postId: string) {
    return core.send('DELETE /api/community/posts/{postId}', { params: postParams(postId) });
  },
});

const postParams = (postId: string) => ({ postId: requiredText(postId, '缺少动态 ID') });

/**
 * Builds every field each time, also for a change: pictures left out are sent as an empty list,
 * nutrition left out as {}.
 */
function circlePostPayload({ title, body, imageUrls, nutrition = {} }: CirclePostInput): CirclePostPayload {
  const image_urls = filledTexts(imageUrls);
  // One of title, text or picture is enough; nutrition alone isn't. A blank title and text with
  // '/a.jpg' pass, but with [' '] they fail, since blank picture addresses are filtered out first.
  if (!title.trim() && !body.trim() && !image_urls.length) throw new Error('请输入动态内容');
  return { title: title.trim(), body: body.trim(), image_urls, nutrition };
}

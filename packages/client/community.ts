/*
 * Reads the community feeds, searches the community, and likes, comments on or reports single
 * entries. Everything aimed at one entry goes through `targetParams`, which fills the two path
 * places that name it. Both feeds share the query built by `buildCommunityFeedQuery` and differ in
 * their path and in who may ask. The operations keep no state of their own; they check or trim
 * input where needed and send it through `core`.
 */
import type {
  CommunityComment,
  CommunityFeedItem,
  CommunitySearchContentHit,
  CommunitySearchUserHit,
  FeedTargetType,
} from '@velmora/domain/records/communityFeed';
import {
  buildCommunityFeedQuery,
  type CommunityFeedQuery,
  type CommunityFeedQueryFields,
} from './communityFeedQuery';
import type { ApiCore } from './core';
import { pageOf, type PageQuery, requiredText } from './values';

export interface CommunityFeedPage {
  list?: CommunityFeedItem[];
  has_more?: boolean;
}

/**
 * Maps each search tab to the kind of hit it lists. The tab names and the type of a page's `list`
 * both derive from it, so a new tab is added here.
 */
interface SearchHits {
  content: CommunitySearchContentHit;
  users: CommunitySearchUserHit;
}

export type CommunitySearchTab = keyof SearchHits;

export interface CommunitySearch<Tab extends CommunitySearchTab = CommunitySearchTab> extends PageQuery {
  keyword: string;
  tab?: Tab;
}

export interface CommunitySearchPage<Tab extends CommunitySearchTab = CommunitySearchTab> {
  list?: SearchHits[Tab][];
  has_more?: boolean;
  /** Of all pages. */
  content_count?: number;
  user_count?: number;
}

/** Names one entry of the community; a food record when no type is given. */
interface FeedTarget {
  targetId: string;
  targetType?: FeedTargetType;
}

/**
 * The target's fields sit beside the comment's own, so callers pass one flat object;
 * `communityAddComment` separates them again.
 */
export interface CommentInput extends FeedTarget {
  content: string;
  parentCommentId?: string;
  replyToUserId?: string;
}

export type ReportReason = 'spam' | 'inappropriate' | 'false_information' | 'harassment' | 'other';

export interface CommunityReport extends FeedTarget {
  reason: ReportReason;
  extraContent?: string;
}

export interface CommunityRoutes {
  'GET /api/community/feed': { query: CommunityFeedQueryFields; answer: CommunityFeedPage };
  'GET /api/community/public-feed': { query: CommunityFeedQueryFields; answer: CommunityFeedPage };
  'GET /api/community/search': { query: CommunitySearch; answer: CommunitySearchPage };
  'GET /api/community/feed-targets/{targetType}/{targetId}/context': {
    answer: { item?: CommunityFeedItem };
  };
  'POST /api/community/feed-targets/{targetType}/{targetId}/like': { answer: unknown };
  'DELETE /api/community/feed-targets/{targetType}/{targetId}/like': { answer: unknown };
  'POST /api/community/feed-targets/{targetType}/{targetId}/comments': {
    body: { content: string; parent_comment_id?: string; reply_to_user_id?: string };
    answer: { comment?: CommunityComment };
  };
  'DELETE /api/community/feed-targets/{targetType}/{targetId}/comments/{commentId}': { answer: unknown };
  'POST /api/community/feed-targets/{targetType}/{targetId}/report': {
    body: { reason: ReportReason; extra_content: string };
    answer: unknown;
  };
}

export const communityOperations = (core: ApiCore) => ({
  communityGetFeed: (query?: CommunityFeedQuery) =>
    core.send('GET /api/community/feed', { query: buildCommunityFeedQuery(query) }),

  /** For guests. */
  communityGetPublicFeed: (query?: CommunityFeedQuery) =>
    core.send('GET /api/community/public-feed', {
      access: 'optional',
      query: buildCommunityFeedQuery(query),
    }),

  // The tab chosen by the caller decides the type of the hits; without one, the result is typed as
  // content hits.
  async communitySearch<Tab extends CommunitySearchTab = 'content'>(search: CommunitySearch<Tab>) {
    const keyword = search.keyword.trim();
    const nothing: CommunitySearchPage<Tab> = { list: [], has_more: false, content_count: 0, user_count: 0 };
    // A blank keyword is answered here without a request, in the same shape as a real page, so
    // callers need no special case.
    if (!keyword) return nothing;
    // `pageOf` keeps the page within bounds: offset -1 and limit 500 are sent as 0 and 100.
    const query = { keyword, tab: search.tab, ...pageOf(search.offset, search.limit) };
    // The route is typed for either tab, so the cast narrows the page to the one asked for.
    // Nothing checks this at run time.
    return (await core.send('GET /api/community/search', { query })) as CommunitySearchPage<Tab>;
  },

  communityGetContext: (targetId: string, targetType?: FeedTargetType) =>
    core.send('GET /api/community/feed-targets/{targetType}/{targetId}/context', {
      params: targetParams({ targetId, targetType }),
    }),

  async communityLike(targetId: string, targetType?: FeedTargetType) {
    const params = targetParams({ targetId, targetType });
    // Awaited without a return: the caller learns that the like went through, or gets the error,
    // but not the backend's answer.
    await core.send('POST /api/community/feed-targets/{targetType}/{targetId}/like', { params });
  },

  async communityUnlike(targetId: string, targetType?: FeedTargetType) {
    const params = targetParams({ targetId, targetType });
    await core.send('DELETE /api/community/feed-targets/{targetType}/{targetId}/like', { params });
  },

  // The rest pattern gathers what remains, the target's id and type, for `targetParams`. The
  // content is trimmed, and a blank one rejects before anything is sent.
  async communityAddComment({ content, parentCommentId, replyToUserId, ...target }: CommentInput) {
    return core.send('POST /api/community/feed-targets/{targetType}/{targetId}/comments', {
      params: targetParams(target),
      body: {
        content: requiredText(content, '请输入评论内容'),
        parent_comment_id: parentCommentId,
        reply_to_user_id: replyToUserId,
      },
    });
  },

  // Needs the entry as well as the comment, because the path names both. The comment id is
  // trimmed, so ' c1 ' ends the path as c1; a blank one rejects.
  async communityDeleteComment({ commentId, ...target }: FeedTarget & { commentId: string }) {
    return core.send('DELETE /api/community/feed-targets/{targetType}/{targetId}/comments/{commentId}', {
      params: { ...targetParams(target), commentId: requiredText(commentId, '评论 ID 不能为空') },
    });
  },

  // The extra text is sent as an empty string when left out, since the body's type requires the
  // field.
  communityReport: ({ reason, extraContent = '', ...target }: CommunityReport) =>
    core.send('POST /api/community/feed-targets/{targetType}/{targetId}/report', {
      params: targetParams(target),
      body: { reason, extra_content: extraContent.trim() },
    }),
});

/**
 * `||` lets an empty type fall back to a food record too, not only one left out. The id is passed
 * on unchanged; its escaping comes later, so that a/b reaches the address as a%2Fb.
 */
const targetParams = ({ targetId, targetType }: FeedTarget) => ({
  targetId,
  targetType: targetType || 'food_record',
});

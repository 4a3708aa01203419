/*
 * Checks the feed query as the text that ends up in the address, so the defaults and the leaving
 * out of empty fields are tested together.
 */
import { buildCommunityFeedQuery, type CommunityFeedQuery } from './communityFeedQuery';
import { queryText } from './urls';

// A comments limit of 0 and a false `includeComments` must survive, as only null or undefined
// takes the default. An empty author list joins to an empty text, which is then left out of the
// address.
test.each<[CommunityFeedQuery | undefined, string]>([
  [undefined, '?offset=0&limit=20&include_comments=true&comments_limit=5'],
  [
    { offset: 20, includeComments: false, commentsLimit: 0, date: '2025-12-31' },
    '?offset=20&limit=20&include_comments=false&comments_limit=0&date=2025-12-31',
  ],
  [
    { limit: 10, params: { sort_by: 'hot', author_scope: 'priority', priority_author_ids: ['u1', 'u2'] } },
    '?offset=0&limit=10&include_comments=true&comments_limit=5&sort_by=hot&author_scope=priority&priority_author_ids=u1%2Cu2',
  ],
  [
    { params: { author_id: '', priority_author_ids: [] } },
    '?offset=0&limit=20&include_comments=true&comments_limit=5',
  ],
])('the feed for %j', (query, expected) => {
  expect(queryText(buildCommunityFeedQuery(query))).toBe(expected);
});

/*
 * Seeds the social side of the demo data. Scripted posts and the talk below them come first, then
 * random likes and remarks on recent entries, then follows. The demo account's notifications are
 * marked as read last, so that this also covers what the earlier steps caused. Posts, likes and
 * comments are made through contexts set to an earlier moment, and what would lie after the
 * present is left out.
 */
import type { CommunityFeedRecord } from '@velmora/client';
import { addDays } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import type { Random } from '../server/random';
import { publishPost } from '../social/circlePosts';
import { addComment } from '../social/comments';
import { visibleEntries } from '../social/feed';
import { type FeedEntry, findEntry, titleOfEntry } from '../social/feedKinds';
import { follow } from '../social/follows';
import { like } from '../social/likes';
import { notifications } from '../social/notifications';
import { Viewer } from '../social/viewer';
import type { DemoPart } from './demoData';
import { at } from './livedDays';
import type { PersonKey } from './people';
import { ANSWERS, type DemoPost, posts, REMARKS } from './postsOfPeople';

type People = Record<PersonKey | 'me', PersonalContext>;

const LIVELY_DAYS = 7;

/** What the people have written to the community, and what they think of each other's meals. */
export const circle: DemoPart = {
  name: 'circle',
  begin({ me, others, random }) {
    const people = { ...others, me };
    for (const post of posts) {
      const author = at(people[post.author], addDays(me.today(), -post.daysAgo), post.time);
      // A post planned for later today is skipped together with its talk: at 00:20 one with
      // daysAgo 0 and time 08:00 doesn't appear.
      if (author.now <= me.now) talk(people, publish(author, post), post.talk);
    }
    const since = new Date(me.now.getTime() - LIVELY_DAYS * 86_400_000).toISOString();
    for (const entry of visibleEntries(me, new Viewer(me))) {
      // Leaving the loop here relies on the newest entries coming first. The comparison is one of
      // text, which works because ISO times in UTC sort like the moments they name.
      if (entry.created_at < since) break;
      react(Object.values(others), entry, me, random);
    }
    followEachOther(people);
    readAllBut(me, 3);
  },
};

export function publish(author: PersonalContext, { title, body, pictures, nutrition }: Partial<DemoPost>) {
  const image_urls = pictures?.split(' ').map((food) => `/pictures/${food}.webp`);
  const { id } = publishPost(author, { title, body, image_urls, nutrition });
  // The entry is read back because likes and comments need its target, which the id alone doesn't
  // give.
  return findEntry(author, 'circle_post', id)!;
}

/** Some minutes lie between two who write. */
function talk(people: People, { target, created_at }: FeedEntry, lines: string[] = []) {
  let last: { id: string; user_id: string } | undefined;
  for (const [index, line] of lines.entries()) {
    // A line is an optional ">", a person's key, a space and the words: ">bento 好的" gives ">",
    // "bento" and "好的". A line of another shape throws here.
    const [, answers, key, content] = /^(>?)(\w+) (.+)$/.exec(line)!;
    const person = people[key as PersonKey];
    const writer = person.at(new Date(Date.parse(created_at) + (index + 1) * 7 * 60_000));
    // The lines come seven minutes apart, the third 21 minutes after the post. Once one lies in
    // the future, so do those after it, hence return and not continue.
    if (writer.now > person.now) return;
    const answered = answers ? { parent_comment_id: last?.id, reply_to_user_id: last?.user_id } : {};
    last = addComment(writer, new Viewer(writer), target, { content, ...answered });
  }
}

function react(others: PersonalContext[], entry: FeedEntry, me: PersonalContext, random: Random) {
  const { target, created_at, record } = entry;
  const isMine = target.target_owner_id === me.user.id;
  // Entries of the demo account and posts draw each person with a chance of one in four, other
  // entries with 8 in 100.
  const interest = isMine || record.feed_type === 'circle_post' ? 0.25 : 0.08;
  for (const person of others) {
    if (person.user.id === target.target_owner_id || !random.chance(interest)) continue;
    const visitor = person.at(new Date(Date.parse(created_at) + random.between(2, 90) * 60_000));
    if (visitor.now > me.now) continue;
    like(visitor, target, titleOfEntry(entry));
    // Posts are only liked here, as their comments come from the script.
    if (record.feed_type === 'circle_post' || !random.chance(0.3)) continue;
    const remark = addComment(visitor, new Viewer(visitor), target, { content: remarkOn(record, random) });
    // The author is sought among the others, so nobody answers in the name of the demo account.
    const author = others.find(({ user }) => user.id === target.target_owner_id);
    const later = author?.at(new Date(visitor.now.getTime() + 11 * 60_000));
    if (!later || later.now > me.now || !random.chance(0.5)) continue;
    const content = random.pick(ANSWERS);
    addComment(later, new Viewer(later), target, { content, parent_comment_id: remark.id });
  }
}

export function remarkOn({ feed_type = 'food_record', meal_type }: CommunityFeedRecord, random: Random) {
  const isSnack = feed_type === 'food_record' && meal_type?.includes('snack');
  return random.pick(REMARKS[isSnack ? 'snack' : feed_type]);
}

function followEachOther(people: People) {
  const all = Object.values(people);
  for (const [index, person] of all.entries()) {
    // The people form a ring: with five or more of them, the last one follows the first, the
    // second and the fifth.
    for (const step of [1, 2, 5]) follow(person, all[(index + step) % all.length]!.user.id);
    // Everybody reads about the lunch boxes.
    if (person !== people.bento) follow(person, people.bento.user.id);
  }
}

/** The latest notifications still wait. */
function readAllBut(me: PersonalContext, unread: number) {
  const latestFirst = me.own(notifications).newest({ limit: 10_000 });
  // With no more notifications than should stay unread, the slice is empty and nothing changes.
  for (const notification of latestFirst.slice(unread)) {
    me.own(notifications).put({ ...notification, is_read: true });
  }
}

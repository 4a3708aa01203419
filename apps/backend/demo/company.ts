import { accounts } from '../accounts/accounts';
import type { Context, PersonalContext } from '../server/context';
import { dueTask } from '../server/dueTasks';
import { Random } from '../server/random';
import { collection } from '../server/store';
import { addComment, comments } from '../social/comments';
import { visibleEntries } from '../social/feed';
import { type FeedEntry, titleOfEntry } from '../social/feedKinds';
import { answerRequest, askToBeFriends, friendRequests, pendingTo } from '../social/friendRequests';
import { areFriends } from '../social/friendships';
import { like, likesByTarget } from '../social/likes';
import { markRead, messages, sendMessage } from '../social/messages';
import { notifications } from '../social/notifications';
import { Viewer } from '../social/viewer';
import { GREETINGS, REPLIES } from './chats';
import { publish, remarkOn } from './circle';
import { type DemoPart, othersOf } from './demoData';
import { liveOthersDay } from './othersDays';
import { ANSWERS, laterPosts } from './postsOfPeople';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** How soon people look again, and after what time they have seen something. */
const ROUND = 15 * SECOND;
const UNTIL = { message: 6 * SECOND, request: 20 * SECOND, comment: 25 * SECOND, like: 40 * SECOND };
/** Only then does somebody write below an entry, or a deleted remark would come again. */
const REMARKS_FROM = 90 * SECOND;
const REMARKS_UNTIL = 150 * SECOND;
/** What is older has been passed over. */
const STILL_NEW = 60 * MINUTE;

interface Plans {
  /** What happened before they woke up concerns nobody any more. */
  since: string;
  /** When somebody next does something unasked, in milliseconds. */
  next: number;
  /** How many such things have happened. */
  done: number;
}

/**
 * The people of the demo data go on living while the backend runs: they answer whoever turns to
 * them, look at what is new, and now and then do something unasked.
 */
export const company = dueTask<Plans>(
  'company',
  (plans, context) => {
    const others = awakePeople(context);
    const isTime = context.now.getTime() >= plans.next;
    lookAgain(context, isTime ? plansAfter(context, plans) : plans);
    if (!others.length) return;
    const isNew = newsSince(context, plans.since);
    answerRequests(context, others, isNew);
    answerMessages(context, others, isNew);
    answerComments(context, others, isNew);
    lookAtEntries(context, others, isNew);
    if (isTime) doSomething(context, others, plans.done);
  },
  // Whatever went wrong isn't tried once more.
  (plans, context) => lookAgain(context, plansAfter(context, plans)),
);

export const companyBegins: DemoPart = {
  name: 'company',
  begin({ others }) {
    const { now } = others.bento;
    others.bento.later(company, ROUND, {
      since: now.toISOString(),
      next: now.getTime() + 45 * MINUTE,
      done: 0,
    });
  },
};

const sleep = collection<{ since: string }>('company_sleep');

/** Developers may want nobody to do anything by themselves. */
export function letSleep(context: Context, isAsleep: boolean) {
  if (isAsleep) context.all(sleep).put({ id: 'all', since: context.now.toISOString() });
  else context.all(sleep).remove('all');
}

function awakePeople(context: Context) {
  if (context.all(sleep).get('all')) return [];
  return Object.values(othersOf(context));
}

function lookAgain(context: PersonalContext, plans: Plans) {
  // After a long pause the time is made up for in ever smaller steps, not in thousands.
  const behind = context.services.clock.now().getTime() - context.now.getTime();
  context.later(company, Math.max(ROUND, behind / 10), plans);
}

function plansAfter({ now }: Context, { since, done }: Plans): Plans {
  const pause = new Random(`pause ${done}`).between(20, 50) * MINUTE;
  return { since, next: now.getTime() + pause, done: done + 1 };
}

type IsNew = (created_at: string, seenAfter: number) => boolean;

function newsSince({ now }: Context, since: string): IsNew {
  return (created_at, seenAfter) => {
    const age = now.getTime() - Date.parse(created_at);
    return created_at >= since && age >= seenAfter && age < STILL_NEW;
  };
}

const find = (others: PersonalContext[], id: string) => others.find(({ user }) => user.id === id);

function answerRequests(context: Context, others: PersonalContext[], isNew: IsNew) {
  for (const request of context.all(friendRequests).list({ where: { status: 'pending' } })) {
    const asked = find(others, request.to_user_id);
    if (asked && isNew(request.created_at, UNTIL.request)) answerRequest(asked, request.id, true);
  }
}

function answerMessages(context: Context, others: PersonalContext[], isNew: IsNew) {
  const waiting = context.all(messages).list({ where: { is_read: false } });
  for (const { receiver_id, user_id, content, content_type, created_at } of waiting.reverse()) {
    const reader = find(others, receiver_id);
    // Only the last of several messages is answered, as the others have been read by then.
    if (!reader || find(others, user_id) || !isNew(created_at, UNTIL.message)) continue;
    if (!unreadFrom(reader, user_id)) continue;
    markRead(reader, user_id);
    if (!new Viewer(reader).meets(user_id)) continue;
    const said = content_type === 'image' ? '图片' : content;
    const [, ...answers] = REPLIES.find(([mentioned]) => mentioned.test(said)) ?? REPLIES.at(-1)!;
    const answer = new Random(`${reader.user.nickname} ${created_at}`).pick(answers);
    sendMessage(reader, { receiver_id: user_id, content: answer });
  }
}

const unreadFrom = (reader: PersonalContext, user_id: string) =>
  reader.all(messages).find({ user_id, receiver_id: reader.user.id, is_read: false });

function answerComments(context: Context, others: PersonalContext[], isNew: IsNew) {
  for (const told of context.all(notifications).list({ where: { is_read: false } })) {
    const reader = find(others, told.user_id);
    if (!reader || Date.parse(told.created_at) + UNTIL.comment > context.now.getTime()) continue;
    reader.own(notifications).put({ ...told, is_read: true });
    const comment = told.comment_id && context.all(comments).get(told.comment_id);
    if (!comment || !isNew(comment.created_at, UNTIL.comment) || find(others, comment.user_id)) continue;
    const content = new Random(comment.id).pick(ANSWERS);
    const reply = { content, parent_comment_id: comment.id, reply_to_user_id: comment.user_id };
    const viewer = new Viewer(reader);
    if (viewer.meets(comment.user_id)) addComment(reader, viewer, comment, reply);
  }
}

/** What somebody has just shared is liked by a few, one after the other, and one of them writes. */
function lookAtEntries(context: Context, others: PersonalContext[], isNew: IsNew) {
  for (const entry of newEntries(context, others, isNew)) {
    const { target_id } = entry.target;
    const random = new Random(target_id);
    const wanted = Math.floor(random.between(1, 5));
    const admirers = likesByTarget(context, { target_id }).get(target_id);
    const indifferent = others.filter(({ user }) => !admirers?.has(user.id));
    if (others.length - indifferent.length < wanted) visit(random.pick(indifferent), entry);
    const isCommented = context.all(comments).find({ target_id });
    const age = context.now.getTime() - Date.parse(entry.created_at);
    if (!isCommented && age >= REMARKS_FROM && age < REMARKS_UNTIL) {
      visit(random.pick(others), entry, random);
    }
  }
}

function newEntries(context: Context, others: PersonalContext[], isNew: IsNew) {
  const found: FeedEntry[] = [];
  for (const entry of visibleEntries(context, new Viewer(others[0]!))) {
    if (context.now.getTime() - Date.parse(entry.created_at) >= STILL_NEW) break;
    if (find(others, entry.target.target_owner_id)) continue;
    if (isNew(entry.created_at, UNTIL.like)) found.push(entry);
  }
  return found;
}

/** Likes an entry, or writes below it when there is a chance to choose the words by. */
function visit(visitor: PersonalContext, entry: FeedEntry, words?: Random) {
  const viewer = new Viewer(visitor);
  if (!viewer.seesEntriesOf(entry.target.target_owner_id)) return;
  if (!words) like(visitor, entry.target, titleOfEntry(entry));
  else addComment(visitor, viewer, entry.target, { content: remarkOn(entry.record, words) });
}

/** Unasked, and not at night. */
function doSomething(context: PersonalContext, others: PersonalContext[], done: number) {
  liveOthersDay(context.today(), othersOf(context));
  const hour = (context.now.getUTCHours() + 8) % 24;
  if (hour < 7 || hour > 22) return;
  const random = new Random(`unasked ${done}`);
  const somebody = random.pick(others);
  const reader = random.pick(readers(context, others));
  if (done % 4 === 0) {
    const post = laterPosts[(done / 4) % laterPosts.length]!;
    publish(othersOf(context)[post.author], post);
  } else if (reader) {
    turnTo(somebody, reader.id, random);
  }
}

/** Those who use the app themselves; there may be none. */
const readers = (context: Context, others: PersonalContext[]) =>
  context
    .all(accounts)
    .list()
    .filter(({ id }) => !find(others, id));

const DAY = 24 * 60 * MINUTE;

/** Friends write; others look at what the person eats, and one day want to be friends. */
function turnTo(somebody: PersonalContext, id: string, random: Random) {
  const viewer = new Viewer(somebody);
  if (!viewer.meets(id)) return;
  if (areFriends(somebody, id)) {
    const waits = somebody.own(messages).find({ receiver_id: id, is_read: false });
    if (!waits) sendMessage(somebody, { receiver_id: id, content: random.pick(GREETINGS) });
    return;
  }
  const [latest] = visibleEntries(somebody, viewer, { authors: [id] });
  if (latest && Date.parse(latest.created_at) > somebody.now.getTime() - DAY) {
    visit(somebody, latest);
    visit(somebody, latest, random);
  } else if (random.chance(0.1) && !pendingTo(somebody, id)) {
    askToBeFriends(somebody, id);
  }
}

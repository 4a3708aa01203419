/*
 * Sends, lists, marks and recalls private messages. A message is stored once, under its writer,
 * and the receiver finds it through `receiver_id`, so both sides read the same record. Messages of
 * the system are stored under the person who gets them, which makes owner and receiver the same.
 * `receivedFrom`, `peerOf` and `asSent` translate between that way of storing and the `SYSTEM` id
 * that the app sees, so they have to change together.
 */
import type { Conversation, MessageRoutes, PrivateMessage, PrivateMessagePage } from '@velmora/client';
import { picture } from '../server/addresses';
import type { Context, PersonalContext } from '../server/context';
import { pageOf } from '../server/page';
import { text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection, type Stored } from '../server/store';
import { blocks } from './blocks';
import { inPascalCase } from './inPascalCase';
import { newestFirst } from './newestFirst';
import { Viewer } from './viewer';

interface MessageFields {
  receiver_id: string;
  content_type: 'text' | 'image' | 'system';
  content: string;
  image_url?: string;
  /**
   * An ISO time in UTC, which sorts correctly as plain text.
   */
  created_at: string;
  /**
   * Concerns the receiver; the writer's own view doesn't use it.
   */
  is_read: boolean;
}

type Message = Stored<MessageFields>;

/** Belongs to the one who writes; those of the system to the one who gets them. */
export const messages = collection<MessageFields>('private_messages', {
  missing: '消息不存在或已被撤回',
});

/** Whose messages those of the system are. */
const SYSTEM = '00000000-0000-0000-0000-000000000000';

const RECALL_MINUTES = 15;

export function sendMessage(
  context: PersonalContext,
  given: Unchecked<MessageRoutes['POST /api/messages/send']['body']>,
): PrivateMessage {
  const receiver_id = text(given.receiver_id);
  // Also keeps owner and receiver different in written messages, by which `receivedFrom` tells
  // them from those of the system.
  if (receiver_id === context.user.id) throw refuse(400, '不能给自己发私信');
  // The person returned isn't used; the call is there for what it refuses.
  new Viewer(context).needPerson(receiver_id);
  // Whatever isn't 'image' is stored as text, so nobody can send a message of type 'system'.
  const isImage = given.content_type === 'image';
  const message = context.own(messages).put({
    receiver_id,
    content_type: isImage ? 'image' : 'text',
    content: isImage ? '' : text(given.content, '请输入 1000 字以内的消息', 1000),
    image_url: isImage ? picture(given.image_url) : undefined,
    created_at: context.now.toISOString(),
    is_read: false,
  });
  return asSent(message);
}

/**
 * With `is_read` set to true, the message appears without raising the unread count.
 */
export function tellFromSystem(context: PersonalContext, content: string, is_read = false) {
  const { id } = context.user;
  const created_at = context.now.toISOString();
  context.own(messages).put({
    ...{ receiver_id: id, content_type: 'system', content, created_at, is_read },
  });
}

export function conversationWith(
  context: PersonalContext,
  peerId: string,
  query: { offset?: unknown; limit?: unknown },
): PrivateMessagePage {
  const { list, has_more } = pageOf(exchangedWith(context, peerId), query, 40);
  // The messages are listed even if the two are apart; `blocked` passes that on to the app.
  return {
    list: list.map((message) => inPascalCase(asSent(message))),
    has_more,
    blocked: new Viewer(context).isApartFrom(peerId),
  };
}

/** The one that was written to last comes first. With whom this person has broken is found among the blocked. */
export function conversationPage(
  context: PersonalContext,
  query: { offset?: unknown; limit?: unknown },
): { list: Conversation[]; has_more: boolean } {
  const viewer = new Viewer(context);
  // Holds the blocks that this person set, not those set against them.
  const blocked = new Set(
    context
      .own(blocks)
      .list()
      .map(({ blocked_user_id }) => blocked_user_id),
  );
  const conversations = new Map<string, Message[]>();
  // The messages come latest first, and a Map keeps the order of insertion. With A at 12:00, B at
  // 11:00 and A at 10:00, the map holds A with two messages, then B. This sorts the conversations
  // and makes `exchanged[0]` the last message of each.
  for (const message of messagesOf(context)) {
    const peer = peerOf(context, message);
    if (blocked.has(peer)) continue;
    const exchanged = conversations.get(peer);
    if (exchanged) exchanged.push(message);
    else conversations.set(peer, [message]);
  }
  const { list, has_more } = pageOf(conversations, query, 50);
  // Names and unread counts are worked out for the conversations on this page alone.
  const shown = list.map(([user_id, exchanged]) => ({
    user_id,
    ...(user_id === SYSTEM ? { nickname: '系统消息' } : nameOf(viewer, user_id)),
    unread_count: exchanged.filter((message) => isUnread(context, message)).length,
    last_message: asSent(exchanged[0]!),
  }));
  return { list: shown.map(inPascalCase), has_more };
}

export const unreadMessages = (context: PersonalContext) =>
  context.all(messages).count({ where: { receiver_id: context.user.id, is_read: false } });

export function markRead(context: PersonalContext, peerId: string) {
  // A message from a peer belongs to that peer, so it is read and written through `all`. The copy
  // keeps `id` and `user_id`, and with them its place and owner.
  const unread = context.all(messages).list({ where: { ...receivedFrom(context, peerId), is_read: false } });
  for (const message of unread) context.all(messages).put({ ...message, is_read: true });
}

/** Takes a message back from both sides. */
export function recallMessage(context: PersonalContext, id: string) {
  // Looking among this person's own messages means that a receiver can't recall what they were
  // sent.
  const message = context.own(messages).need(id);
  // Messages of the system belong to their receiver and so pass the look-up above; without this
  // check the receiver could remove them.
  if (message.content_type === 'system') throw refuse(403, '系统消息不能撤回');
  const minutes = (context.now.getTime() - Date.parse(message.created_at)) / 60_000;
  // Exactly 15 minutes is still in time; any fraction more is too late.
  if (minutes > RECALL_MINUTES) throw refuse(400, `消息发送已超过 ${RECALL_MINUTES} 分钟，不能撤回`);
  context.own(messages).remove(id);
}

/** For ids from outside: only those who wrote or got a message know of it. */
export function needMessage(context: PersonalContext, id: string) {
  const message = context.all(messages).need(id);
  // An outsider gets the same words as for a missing message, so the answer doesn't reveal that
  // the id exists.
  if (![message.user_id, message.receiver_id].includes(context.user.id)) {
    throw refuse(404, '消息不存在或已被撤回');
  }
  return message;
}

/**
 * Removes what this person received, including messages of the system; what they wrote to others
 * stays.
 */
export function forgetMessages(context: Context, receiver_id: string) {
  context.all(messages).removeAll({ where: { receiver_id } });
}

/** What the two wrote to each other, the latest first; reads on only as far as somebody wants it. */
function exchangedWith(context: PersonalContext, peerId: string) {
  const received = context.all(messages).eachNewest({ where: receivedFrom(context, peerId) }, 50);
  if (peerId === SYSTEM) return received;
  // Both lists must come latest first, because `newestFirst` compares just their heads.
  return newestFirst([received, context.own(messages).eachNewest({ where: { receiver_id: peerId } }, 50)]);
}

/**
 * For the system, owner and receiver are both this person, a pair that `sendMessage` never
 * creates.
 */
const receivedFrom = ({ user }: PersonalContext, peerId: string) => ({
  user_id: peerId === SYSTEM ? user.id : peerId,
  receiver_id: user.id,
});

/** All that this person wrote or got, the latest first. */
function messagesOf(context: PersonalContext) {
  const { id } = context.user;
  const received = context.all(messages).list({ where: { receiver_id: id } });
  // Messages of the system are owned and received by the same person. They are already among
  // `received`, and without this filter they would appear twice.
  const written = context
    .own(messages)
    .list()
    .filter((message) => message.receiver_id !== id);
  return [...received, ...written].sort((a, b) => b.created_at.localeCompare(a.created_at));
}

function peerOf({ user }: PersonalContext, { content_type, user_id, receiver_id }: Message) {
  // Has to come first: by its owner, a message of the system would look like one that this person
  // wrote to themselves.
  if (content_type === 'system') return SYSTEM;
  return user_id === user.id ? receiver_id : user_id;
}

const isUnread = ({ user }: PersonalContext, { receiver_id, is_read }: Message) =>
  receiver_id === user.id && !is_read;

/**
 * If the viewer yields no person, the fields stay undefined and the conversation is still listed.
 */
function nameOf(viewer: Viewer, id: string) {
  const person = viewer.person(id);
  return { nickname: person?.nickname, avatar: person?.avatar };
}

function asSent({ id, user_id, content_type, content, image_url, created_at }: Message): PrivateMessage {
  const sender_id = content_type === 'system' ? SYSTEM : user_id;
  return { id, sender_id, content_type, content, image_url, created_at };
}

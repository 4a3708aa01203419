import { accounts } from '../accounts/accounts';
import { publish } from '../demo/circle';
import { company as living, letSleep } from '../demo/company';
import { fillFeed } from '../demo/crowd';
import type { Context } from '../server/context';
import type { DevInput, Family } from '../server/family';
import { number, oneOf, text } from '../server/readers';
import { refuse } from '../server/refusal';
import { addComment } from '../social/comments';
import { visibleEntries } from '../social/feed';
import { titleOfEntry } from '../social/feedKinds';
import { like } from '../social/likes';
import { sendMessage } from '../social/messages';
import { Viewer } from '../social/viewer';

/** The people of the demo data, as far as they do something by themselves. */
export const company: Family<{}> = {
  routes: {},

  dueTasks: [living],

  dev: {
    /** { "awake": false } keeps them from doing anything unless told. */
    'PUT /dev/company': ({ body }, context) => letSleep(context, body.awake === false),

    /**
     * { "from": "阿月的便当", "does": "comment", "to": "13800000001", "text": "看着真香" } has somebody, by
     * nickname, "like" or "comment" on the latest entry of a person, by phone number, send them a
     * "message", or write a "post", which needs no `to`.
     */
    'POST /dev/company': ({ body }, context) => act(body, context),

    /** { "entries": 1000 } fills the feed up to as many, from people who are there for nothing else. */
    'POST /dev/feed': ({ body }, context) => ({
      entries: fillFeed(context, number(body.entries, { least: 0, most: 10_000 })),
    }),
  },
};

function act(body: DevInput['body'], context: Context) {
  const account = context.all(accounts).find({ nickname: text(body.from) });
  if (!account) throw refuse(404, 'Nobody has this nickname');
  const somebody = context.as(account);
  const does = oneOf(body.does, ['like', 'comment', 'message', 'post']);
  if (does === 'post') return publish(somebody, { title: text(body.text) }).target;
  const to = context.all(accounts).find({ telephone: text(body.to) });
  if (!to) throw refuse(404, 'Nobody has this phone number');
  if (does === 'message') return sendMessage(somebody, { receiver_id: to.id, content: body.text });
  const viewer = new Viewer(somebody);
  const [entry] = visibleEntries(somebody, viewer, { authors: [to.id] });
  if (!entry) throw refuse(404, 'This person shares nothing');
  if (does === 'comment') return addComment(somebody, viewer, entry.target, { content: body.text });
  like(somebody, entry.target, titleOfEntry(entry));
  return entry.target;
}

/*
 * Replays the written chats and system notices at their past times, one minute between the lines
 * of a talk. A line still in the future ends its talk, and as begin runs once, the rest isn't sent
 * later.
 */
import { addDays } from '@velmora/domain';
import { markRead, sendMessage, tellFromSystem } from '../social/messages';
import { chats, NOTICES } from './chats';
import type { DemoPart } from './demoData';
import { at } from './livedDays';
import type { PersonKey } from './people';

/** The private messages of the demo account. */
export const letters: DemoPart = {
  name: 'letters',
  begin({ me, others }) {
    for (const [key, talks] of Object.entries(chats)) {
      const other = others[key as PersonKey];
      for (const [daysAgo, time, lines] of talks) {
        const start = at(me, addDays(me.today(), -daysAgo), time).now.getTime();
        for (const [index, line] of lines.split('\n').entries()) {
          const moment = new Date(start + index * 60_000);
          if (moment > me.now) break;
          const isMine = line.startsWith('>');
          const [from, to] = isMine ? [me, other] : [other, me];
          sendMessage(from.at(moment), {
            receiver_id: to.user.id,
            ...written(isMine ? line.slice(1) : line),
          });
          // Whoever answers has read what was written.
          markRead(from, to.user.id);
        }
        // What came in today stays unread unless a later line of the demo account answers it.
        if (daysAgo > 0) markRead(me, other.user.id);
      }
    }
    for (const [daysAgo, time, text] of NOTICES) {
      const moment = at(me, addDays(me.today(), -daysAgo), time);
      if (moment.now <= me.now) tellFromSystem(moment, text, true);
    }
  },
};

/**
 * A line wholly in brackets is a picture: '[steak]' becomes /pictures/steak.webp. The '>' of the
 * demo account's own lines must be cut off before.
 */
function written(content: string) {
  const [, food] = /^\[(.+)\]$/.exec(content) ?? [];
  return food ? { content_type: 'image', image_url: `/pictures/${food}.webp` } : { content };
}

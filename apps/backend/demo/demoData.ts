import { addDays } from '@velmora/domain';
import { accounts } from '../accounts/accounts';
import { passwordFieldsNow } from '../accounts/passwords';
import { signUp } from '../accounts/signUp';
import { Context, type PersonalContext, type Services } from '../server/context';
import { Random } from '../server/random';
import { collection } from '../server/store';
import { type DemoPerson, demoUser, people, type PersonKey } from './people';

/** What one family adds to the life of the demo account. */
export interface DemoPart {
  /** Marks the days that this part has filled; another name fills them once more. */
  name: string;
  /** Called once for each data folder. */
  begin?(demo: Demo): void;
  /** Called for the last 60 days up to today, and at later starts for each day that has passed since. */
  day?(day: string, demo: Demo): void;
}

interface Demo {
  /** The demo account. */
  me: PersonalContext;
  others: Record<PersonKey, PersonalContext>;
  /** Depends on the part's name and the day alone. */
  random: Random;
}

const DAYS = 60;

/** Who of the accounts was made here, by the person's key. */
const cast = collection<{ demo: true }>('demo_people');
const progress = collection<{ until: string }>('demo_progress');

/** Makes the people in an empty store, then lives on up to today. */
export function fillDemoData(
  services: Services,
  login: { phone: string; password: string },
  parts: DemoPart[],
) {
  const context = new Context(services, services.clock.now());
  services.store.transaction(() => {
    if (context.all(accounts).list().length === 0) {
      const { phone, password } = login;
      join(context, 'me', { ...demoUser, telephone: phone, ...passwordFieldsNow(context, password) });
    }
    const me = personOf(context, 'me');
    // Whoever deletes the demo account has seen enough of it.
    if (!me) return;
    for (const [key, { nickname, motto, cover_image = '' }] of Object.entries<DemoPerson>(people)) {
      if (personOf(context, key)) continue;
      join(context, key, { nickname, motto, cover_image, avatar: `/pictures/${key}.webp` });
    }
    for (const part of parts) live(part, me, othersOf(context));
  });
}

function join(context: Context, key: string, fields: Parameters<typeof signUp>[1]) {
  const person = signUp(context, fields);
  person.own(cast).put({ id: key, demo: true });
  return person;
}

function personOf(context: Context, key: string) {
  const member = context.all(cast).get(key);
  const account = member && context.all(accounts).get(member.user_id);
  return account && context.as(account);
}

/** The people around the demo account, as far as there are any. */
export function othersOf(context: Context) {
  const found = Object.keys(people).map((key) => [key, personOf(context, key)]);
  return Object.fromEntries(found.filter(([, person]) => person)) as Record<PersonKey, PersonalContext>;
}

function live(part: DemoPart, me: PersonalContext, others: Demo['others']) {
  const lived = me.own(progress).get(part.name)?.until;
  const today = me.today();
  const demo = (seed: string) => ({ me, others, random: new Random(`${part.name} ${seed}`) });
  if (!lived) part.begin?.(demo('begin'));
  for (let back = DAYS - 1; back >= 0; back--) {
    const day = addDays(today, -back);
    if (!lived || day > lived) part.day?.(day, demo(day));
  }
  if (!lived || today > lived) me.own(progress).put({ id: part.name, until: today });
}

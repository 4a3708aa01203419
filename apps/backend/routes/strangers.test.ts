import { accounts } from '../accounts/accounts';
import { signIn } from '../accounts/signIns';
import { signUp } from '../accounts/signUp';
import { Context } from '../server/context';
import type { Family } from '../server/family';
import type { Store, Stored } from '../server/store';
import { addBelongings } from '../testing/belongings';
import { TestBackend } from '../testing/testBackend';
import { families } from './families';

/** What others may see or change, and why. */
const PUBLIC_BY_NATURE: Record<string, string> = {
  'GET /api/friend/invite/profile/{userId} tells': 'Who invites shows their name.',
  'GET /api/friend/invite/profile-by-code tells': 'Who invites shows their name.',
  'GET /api/friend/invite/resolve tells': 'Who invites shows their name.',
  'POST /api/friend/invite/accept tells': 'Who invites shows their name.',
  'GET /api/packaged-food/{packagedFoodId} tells': 'Approved products are in the library for all.',
  'POST /api/packaged-food tells': 'Approved products are in the library for all.',
  'GET /api/public-food-library/{foodId} tells': 'Approved foods are in the library for all.',
  'GET /api/public-food-library/{foodId}/campus-detail tells': 'Approved foods are in the library for all.',
  'POST /api/public-food-library/{foodId}/like changes': 'Who shares a food hears that it is liked.',
  'POST /api/diet/recommendations/preview tells': 'Approved foods are suggested to all.',
  'GET /api/user/{userId}/public-profile tells': 'Everybody has a page with a name and a motto.',
};

type Document = Stored<Record<string, unknown>>;
type AnyRoute = Function | Record<string, Function | string>;

const MARK = '〔只给自己看〕';

/** Collections of which the demo account need not have a document. */
const NOTHING_TO_STEAL = new Set([
  // Of nobody, or only for the backend's own use.
  'sms_codes',
  'due_tasks',
  'kept_answers',
  'company_sleep',
  'push_service',
  // Gone as soon as they are decided.
  'reviews',
]);

/** What requests call otherwise than the documents do, or what is in none of them. */
const fieldsOfRequests = (known: Record<string, unknown>) => ({
  ...known,
  phone: known.telephone,
  code: known.invite_code,
  inviteCode: known.invite_code,
  text: '一碗米饭',
  range: 'month',
  enabled: true,
});

/** Puts the mark on every text that people read. */
function marked(value: unknown): unknown {
  if (typeof value === 'string') return /\p{Script=Han}/u.test(value) ? value + MARK : value;
  if (Array.isArray(value)) return value.map(marked);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, marked(entry)]));
}

/**
 * Has whatever a handler asks for: ids of the target, everything else as its owner would send it.
 * `onUse` is called when the answer may depend on which target it is.
 */
function forged(target: Document, known: Record<string, unknown>, differing: Set<string>, onUse: () => void) {
  return new Proxy<Record<string, unknown>>(target, {
    ownKeys() {
      onUse();
      return Reflect.ownKeys(target);
    },
    has(_, name) {
      onUse();
      return name in target;
    },
    get(_, name) {
      if (typeof name !== 'string') return undefined;
      if (/(^i|I|_i)ds?$/.test(name) || differing.has(name)) onUse();
      if (/(^i|I|_i)ds$/.test(name)) return [target.id];
      return target[name] ?? (/(^i|I|_i)d$/.test(name) ? target.id : known[name]);
    },
  });
}

/** Runs every handler with the body and query that `forgery` gives, whatever was sent. */
function forging(forgery: () => unknown): Family[] {
  const wrap = (handler: Function) => (input: object, context: Context) => {
    const fields = forgery();
    return handler(fields ? { ...input, query: fields, body: fields } : input, context);
  };
  const wrapRoute = (route: AnyRoute) => {
    if (typeof route === 'function') return wrap(route);
    const { takes, ...handlers } = route as { takes?: string } & Record<string, Function>;
    const wrapped = Object.entries(handlers).map(([kind, handler]) => [kind, wrap(handler)]);
    return { ...(takes && { takes }), ...Object.fromEntries(wrapped) };
  };
  return families.map((family) => {
    const routes = Object.entries<AnyRoute>(family.routes).map(([name, route]) => [name, wrapRoute(route)]);
    return { ...family, routes: Object.fromEntries(routes) };
  });
}

/** Tells whether any document of this person was changed since it was last asked. */
function watchBelongings(store: Store, owner: string) {
  const note = 'begin insert into touched values (1); end';
  store.prepare('create temp table touched (document)').run();
  store
    .prepare(`create temp trigger gone after delete on documents when old.owner = '${owner}' ${note}`)
    .run();
  store
    .prepare(`create temp trigger come after insert on documents when new.owner = '${owner}' ${note}`)
    .run();
  store
    .prepare(
      `create temp trigger changed after update on documents
       when old.owner = '${owner}' and old.data <> new.data ${note}`,
    )
    .run();
  const forget = store.prepare('delete from touched');
  return () => forget.run().changes > 0;
}

test('with an account of their own and the ids of another, nobody gets or changes what is not theirs', async () => {
  let forgery: unknown;
  const login = { phone: '13800000001', password: 'yinshi2026' };
  const backend = new TestBackend({ demo: login, families: forging(() => forgery) });
  const { store, clock } = backend.services;
  const owner = backend.guest();
  const victim = await owner.loginWithPassword(login);
  await backend.dev('PUT /dev/company', { awake: false });
  await addBelongings(backend, owner);
  await owner.updateUserProfile({
    public_records: false,
    public_favorite_recipes: false,
    searchable: false,
  });
  const ask = (method: 'GET', url: string, token: string) =>
    backend.send({ method, url, headers: { authorization: `Bearer ${token}` } });

  const stored = store.everythingOf(victim.user_id);
  const known = fieldsOfRequests(Object.assign({}, ...stored.map(({ document }) => document)));
  const oneOfEach = new Map(stored.map(({ collection, document }) => [collection, document])).values();
  const targets = [...oneOfEach];
  const differing = new Set(targets.flatMap(Object.keys));
  const update = store.prepare('update documents set data = ? where collection = ? and id = ?');
  for (const { collection, document } of stored) {
    update.run(JSON.stringify(marked(document)), collection, document.id);
  }
  const profile = await ask('GET', '/api/user/profile', victim.access_token);
  expect(JSON.stringify(profile.data)).toContain(MARK);

  const used = new Set<string>();
  const documents = store.documents.bind(store);
  store.documents = (of, whose) => {
    used.add(of.name);
    return documents(of, whose);
  };

  const breaches = new Set<string>();
  const touched = watchBelongings(store, victim.user_id);
  for (const [name, route] of families.flatMap((family) => Object.entries<AnyRoute>(family.routes))) {
    const [method, path] = name.split(' ') as ['GET', string];
    for (const target of targets) {
      // A new one each time: some routes end the sign-in or the account.
      const [newcomer, stranger] = store.transaction(() => {
        const person = signUp(new Context(backend.services, clock.now()), {});
        return [person, signIn(person).access_token];
      });
      let targetUsed = false;
      const fields = forged(target, known, differing, () => (targetUsed = true));
      const url = path.replace(/\{(\w+)\}/g, (_, field) => encodeURIComponent(String(fields[field])));
      forgery = fields;
      const { data } = await ('takes' in route
        ? backend.upload({
            url,
            fileUri: '',
            fieldName: 'file',
            headers: { authorization: `Bearer ${stranger}` },
          })
        : ask(method, url, stranger));
      forgery = undefined;
      // Thousands of accounts would slow down all that follow.
      newcomer.own(accounts).removeAll({});
      if (JSON.stringify(data)?.includes(MARK)) breaches.add(`${name} tells`);
      // All other targets would make the same request.
      if (!targetUsed) break;
    }
    if (touched()) breaches.add(`${name} changes`);
  }
  await backend.remove();
  const owned = new Set(stored.map(({ collection }) => collection));
  const missing = [...used].filter((name) => !owned.has(name) && !NOTHING_TO_STEAL.has(name));
  if (missing.length)
    throw new Error(`The demo account has no ${missing.join(', ')}: add one in addBelongings`);
  expect([...breaches].filter((breach) => !(breach in PUBLIC_BY_NATURE))).toEqual([]);
}, 120_000);

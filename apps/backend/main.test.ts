/*
 * Starts the real program as a child process and checks what it leaves on disk or says when it
 * can't start. The first test kills it amid sign-ups and then reads the data folder with a Store
 * of its own; the second prepares folders that the program must refuse. The child and storedIn
 * work on the same dataFolder, which is removed once the tests are over.
 */
import { type ChildProcess, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Database from 'libsql';
import { accounts } from './accounts/accounts';
import { Store } from './server/store';

const PROGRAM = ['--import', 'tsx', join(import.meta.dirname, 'main.ts')];
const dataFolder = mkdtempSync(join(tmpdir(), 'velmora-'));
let backend: ChildProcess;

afterAll(() => {
  backend.kill('SIGKILL');
  rmSync(dataFolder, { recursive: true });
});

test('a kill in the middle of sign-ups leaves whole accounts or none', async () => {
  backend = spawn(process.execPath, PROGRAM, {
    env: { ...process.env, PORT: '0', DATA_DIR: dataFolder },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The program prints its address when it listens. PORT is 0, so the system picks a free port and
  // this line is the one place to learn it.
  const [ready] = await once(backend.stdout!, 'data');
  const address = /http:\S+/.exec(String(ready))![0];
  const { invite_code: inviteCode } = storedIn((store) =>
    store.documents(accounts).find({ nickname: '小满' })!,
  );

  const answered: string[] = [];
  const signUps = Array.from({ length: 400 }, async (_, index) => {
    const answer = await fetch(`${address}/api/app/login/wechat`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ code: `wechat-stand-in:${index}`, inviteCode }),
    });
    answered.push((await answer.json()).data.user_id);
    // Just the fiftieth answer triggers the kill, while other requests are still under way. Their
    // fetches may then fail, which is why allSettled waits for them and not all.
    if (answered.length === 50) backend.kill('SIGKILL');
  });
  await Promise.allSettled(signUps);

  storedIn((store) => {
    const signedUp = store
      .documents(accounts)
      .list()
      .filter(({ wechat_identity }) => wechat_identity);
    // Fewer than 400 proves that the kill came in time. Whoever got an answer must be stored, but
    // an account may also be stored whose answer was lost.
    expect(signedUp.length).toBeLessThan(400);
    expect(signedUp.map(({ id }) => id)).toEqual(expect.arrayContaining(answered));
    for (const { id } of signedUp) {
      const collections = store.everythingOf(id).map(({ collection }) => collection);
      expect(collections).toEqual(['accounts', 'friend_requests', 'sign_ins']);
    }
  });
}, 60_000);

test.each([
  ['used by another copy', 'in-use', 'begin exclusive', 'Another copy of the backend uses'],
  [
    'of another version',
    'backend.db',
    'pragma user_version = 999',
    'of another version. Move that folder away',
  ],
  ['damaged', 'backend.db', undefined, 'is damaged. Move that folder away'],
])('data that are %s end the start with a sentence', (_, file, sql, sentence) => {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'));
  const database = sql ? new Database(join(folder, file)) : undefined;
  // The connection stays open until the program has ended, because closing it would give up the
  // exclusive lock that the first row needs.
  if (sql) database!.exec(sql);
  else writeFileSync(join(folder, file), 'no database at all, but long enough to look like one'.repeat(100));
  const env = { ...process.env, PORT: '0', DATA_DIR: folder };
  const { status, stderr } = spawnSync(process.execPath, PROGRAM, { env, encoding: 'utf8' });
  database?.close();
  rmSync(folder, { recursive: true });
  expect([status, stderr]).toEqual([1, expect.stringContaining(sentence)]);
  // A single line means that the person sees the sentence without a stack trace.
  expect(stderr.trim().split('\n')).toHaveLength(1);
});

function storedIn<T>(look: (store: Store) => T) {
  const store = new Store(dataFolder);
  try {
    return look(store);
  } finally {
    store.close();
  }
}

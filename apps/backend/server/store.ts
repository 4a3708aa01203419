import { randomUUID } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'libsql';
import { refuse } from './refusal';

interface CollectionOptions<T> {
  /** The day by which documents are ordered and selected. */
  readonly day?: (document: T) => string;
  /** The sentence for whoever names a document that doesn't exist or isn't theirs. */
  readonly missing?: string;
  /** Fields that follow from the others, worked out whenever a document is stored: lists find by them. */
  readonly marks?: (document: T) => Partial<T>;
}

export interface Collection<T> extends CollectionOptions<T> {
  readonly name: string;
}

/** Names a kind of document: `const posts = collection<Post>('posts', { day: (post) => post.date })`. */
export function collection<T extends object>(name: string, options?: CollectionOptions<T>): Collection<T> {
  return { name, ...options };
}

/** A document as it lies in the store. What belongs to nobody has an empty `user_id`. */
export type Stored<T> = T & { id: string; user_id: string };

interface Selection<T> {
  /** Days as YYYY-MM-DD, bounds included. */
  day?: string;
  from?: string;
  to?: string;
  where?: Partial<Stored<T>>;
  /** Whose they are, where it is one of several people. */
  owners?: string[];
  /** Leaves out what has these words nowhere, in capitals or not. Which field has them is left to the code. */
  mentioning?: string;
}

// An ordinary table on purpose: without row ids SQLite ignores the second index.
const SCHEMA = `
  create table if not exists documents (
    collection text not null,
    id text not null,
    owner text not null,
    day text not null,
    data text not null,
    unique (collection, id)
  );
  create index if not exists documents_by_day on documents (collection, owner, day);
  create index if not exists documents_by_creation on documents (collection, json_extract(data, '$.created_at'));
  create index if not exists records_by_task on documents (owner, json_extract(data, '$.source_task_id'), day)
    where collection = 'food_records';
  create index if not exists tasks_by_creation on documents (owner, json_extract(data, '$.created_at'))
    where collection = 'analysis_tasks';
  create index if not exists tasks_by_shelf
    on documents (owner, json_extract(data, '$.shelf'), json_extract(data, '$.created_at'))
    where collection = 'analysis_tasks';
  create index if not exists tasks_by_group on documents (owner, json_extract(data, '$.history_group_key'), day)
    where collection = 'analysis_tasks';
  create index if not exists messages_by_receiver on documents (json_extract(data, '$.receiver_id'))
    where collection = 'private_messages';
  create index if not exists messages_between_two
    on documents (owner, json_extract(data, '$.receiver_id'), json_extract(data, '$.created_at'))
    where collection = 'private_messages';
  create index if not exists documents_by_target on documents (collection, json_extract(data, '$.target_id'));
`;

/** Raised with each change after which older data can't be read any more. */
const VERSION = 1;

export class OtherVersion extends Error {}

export class Store {
  private readonly database: Database.Database;
  private readonly statements = new Map<string, Database.Statement>();

  constructor(dataFolder: string) {
    mkdirSync(dataFolder, { recursive: true });
    this.database = new Database(join(dataFolder, 'backend.db'), { timeout: 5000 });
    const { user_version: version } = this.database.prepare('pragma user_version').get() as {
      user_version: number;
    };
    // 0 is a new database, or one from before they were numbered.
    if (version !== 0 && version !== VERSION) throw new OtherVersion();
    this.database.exec(`pragma user_version = ${VERSION}`);
    this.database.exec('pragma journal_mode = wal; pragma synchronous = normal;');
    this.database.exec(SCHEMA);
  }

  get isOpen() {
    return this.database.open;
  }

  /** All that `work` writes is kept, or nothing when it throws. */
  transaction<T>(work: () => T): T {
    // Once it is closed, that question would end the whole process; the next line only throws.
    if (this.isOpen && this.database.inTransaction) return work();
    return this.database.transaction(work).immediate();
  }

  /** With an owner, the documents of other people can neither be read nor changed. */
  documents<T extends object>(of: Collection<T>, owner?: string) {
    return new Documents(this, of, owner);
  }

  /** Everything that a person has, by collection. */
  everythingOf(owner: string) {
    const sql = 'select collection, data from documents where owner = ? order by rowid';
    const rows = this.prepare(sql).all(owner) as { collection: string; data: string }[];
    return rows.map((row) => ({
      collection: row.collection,
      document: JSON.parse(row.data) as Stored<Record<string, unknown>>,
    }));
  }

  removeEverythingOf(owner: string) {
    this.prepare('delete from documents where owner = ?').run(owner);
  }

  /** All addresses below a folder that any document names. */
  addressesBelow(folder: string) {
    const sql = 'select data from documents where instr(data, ?)';
    const rows = this.prepare(sql).all(folder) as { data: string }[];
    const address = new RegExp(`${folder}[\\w.-]+`, 'g');
    return new Set(rows.flatMap(({ data }) => data.match(address) ?? []));
  }

  /** In every document that holds it. */
  replace(before: string, after: string) {
    const sql = 'update documents set data = replace(data, ?, ?) where instr(data, ?)';
    this.prepare(sql).run(before, after, before);
  }

  prepare(sql: string) {
    const known = this.statements.get(sql);
    if (known) return known;
    const statement = this.database.prepare(sql);
    this.statements.set(sql, statement);
    return statement;
  }

  close() {
    this.statements.clear();
    this.database.close();
  }
}

/** All but plain letters: of others SQLite knows no capitals, and signs may stand otherwise in JSON. */
const UNSURE = /[^\w \p{Lo}]|_/gu;

class Documents<T extends object> {
  constructor(
    private readonly store: Store,
    private readonly collection: Collection<T>,
    private readonly owner?: string,
  ) {}

  get(id: string) {
    return this.select({ where: { id } as Partial<Stored<T>> })[0];
  }

  /** For ids from outside: refuses what doesn't exist and what belongs to somebody else alike. */
  need(id: string) {
    const document = this.get(id);
    if (!document) throw this.missing();
    return document;
  }

  /** Removes a document whose id comes from outside. */
  take(id: string) {
    const document = this.need(id);
    this.remove(id);
    return document;
  }

  find(where: Partial<Stored<T>>) {
    return this.select({ where })[0];
  }

  /** Ordered by day, then by when they were first stored. */
  list(selection: Selection<T> = {}) {
    return this.select(selection);
  }

  /** Those with the latest `created_at` come first; reads no more than are wanted. */
  newest({ offset = 0, limit, ...selection }: Selection<T> & { offset?: number; limit: number }) {
    const order = `json_extract(data, '$.created_at') desc, rowid desc limit ? offset ?`;
    return this.select(selection, order, [limit, offset]);
  }

  /** The same one after the other, for whoever can't tell how many it takes. */
  *eachNewest(selection: Selection<T>, first = 200) {
    // Each reading passes over what came before, so there must be few of them.
    for (let offset = 0, limit = first; ; offset += limit, limit *= 3) {
      const some = this.newest({ ...selection, offset, limit });
      yield* some;
      if (some.length < limit) return;
    }
  }

  /** Adds a document, or replaces the one with the same id. */
  put(document: T & { id?: string; user_id?: string }): Stored<T> {
    const stored = {
      ...document,
      ...this.collection.marks?.(document),
      id: document.id ?? randomUUID(),
      user_id: this.owner ?? document.user_id ?? '',
    };
    const { changes } = this.store
      .prepare(
        `insert into documents (collection, id, owner, day, data) values (?, ?, ?, ?, ?)
         on conflict (collection, id) do update set day = excluded.day, data = excluded.data
         where owner = excluded.owner`,
      )
      .run(
        this.collection.name,
        stored.id,
        stored.user_id,
        this.collection.day?.(stored) ?? '',
        JSON.stringify(stored),
      );
    // The id is taken by somebody else's document.
    if (changes === 0) throw this.missing();
    return stored;
  }

  /** Tells whether there was one. */
  remove(id: string) {
    return this.removeAll({ where: { id } as Partial<Stored<T>> });
  }

  removeAll(selection: Selection<T>) {
    const [condition, values] = this.condition(selection);
    return this.store.prepare(`delete from documents ${condition}`).run(...values).changes > 0;
  }

  /** The days that have a document. */
  days() {
    const [condition, values] = this.condition({});
    const sql = `select distinct day from documents ${condition} order by day`;
    return (this.store.prepare(sql).all(...values) as { day: string }[]).map(({ day }) => day);
  }

  count(selection: Selection<T> = {}) {
    const [condition, values] = this.condition(selection);
    const sql = `select count(*) as count from documents ${condition}`;
    return (this.store.prepare(sql).get(...values) as { count: number }).count;
  }

  /** How many documents each person has. */
  countByOwner(selection: Selection<T>) {
    const [condition, values] = this.condition(selection);
    const sql = `select owner, count(*) as count from documents ${condition} group by owner`;
    const rows = this.store.prepare(sql).all(...values) as { owner: string; count: number }[];
    return new Map(rows.map(({ owner, count }) => [owner, count]));
  }

  private missing() {
    return refuse(404, this.collection.missing ?? '内容不存在或已被删除');
  }

  private select(selection: Selection<T>, order = 'day, rowid', more: unknown[] = []) {
    const [condition, values] = this.condition(selection);
    const sql = `select data from documents ${condition} order by ${order}`;
    const rows = this.store.prepare(sql).all(...values, ...more) as { data: string }[];
    return rows.map((row) => JSON.parse(row.data) as Stored<T>);
  }

  private condition({ day, from = day, to = day, where = {}, owners, mentioning }: Selection<T>) {
    // The name stands in the text, or the indexes of single collections wouldn't serve it.
    const conditions = [`collection = '${this.collection.name}'`];
    const values: unknown[] = [];
    const add = (condition: string, ...more: unknown[]) => {
      conditions.push(condition);
      values.push(...more);
    };
    if (this.owner !== undefined) add('owner = ?', this.owner);
    if (from !== undefined) add('day >= ?', from);
    if (to !== undefined) add('day <= ?', to);
    for (const [field, value] of Object.entries(where)) {
      // An unknown value must match nothing, not everything.
      if (field === 'id') add('id = ?', value ?? null);
      else if (field === 'user_id') add('owner = ?', value ?? null);
      // The field stands in the text, or no index would serve it. JSON's true is SQLite's 1.
      else
        add(
          `json_extract(data, '$.${field}') = ?`,
          typeof value === 'boolean' ? Number(value) : (value ?? null),
        );
    }
    // Of one person alone SQLite finds them by their index, however few they are among all others.
    if (owners?.length === 1) add('owner = ?', owners[0]);
    else if (owners) add('owner in (select value from json_each(?))', JSON.stringify(owners));
    if (mentioning) add('data like ?', `%${mentioning.replace(UNSURE, '%')}%`);
    return [`where ${conditions.join(' and ')}`, values] as const;
  }
}

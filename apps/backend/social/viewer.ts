import type { Person } from '@velmora/client';
import { type Account, accounts } from '../accounts/accounts';
import type { Context } from '../server/context';
import { refuse } from '../server/refusal';
import { blocks } from './blocks';

/**
 * What a person, or a guest, may see of others. Whatever hands out something of somebody else asks
 * here and nowhere else: lists, searches, pages and links. Make one for each request, as it remembers.
 */
export class Viewer {
  readonly id: string | undefined;
  private readonly people = new Map<string, Account | undefined>();
  private apart: Set<string> | undefined;

  constructor(private readonly context: Context) {
    this.id = context.user?.id;
  }

  isMe(id: string) {
    return id === this.id;
  }

  /** Somebody as everybody may know them; undefined once their account is deleted. */
  person(id: string): Person | undefined {
    const account = this.account(id);
    return account && { id, nickname: account.nickname, avatar: account.avatar };
  }

  /** One of the two has blocked the other. */
  isApartFrom(id: string) {
    this.apart ??= this.blockedEitherWay();
    return this.apart.has(id);
  }

  /** Whether they can have to do with each other: read, answer, follow, write. */
  meets(id: string) {
    return this.account(id) !== undefined && !this.isApartFrom(id);
  }

  /** Meals, exercise and posts, in lists as well as by their id, and dishes among them. */
  seesEntriesOf(id: string) {
    return this.isMe(id) || (this.meets(id) && this.account(id)!.public_records);
  }

  seesFavouritesOf(id: string) {
    return this.isMe(id) || (this.meets(id) && this.account(id)!.public_favorite_recipes);
  }

  /** Whether a search for people shows them. */
  finds(id: string) {
    return this.isMe(id) || (this.meets(id) && this.account(id)!.searchable);
  }

  /** For ids from outside: refuses whoever is gone or kept apart. */
  needPerson(id: string) {
    if (!this.account(id)) throw refuse(404, '用户不存在或已注销');
    if (this.isApartFrom(id)) throw refuse(403, '由于拉黑关系，无法进行此操作');
    return this.account(id)!;
  }

  private account(id: string) {
    if (!this.people.has(id)) this.people.set(id, this.context.all(accounts).get(id));
    return this.people.get(id);
  }

  private blockedEitherWay() {
    const { id, context } = this;
    if (!id) return new Set<string>();
    const byMe = context.all(blocks).list({ where: { user_id: id } });
    const ofMe = context.all(blocks).list({ where: { blocked_user_id: id } });
    return new Set([...byMe.map((block) => block.blocked_user_id), ...ofMe.map((block) => block.user_id)]);
  }
}

import type { ApiResponse } from './adapters';
import { isFromBackend } from './answers';

/** What an operation says of itself where it sends. */
export interface Meaning {
  /** Undoes something, as every deletion does: what was undone may be done once more. */
  takesBack?: boolean;
  /** What a second deletion doesn't find was deleted by the first, unless a 404 can only mean a wrong address. */
  mustBeFound?: boolean;
}

interface Sent extends Meaning {
  method?: string;
  path: string;
  body?: unknown;
}

type Exchange = (headers: Record<string, string>) => Promise<ApiResponse>;

const KEPT_MS = 2 * 60_000;

/**
 * Whoever got no answer tries again, though all may have been done the first time. By its key the
 * backend knows such a save, and what a second deletion doesn't find is deleted.
 */
export class LostAnswers {
  private readonly saves = new Map<string, Lost>();
  private readonly deletions = new Map<string, Lost>();

  constructor(private readonly newKey: () => string | undefined = () => undefined) {}

  async follow({ method, path, body, takesBack, mustBeFound }: Sent, exchange: Exchange) {
    if (method === 'DELETE' || takesBack) this.saves.clear();
    if (method === 'DELETE') {
      const again = take(this.deletions, path);
      const answer = await keptIfLost(this.deletions, path, '', exchange({}));
      const isGone = again !== undefined && answer.status === 404 && !mustBeFound;
      return isGone ? { ...answer, status: 200, data: null } : answer;
    }
    if (method !== 'POST') return exchange({});
    const save = path + JSON.stringify(body);
    const key = take(this.saves, save) ?? this.newKey();
    if (!key) return exchange({});
    return keptIfLost(this.saves, save, key, exchange({ 'Idempotency-Key': key }));
  }
}

interface Lost {
  key: string;
  at: number;
}

/** Two that are under way at the same time are two: nobody has waited for the first in vain. */
function take(lost: Map<string, Lost>, name: string) {
  const { key, at = 0 } = lost.get(name) ?? {};
  lost.delete(name);
  return Date.now() - at < KEPT_MS ? key : undefined;
}

async function keptIfLost(
  lost: Map<string, Lost>,
  name: string,
  key: string,
  exchange: Promise<ApiResponse>,
) {
  let answer: ApiResponse | undefined;
  try {
    answer = await exchange;
    return answer;
  } finally {
    if (!answer || !isFromBackend(answer)) lost.set(name, { key, at: Date.now() });
  }
}

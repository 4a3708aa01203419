/*
 * Stores one invite code with its time; a later code overwrites it, a blank one leaves it. Storage
 * failures on writing and clearing are swallowed.
 */
import { keyValueStore } from '../device/keyValueStore';
import { readJson, writeJson } from '../jsonStore';

const KEY = 'pending_friend_invite_code';
const VALID_MS = 2 * 60 * 60 * 1000;

type InviteSource = 'invite_page' | 'invite_login_handoff' | 'login_deep_link';

/** Keeps an invite code over the detour through sign-in, even if the app is closed on the way. */
export async function writePendingFriendInviteCode(code: string | undefined, source: InviteSource) {
  const trimmed = String(code ?? '').trim();
  if (trimmed) await writeJson(KEY, { code: trimmed, createdAt: Date.now(), source }).catch(() => {});
}

export async function readPendingFriendInviteCode() {
  const stored = (await readJson(KEY)) as { code?: unknown; createdAt?: unknown } | null;
  const code = String(stored?.code ?? '').trim();
  const createdAt = Number(stored?.createdAt);
  // A missing time becomes NaN and fails here; an age of exactly two hours still passes. What
  // fails is removed and reads as an empty string.
  if (code && createdAt > 0 && Date.now() - createdAt <= VALID_MS) return code;
  await clearPendingFriendInviteCode();
  return '';
}

export const clearPendingFriendInviteCode = () => keyValueStore.remove(KEY).catch(() => {});

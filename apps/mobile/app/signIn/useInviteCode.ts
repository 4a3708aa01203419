/*
 * Keeps one invite code up to date from route parameters, links and storage. A code from the
 * parameters or a link is also stored; the stored one is read only if the parameters hold none and
 * the way leads to 'InviteFriends'.
 */
import { useEffect, useState } from 'react';
import { links } from '../../shared/device/links';
import type { Routes } from '../../shared/navigation/routes';
import {
  readPendingFriendInviteCode,
  writePendingFriendInviteCode,
} from '../../shared/session/pendingInvite';
import { extractInviteCode } from './signInModel';

/** The invite code to hand over after signing in: from the caller, from a link, or kept from before. */
export function useInviteCode({ inviteCode, fi, redirectTo }: NonNullable<Routes['Login']>) {
  const given = (inviteCode?.trim() || fi?.trim()) ?? '';
  const [code, setCode] = useState(given);
  const [lastGiven, setLastGiven] = useState(given);
  // Set while rendering, so a new parameter counts before anything is drawn with the old code. An
  // empty one leaves the last code standing.
  if (given !== lastGiven) {
    setLastGiven(given);
    if (given) setCode(given);
  }

  useEffect(() => {
    if (given) {
      writePendingFriendInviteCode(given, 'invite_login_handoff');
    } else if (redirectTo === 'InviteFriends') {
      readPendingFriendInviteCode().then((kept) => kept && setCode(kept));
    }
  }, [given, redirectTo]);

  useEffect(() => {
    const take = (link: string | null) => {
      const found = extractInviteCode(link);
      if (!found) return;
      setCode(found);
      writePendingFriendInviteCode(found, 'login_deep_link');
    };
    links.first().then(take);
    return links.listen(take);
  }, []);

  return code;
}

import type { Routes, TabName } from '../navigation/routes';

type PendingAuthDestination =
  | { kind: 'tab'; tab: TabName }
  | { kind: 'circle-post-edit' }
  | { kind: 'invite-friends'; params: Routes['InviteFriends'] };

let pending: PendingAuthDestination | undefined;

/** Where to land after the next sign-in. Called without one, it forgets an earlier wish. */
export function rememberPendingAuthDestination(destination?: PendingAuthDestination) {
  pending = destination;
}

export function takePendingAuthDestination() {
  const destination = pending;
  pending = undefined;
  return destination;
}

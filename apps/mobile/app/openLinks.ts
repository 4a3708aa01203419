import { useEffect } from 'react';
import { links } from '../shared/device/links';
import { navigationRef } from '../shared/navigation/navigation';
import { linkDestinations, type LinkDestination } from './linkDestinations';

const forGuests = ['About', 'InviteFriends'];

/** What needs somebody signed in, or came before the first screen stood. */
const waiting = new Map<LinkDestination['kind'], LinkDestination>();
/** Unknown until the app has looked. */
let signedIn: boolean | undefined;

export function openLink(link: string | null) {
  const found = linkDestinations(link ?? '');
  for (const destination of found) {
    // Deleted first, so that the newest comes last and ends on top.
    waiting.delete(destination.kind);
    waiting.set(destination.kind, destination);
  }
  open(found);
}

/** Tried again whenever the session changes, and once the first screen stands. */
export function openWaitingLinks(isAuthenticated = signedIn) {
  signedIn = isAuthenticated;
  open([...waiting.values()]);
}

function open(destinations: LinkDestination[]) {
  if (!navigationRef.isReady()) return;
  for (const { kind, route, params } of destinations) {
    if (!signedIn && !forGuests.includes(route)) {
      // Whoever has scanned the code on a poster may never have seen this app.
      if (signedIn === false && kind !== 'page' && kind !== 'invite') {
        navigationRef.navigate('Login', { linkTo: kind });
      }
      continue;
    }
    // A guest's invite opens once more after signing in.
    if (signedIn || kind !== 'invite') waiting.delete(kind);
    // Or the next person to sign in here would accept it as well.
    if (signedIn && kind === 'invite') links.forgetFirst();
    // Each destination pairs a route with its own parameters, which the union of both can't show.
    navigationRef.navigate(route as 'RecordDetail', params as { recordId: string });
  }
}

/** Follows the links that open the app or reach it while it runs. */
export function useLinks() {
  useEffect(() => {
    links.first().then(openLink);
    return links.listen(openLink);
  }, []);
}

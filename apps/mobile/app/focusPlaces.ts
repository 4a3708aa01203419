/** A page that opens draws its first picture before. */
const SEEN_AFTER_MS = 250;

/**
 * For browsers: the keyboard and a screen reader begin a page at its title. Where they were on each page of the
 * stack is kept, to go on from there when one comes back.
 */
export function focusPlaces(depth: () => number) {
  const places: (HTMLElement | undefined)[] = [];
  let last = 0;

  const note = ({ target }: FocusEvent) => {
    places[depth()] = target as HTMLElement;
  };
  return {
    follow() {
      const now = depth();
      const place = places[now];
      // A sheet that has closed has already put it back.
      const isLost = document.activeElement === document.body;
      if (now < last && isLost && place?.isConnected) place.focus({ preventScroll: true });
      // The app itself begins at its top.
      if (now || last) setTimeout(() => depth() === now && goToTitle(), SEEN_AFTER_MS);
      places.length = Math.min(places.length, now + 1);
      last = now;
    },
    listen() {
      document.addEventListener('focusin', note);
      return () => document.removeEventListener('focusin', note);
    },
  };
}

/** Unless a field, a sheet or somebody has taken the focus already. */
function goToTitle() {
  if (document.activeElement !== document.body) return;
  const title = [...document.querySelectorAll<HTMLElement>('h1, h2')].find((heading) => heading.offsetParent);
  if (!title) return;
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
}

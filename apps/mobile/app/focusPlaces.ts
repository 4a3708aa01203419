/** For browsers: where the keyboard was on each page of the stack, to go on from there when one comes back. */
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
      places.length = Math.min(places.length, now + 1);
      last = now;
    },
    listen() {
      document.addEventListener('focusin', note);
      return () => document.removeEventListener('focusin', note);
    },
  };
}

const buttonAt = ({ target }: Event) =>
  target instanceof Element ? target.closest<HTMLElement>('[tabindex="0"]') : null;

/**
 * Browsers press what lies under the finger a moment after it has left: of a sheet that is still rising, another
 * button than the one that was touched, or what lies beside it.
 */
export function pressWhatWasTouched() {
  let touched: HTMLElement | null = null;
  const note = (event: PointerEvent) => {
    touched = event.type === 'pointerdown' && event.pointerType === 'touch' ? buttonAt(event) : null;
  };
  const press = (event: MouseEvent) => {
    // What a program clicks isn't meant by a finger.
    if (!event.isTrusted) return;
    const meant = touched;
    touched = null;
    if (!meant?.isConnected || meant === buttonAt(event)) return;
    event.stopImmediatePropagation();
    event.preventDefault();
    meant.click();
  };
  document.addEventListener('pointerdown', note, true);
  // The finger scrolls instead.
  document.addEventListener('pointercancel', note, true);
  document.addEventListener('click', press, true);
}

const CORNER = 18;
const BUMP = 33.5;
const FILLET = 8;

/** How far the raised button and its rim stand above the bar's own edge. */
export const BAR_TOP = 34;

/** The bar with its round corners and a rim that runs around the raised button in the middle. */
export function barOutline(width: number, height: number) {
  const middle = width / 2;
  const foot = Math.sqrt((BUMP + FILLET) ** 2 - FILLET ** 2);
  const share = BUMP / (BUMP + FILLET);
  const [touchX, touchY] = [foot * share, FILLET * share];
  return [
    `M0 ${height + 1}V${BAR_TOP + CORNER}`,
    `A${CORNER} ${CORNER} 0 0 1 ${CORNER} ${BAR_TOP}`,
    `H${middle - foot}`,
    `A${FILLET} ${FILLET} 0 0 0 ${middle - touchX} ${BAR_TOP - touchY}`,
    `A${BUMP} ${BUMP} 0 0 1 ${middle + touchX} ${BAR_TOP - touchY}`,
    `A${FILLET} ${FILLET} 0 0 0 ${middle + foot} ${BAR_TOP}`,
    `H${width - CORNER}`,
    `A${CORNER} ${CORNER} 0 0 1 ${width} ${BAR_TOP + CORNER}`,
    `V${height + 1}Z`,
  ].join('');
}

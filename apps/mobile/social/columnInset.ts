import { spacing } from '../shared/views/theme';

/** The edge of a list of people: on a wide window it stays a column in the middle. */
export const columnInset = (width: number) => (width < 760 ? spacing.lg : Math.max(24, (width - 680) / 2));

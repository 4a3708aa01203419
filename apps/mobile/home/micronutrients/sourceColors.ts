/**
 * Holds the bar colours for food and supplement amounts.
 */
export const sourceColors = { food: '#61ae8d', supplement: '#5d8fcb' };

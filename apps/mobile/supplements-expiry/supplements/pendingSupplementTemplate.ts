import type { SupplementTemplate } from '@velmora/client';

let picked: SupplementTemplate | undefined;

/** Hands what was picked in the catalogue to the form of a new supplement, once. */
export const pendingSupplementTemplate = {
  put(template: SupplementTemplate) {
    picked = template;
  },
  take() {
    const template = picked;
    picked = undefined;
    return template;
  },
};

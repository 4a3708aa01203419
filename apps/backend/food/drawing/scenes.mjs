/*
 * Merges ingredient and dish scenes; a dish replaces an ingredient with the same id.
 */
import { dishScenes } from './dishScenes.mjs';
import { ingredientScenes } from './ingredientScenes.mjs';

export const scenes = { ...ingredientScenes, ...dishScenes };

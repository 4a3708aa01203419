import type { Recipe } from '@velmora/client';

/** Names and notes may carry light markup, which people never see: each rule takes one kind of it away. */
const markup: [kind: RegExp, left: string][] = [
  [/```[\s\S]*?```/g, ' '],
  [/!\[([^\]]*)\]\([^)]*\)/g, '$1'],
  [/\[([^\]]+)\]\([^)]*\)/g, '$1'],
  [/<\/?[^>]+>/g, ' '],
  [/^\s{0,3}#{1,6}\s+/gm, ''],
  [/^\s*(?:[-*+]|\d+[.)])\s+/gm, ''],
  [/^\s*>\s?/gm, ''],
  [/(\*\*|__)(.+?)\1/g, '$2'],
  // Beside a digit they mean something: 3~4 分钟, 鸡蛋*2.
  [/(^|\D)(~~|[*_~`])(?!\d)([\s\S]+?)\2(?!\d)/g, '$1$3'],
  [/^[\s#>*_~`+-]+$/, ''],
  [/\s+/g, ' '],
];

export const formatRecipeDisplayText = (text?: string | null) =>
  markup.reduce((plain, [kind, left]) => plain.replace(kind, left), text ?? '').trim();

/** Without the marks that the page sets in front itself. */
export const formatRecipeTag = (tag: string) => formatRecipeDisplayText(tag).replace(/^[#\s]+/, '');

export const shownTags = ({ tags }: Recipe) => (tags ?? []).map(formatRecipeTag).filter(Boolean);

export const nameOf = ({ recipe_name }: Recipe) => formatRecipeDisplayText(recipe_name) || '未命名食谱';

/** In the title of a sheet, which tells what it is about. */
export const sheetNameOf = ({ recipe_name }: Recipe) => formatRecipeDisplayText(recipe_name) || '收藏食谱';

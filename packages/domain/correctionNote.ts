/** Begins the line in which the note of a correction tells what was changed in the list of foods. */
export const LIST_EDITS = '用户在列表中做了以下修改：';

/** Stands in the note of somebody who neither wrote nor changed anything. */
export const NOTHING_SAID = '用户发起了二次纠错，请结合当前食物列表重新分析。';

/** What the person wrote; the foods themselves tell the rest. */
export const typedWords = (note: string) =>
  note
    .split('\n')
    .filter((line) => !line.startsWith(LIST_EDITS) && line !== NOTHING_SAID)
    .join('\n')
    .trim();

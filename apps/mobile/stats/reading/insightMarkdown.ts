/**
 * Reads the light markup of an analysis in two steps. The first goes through the lines once and
 * gathers them into blocks, with an open paragraph or list taking in the lines that follow. The
 * second splits the text of a block into spans and is left to whoever shows it, so block texts
 * still contain their bold and underline markers.
 */
export type InsightBlock =
  | { type: 'heading'; text: string }
  | { type: 'list'; items: string[] }
  | { type: 'table'; headers: string[]; rows: string[][] }
  | { type: 'paragraph'; text: string };

interface InsightInlineSpan {
  text: string;
  strong?: true;
  underline?: true;
}

/**
 * Line ends are unified first, since otherwise blank lines with a carriage return wouldn't count
 * as a run of newlines.
 */
export const normalizeInsightText = (text: string) =>
  text
    .replace(/\r\n/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();

/**
 * The space after the mark is required: '#总结' and '1.5 公斤' stay plain text.
 */
const HEADING = /^\s{0,3}#{1,6}\s+/;
const ITEM = /^\s*(?:[-*+]|\d+[.)])\s+/;
/**
 * Applied in this order, once each, so '# - 总结' loses both marks, and so does '- 1. 多喝水'.
 */
const MARKERS = [/^\s{0,3}#{1,6}\s*/, /^\s*[-*+]\s+/, /^\s*\d+[.)]\s+/];

const withoutMarkers = (line: string) =>
  MARKERS.reduce((rest, marker) => rest.replace(marker, ''), line).trim();

/**
 * Outer pipes leave an empty cell at either end, which is removed; empty cells in between stay, so
 * '| a | | b |' has three.
 */
function cellsOf(line: string) {
  const cells = line.split('|').map((cell) => cell.trim());
  if (!cells[0]) cells.shift();
  if (!cells.at(-1)) cells.pop();
  return cells;
}

/**
 * The default covers the last line of a text, which has no next one.
 */
function isSeparator(line = '') {
  const cells = line.includes('|') ? cellsOf(line) : [];
  return cells.length > 0 && cells.every((cell) => /^:?-{2,}:?$/.test(cell));
}

/** Headings, lists, tables and paragraphs; anything else stays plain text. */
export function parseInsightMarkdown(text: string): InsightBlock[] {
  const lines = normalizeInsightText(text).split('\n');
  const blocks: InsightBlock[] = [];
  /** The paragraph or list that the next line may belong to. */
  let open: InsightBlock | undefined;
  // The open block is the same object that was pushed, so adding to it later changes the result in
  // place.
  const add = (block: InsightBlock, staysOpen = false) => {
    blocks.push(block);
    open = staysOpen ? block : undefined;
  };

  for (let at = 0; at < lines.length; at++) {
    const line = lines[at]!;
    if (!line.trim()) {
      open = undefined;
    } else if (line.includes('|') && isSeparator(lines[at + 1])) {
      // The table ends before the first line without a pipe; -1 means it runs to the end of the
      // text.
      const end = lines.findIndex((next, index) => index > at + 1 && !next.includes('|'));
      const rows = lines.slice(at + 2, end === -1 ? undefined : end).map(cellsOf);
      add({ type: 'table', headers: cellsOf(line), rows });
      // Skips the separator and the rows; the loop itself steps past the header. With the header
      // at 0 and one row, reading goes on at 3.
      at += 1 + rows.length;
    } else if (HEADING.test(line)) {
      add({ type: 'heading', text: withoutMarkers(line) });
    } else if (ITEM.test(line)) {
      if (open?.type === 'list') open.items.push(withoutMarkers(line));
      else add({ type: 'list', items: [withoutMarkers(line)] }, true);
    } else if (open?.type === 'paragraph') {
      open.text += `\n${line.trim()}`;
    } else {
      add({ type: 'paragraph', text: line.trim() }, true);
    }
  }
  return blocks;
}

/** Bold and underlined words. Markers don't nest. */
export function parseInsightInline(text: string): InsightInlineSpan[] {
  const spans: InsightInlineSpan[] = [];
  let rest = 0;
  // Each match takes the shortest stretch up to its closing marker and can't cross a line break.
  for (const match of text.matchAll(/<u>(.*?)<\/u>|__(.*?)__|\*\*(.*?)\*\*/g)) {
    const [whole, tagged, underscored, starred] = match;
    spans.push({ text: text.slice(rest, match.index) });
    // Compared with undefined because '****' captures an empty string, which is still the starred
    // case.
    if (starred === undefined) spans.push({ text: tagged ?? underscored ?? '', underline: true });
    else spans.push({ text: starred, strong: true });
    rest = match.index + whole.length;
  }
  spans.push({ text: text.slice(rest) });
  // Removes the empty pieces between adjacent markers and at both ends.
  return spans.filter((span) => span.text);
}

/*
 * Draws an analysis as native views. The text is first parsed into blocks, each block picks its
 * layout by type, and the words in paragraphs, headings, list items and table rows are then parsed
 * again for bold and underlined spans. Nothing is kept between renders, so the output follows from
 * the text alone.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { parseInsightInline, parseInsightMarkdown, type InsightBlock } from './insightMarkdown';

/** What an analysis has to say, in its own light markup. */
export function InsightMarkdownView({ text }: { text: string }) {
  // Indexes serve as keys because blocks have no identity of their own and hold no state that
  // could move to a neighbour.
  return (
    <View style={styles.blocks}>
      {parseInsightMarkdown(text).map((block, index) => (
        <Block key={index} block={block} />
      ))}
    </View>
  );
}

/**
 * Headings, lists and tables return early, which leaves only the paragraph for the last return. A
 * new block type with other fields needs its own branch before that.
 */
function Block({ block }: { block: InsightBlock }) {
  if (block.type === 'heading') {
    return (
      <Text role="heading" strong style={styles.heading}>
        <Spans text={block.text} />
      </Text>
    );
  }
  if (block.type === 'list') {
    // The bullet is drawn as a separate text so that wrapped lines stay aligned beside it, and it
    // is hidden from screen readers, which get the list roles instead.
    return (
      <View role="list" style={styles.list}>
        {block.items.map((item, index) => (
          <View key={index} role="listitem" style={styles.item}>
            <Text strong tone="brandText" aria-hidden>
              •
            </Text>
            <Text tone="textSecondary" style={styles.words}>
              <Spans text={item} />
            </Text>
          </View>
        ))}
      </View>
    );
  }
  if (block.type === 'table') return <Table {...block} />;
  return (
    <Text tone="textSecondary">
      <Spans text={block.text} />
    </Text>
  );
}

/**
 * Must stand inside a Text: plain spans are returned as bare strings, which React Native accepts
 * only there, and they take on the style of that parent.
 */
function Spans({ text }: { text: string }) {
  return parseInsightInline(text).map((span, index) =>
    span.strong || span.underline ? (
      <Text key={index} strong style={span.underline && styles.underlined}>
        {span.text}
      </Text>
    ) : (
      span.text
    ),
  );
}

/**
 * Rows may differ in length from the headers and from each other, so each is filled up to the
 * widest one.
 */
function Table({ headers, rows }: { headers: string[]; rows: string[][] }) {
  const palette = usePalette();
  // Two headers and a row of three cells make three columns, the third with an empty header. The 1
  // keeps a column even if all are empty.
  const columns = Math.max(1, headers.length, ...rows.map((row) => row.length));
  const cell = [styles.cell, { borderColor: palette.line }];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      aria-label="AI 洞察数据表，可横向滚动"
      style={styles.scroll}
    >
      <View style={[styles.table, { borderColor: palette.line, backgroundColor: palette.card }]}>
        <View style={[styles.row, { backgroundColor: palette.selected }]}>
          {Array.from({ length: columns }, (_, column) => (
            <View key={column} style={cell}>
              <Text size="sm" strong>
                {headers[column]}
              </Text>
            </View>
          ))}
        </View>
        {rows.map((row, index) => (
          <View key={index} style={styles.row}>
            {Array.from({ length: columns }, (_, column) => (
              <View key={column} style={cell}>
                <Text size="sm" tone="textSecondary">
                  <Spans text={row[column] ?? ''} />
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Every row is laid out on its own, so only a fixed width keeps the columns in line. Three columns
 * take 354, and what exceeds the screen is scrolled to.
 */
const COLUMN = 118;

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  heading: { fontSize: 16, marginTop: 6, marginBottom: 2 },
  list: { gap: 6 },
  item: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
  underlined: { textDecorationLine: 'underline' },
  scroll: { marginVertical: 8, flexGrow: 0 },
  table: { borderWidth: 1, borderRadius: radius.md, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cell: {
    width: COLUMN,
    minHeight: 48,
    paddingHorizontal: 10,
    paddingVertical: 9,
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});

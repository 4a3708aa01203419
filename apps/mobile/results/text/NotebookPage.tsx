/*
 * Draws a ruled notebook page as a header, with a title and a book icon laid over it. Everything
 * on it is positioned absolutely within a fixed height, so the page doesn't grow with its content.
 */
import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';

/**
 * The exported offset follows from this: 88 - 168 = -80, so an overlap of 80 leaves 88 of the page
 * uncovered.
 */
const HEIGHT = 168;
/**
 * Distances from the top, 34 apart. Each is also a React key, so none may occur twice, and one
 * past 168 would fall off the page.
 */
const LINES = [18, 52, 86, 120, 154];

/** So much of it stays in view above the first card. */
export const notebookShown = 88 - HEIGHT;

/** Stands where a photographed meal has its photo. */
export function NotebookPage() {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const { paper, line, margin } = isDark ? night : day;
  return (
    <View style={[styles.page, { backgroundColor: paper }]}>
      {LINES.map((top) => (
        <View key={top} style={[styles.line, { top, backgroundColor: line }]} />
      ))}
      <View style={[styles.margin, { backgroundColor: margin }]} />
      <Text size="xl" style={styles.title}>
        文字记录分析
      </Text>
      <View style={[styles.disc, { backgroundColor: palette.card }]}>
        <Icon name="book-open" size={26} color={palette.brandText} />
      </View>
    </View>
  );
}

/**
 * Both sets need the same three keys, because the page picks one set and takes paper, line and
 * margin from it.
 */
const day = { paper: '#e2f0e7', line: '#c3e0d3', margin: '#eeb29c' };
const night = { paper: '#14201c', line: '#22332d', margin: '#6b4638' };

const styles = StyleSheet.create({
  page: { height: HEIGHT },
  line: { position: 'absolute', left: 0, right: 0, height: 1 },
  margin: { position: 'absolute', top: 0, bottom: 0, left: 44, width: 1 },
  title: { position: 'absolute', top: 20, left: 58 },
  disc: {
    position: 'absolute',
    top: 16,
    right: 24,
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

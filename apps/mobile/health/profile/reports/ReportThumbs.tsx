/*
 * Lays out report pages as a wrapping grid of pictures, at most as many as may be uploaded at
 * once. Callers choose between tall numbered pages and small squares; the order of the addresses
 * gives the numbers.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Text } from '../../../shared/views/Text';
import { figureFont, radius, spacing } from '../../../shared/views/theme';
import { MOST_REPORT_PHOTOS } from './reportPhotos';

interface ReportThumbsProps {
  urls: string[];
  /** Tall pages with their number, or small squares. */
  numbered?: boolean;
}

export function ReportThumbs({ urls, numbered }: ReportThumbsProps) {
  const palette = usePalette();
  // Each tile is one element to a screen reader, labelled with its position from 1. The picture's
  // own label is empty and the number hidden, so that the page isn't announced twice.
  return (
    <View style={styles.grid}>
      {urls.slice(0, MOST_REPORT_PHOTOS).map((uri, index) => (
        <View
          key={uri}
          accessible
          role="img"
          aria-label={`第 ${index + 1} 张体检报告`}
          style={[numbered ? styles.page : styles.square, { backgroundColor: palette.soft }]}
        >
          <Image source={{ uri }} contentFit="cover" accessibilityLabel="" style={styles.fill} />
          {numbered ? (
            <View aria-hidden style={styles.number}>
              <Text size="xs" style={styles.numberText}>
                {index + 1}
              </Text>
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

/**
 * Three pages take 94.5% of a row and four squares 92%; the rest has to hold the gaps between
 * them, or the last tile wraps. Nine pages then make three full rows.
 */
const styles = StyleSheet.create({
  grid: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  page: { width: '31.5%', aspectRatio: 0.8, borderRadius: radius.md, overflow: 'hidden' },
  square: { width: '23%', aspectRatio: 1, borderRadius: radius.md, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  number: {
    position: 'absolute',
    left: 8,
    top: 8,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(31, 41, 55, 0.7)',
  },
  numberText: { color: '#ffffff', fontFamily: figureFont.strong },
});

/*
 * Heads a round with its number, a title with a hint, and the pictures it is about. Video rounds
 * show numbered key frames three to a row, photo rounds their two angles side by side. Without
 * pictures only the words remain.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import type { PrecisionRound } from './roundModel';

/**
 * Matched to the pictures by position: the view from above comes first, the slanted one second. A
 * photo round may have no more than two, since a third would find no name and fail.
 */
const angleNames = [
  { caption: '俯拍', spoken: '俯拍照片' },
  { caption: '45° 斜拍', spoken: '45度斜拍照片' },
];

interface RoundHeadProps {
  round: PrecisionRound;
  title: string;
  hint: string;
}

/** Which round it is, and the pictures it is about. */
export function RoundHead({ round, title, hint }: RoundHeadProps) {
  const palette = usePalette();
  const { width } = useWindowDimensions();
  const inARow = round.isVideo ? 3 : 2;
  // Takes off the page's padding and the gaps, then rounds down so that a row never overflows and
  // wraps early. With a width of 390, padding of 16 and gaps of 8, two pictures get 175 each and
  // three get 114.
  const side = Math.floor((width - 2 * spacing.lg - (inARow - 1) * spacing.sm) / inARow);
  return (
    <View>
      <Text size="sm" strong tone="brandText">{`精准模式 · 第 ${round.number} 轮`}</Text>
      <TitleAndHint size="xl" title={title} hint={hint} />
      {round.pictures.length ? (
        <View style={styles.pictures}>
          {round.pictures.map((uri, index) => {
            // Counts from one: the picture at index 0 is 关键帧 1.
            const frame = `关键帧 ${index + 1}`;
            const { caption, spoken } = round.isVideo
              ? { caption: frame, spoken: frame }
              : angleNames[index]!;
            return (
              <View key={uri} style={{ width: side }}>
                <Image
                  source={{ uri }}
                  contentFit="cover"
                  accessible
                  accessibilityLabel={spoken}
                  style={[styles.picture, { backgroundColor: palette.track }]}
                />
                <Text size="xs" tone="textSecondary" style={styles.caption} aria-hidden>
                  {caption}
                </Text>
              </View>
            );
          })}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.md },
  picture: { width: '100%', aspectRatio: 1, borderRadius: radius.md },
  caption: { marginTop: 4, textAlign: 'center' },
});

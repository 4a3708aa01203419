/*
 * Lays the key frames of a video out like film, three to a strip with a row of holes above and
 * below. The list of strips holds just the place of each strip's first frame, and a picture finds
 * its frame by that place plus its column. The same place numbers the caption. Tapping a picture
 * stores its place, which tells `PhotoPreview` where to start.
 */
import type { CaptureView } from '@velmora/client';
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoPreview } from '../../shared/photos/PhotoPreview';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

const IN_A_STRIP = 3;
const HOLES = 15;

/**
 * The default covers a missing time, which reads as 0.0; 2540 ms reads as 2.5.
 */
const seconds = (ms = 0) => (ms / 1000).toFixed(1);

/** What will be analysed in place of photos. */
export function KeyFrames({ frames, durationMs }: { frames: CaptureView[]; durationMs: number }) {
  // Counts over all frames, not within a strip. Place 0 is a real choice, so nothing chosen is
  // `undefined` and not 0.
  const [previewed, setPreviewed] = useState<number>();
  // Five frames give ceil(5 / 3) = 2 strips, starting at 0 and 3. No frames give no strip.
  const strips = Array.from({ length: Math.ceil(frames.length / IN_A_STRIP) }, (_, row) => row * IN_A_STRIP);
  return (
    <View>
      <View style={styles.head}>
        <Text strong role="heading">{`已提取 ${frames.length} 个关键帧`}</Text>
        <Text size="sm" tone="textSecondary">{`${seconds(durationMs)} 秒`}</Text>
      </View>
      <View style={styles.strips}>
        {strips.map((first) => (
          <View key={first} style={styles.strip}>
            <Holes />
            <View style={styles.frames}>
              {Array.from({ length: IN_A_STRIP }, (_, column) => {
                const place = first + column;
                const frame = frames[place];
                // The last strip may run past the frames: with five of them, place 5 finds none.
                // An empty box then fills the column, else the two pictures left would grow to
                // half the width each.
                return frame ? (
                  <Touchable
                    key={place}
                    label={`查看第 ${place + 1} 个关键帧，${seconds(frame.timestamp_ms)} 秒`}
                    onPress={() => setPreviewed(place)}
                    style={styles.frame}
                  >
                    <Image source={{ uri: frame.image_url }} contentFit="cover" style={styles.picture} />
                    <View style={styles.caption}>
                      <Text
                        size="xs"
                        style={styles.time}
                      >{`${place + 1} · ${seconds(frame.timestamp_ms)}s`}</Text>
                    </View>
                  </Touchable>
                ) : (
                  <View key={place} style={styles.frame} />
                );
              })}
            </View>
            <Holes />
          </View>
        ))}
      </View>
      <Text size="sm" tone="textSecondary" style={styles.note}>
        系统会综合关键帧判断高度、遮挡和尺度；原视频处理后即删除。
      </Text>
      <PhotoPreview
        photos={frames.map(({ image_url }) => image_url)}
        start={previewed}
        onClose={() => setPreviewed(undefined)}
        label={() => '视频关键帧大图'}
      />
    </View>
  );
}

/**
 * The holes are mere decoration, so a screen reader passes over them. `space-between` spreads them
 * over whatever width the strip has.
 */
const Holes = () => (
  <View aria-hidden style={styles.holes}>
    {Array.from({ length: HOLES }, (_, index) => (
      <View key={index} style={styles.hole} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: spacing.xl,
    marginBottom: spacing.sm,
  },
  strips: { gap: spacing.sm },
  // Film is dark in the light too.
  strip: { backgroundColor: '#33433d', borderRadius: radius.md, paddingHorizontal: 6 },
  holes: { height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hole: { width: 9, height: 6, borderRadius: 2, backgroundColor: '#f9fafb' },
  frames: { flexDirection: 'row', gap: 6 },
  frame: { flex: 1, aspectRatio: 1, borderRadius: 6, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  caption: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 7,
    backgroundColor: 'rgba(31, 41, 55, 0.62)',
  },
  time: { color: '#ffffff', fontFamily: figureFont.regular },
  note: { marginTop: spacing.sm },
});

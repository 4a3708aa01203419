import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '../views/Text';
import { figureFont } from '../views/theme';
import { PhotoPager } from './PhotoPager';
import { PhotoPreview } from './PhotoPreview';

interface PhotoStripProps {
  photos: string[];
  width: number;
  height: number;
  label: (number: number) => string;
  /** Of a photo over the whole screen. */
  previewLabel: (number: number) => string;
  /** As in `PhotoPreview`. */
  withEnds?: boolean;
  /** In which corner it is told how many photos there are. */
  countStyle: StyleProp<ViewStyle>;
}

/** The photos of a meal, one at a time; a touch shows them over the whole screen. */
export function PhotoStrip({
  photos,
  width,
  height,
  label,
  previewLabel,
  withEnds,
  countStyle,
}: PhotoStripProps) {
  const [shown, setShown] = useState(0);
  const [previewed, setPreviewed] = useState<number>();
  return (
    <>
      <PhotoPager
        photos={photos}
        width={width}
        height={height}
        fit="cover"
        shown={shown}
        onTurn={setShown}
        label={label}
        onPress={() => setPreviewed(shown)}
      />
      {photos.length > 1 ? (
        <View style={[styles.count, countStyle]} aria-hidden>
          <Text size="sm" style={styles.countText}>{`${shown + 1}/${photos.length}`}</Text>
        </View>
      ) : null}
      <PhotoPreview
        photos={photos}
        start={previewed}
        onClose={() => setPreviewed(undefined)}
        label={previewLabel}
        withEnds={withEnds}
      />
    </>
  );
}

const styles = StyleSheet.create({
  count: {
    position: 'absolute',
    height: 24,
    borderRadius: 12,
    paddingHorizontal: 10,
    justifyContent: 'center',
    backgroundColor: 'rgba(31, 41, 55, 0.6)',
    pointerEvents: 'none',
  },
  countText: { color: '#ffffff', fontFamily: figureFont.strong },
});

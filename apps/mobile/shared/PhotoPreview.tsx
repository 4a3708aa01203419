/*
 * Shows a set of photos in a fading overlay, with a close button and, for more than one photo,
 * arrows and a counter. The outer component decides whether anything is mounted and remembers the
 * starting photo for the fade-out. The inner one keeps the position: arrows only scroll the pager,
 * and the pager's `onTurn` then updates the counter.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from './Icon';
import { Overlay } from './OverlayHost';
import { PhotoPager } from './PhotoPager';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { spacing } from './theme';
import { useAppear } from './useAppear';
import { useReducedMotion } from './useReducedMotion';

interface PhotoPreviewProps {
  photos: string[];
  /** Where it opens; closed without it. */
  start?: number;
  onClose: () => void;
  label: (number: number) => string;
}

/** Photos over the whole screen, each as large as it fits. */
export function PhotoPreview({ photos, start, onClose, label }: PhotoPreviewProps) {
  const { progress, gone } = useAppear(start !== undefined);
  // Closing makes `start` undefined while the fade still needs a photo, so the last one is kept.
  // It is set during render, before anything is drawn with the old value, and the comparison keeps
  // that from looping.
  const [last, setLast] = useState(start);
  if (start !== undefined && start !== last) setLast(start);
  if (gone || last === undefined) return null;
  return (
    <Overlay kind="sheet" onDismiss={onClose}>
      <Animated.View style={[styles.page, { opacity: progress }]}>
        <Pages photos={photos} start={last} onClose={onClose} label={label} />
      </Animated.View>
    </Overlay>
  );
}

function Pages({ photos, start, onClose, label }: PhotoPreviewProps & { start: number }) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const still = useReducedMotion();
  const pager = useRef<ScrollView>(null);
  // Takes `start` only when mounted. Once the preview is gone this component is unmounted, so the
  // next opening begins at its own photo.
  const [shown, setShown] = useState(start);
  // Holds the index for the effect below. As a ref it needn't be among the effect's dependencies,
  // so turning a page doesn't scroll a second time.
  const showAgain = useRef(start);

  // Also after the phone was turned.
  useEffect(() => {
    // Offsets depend on the width: photo 2 lies at 780 when a page is 390 wide, but at 1688 when
    // it is 844. It jumps, as this is no turn of the page.
    pager.current?.scrollTo({ x: showAgain.current * width, animated: false });
  }, [width]);

  const turn = (by: number) => {
    // Adding the length keeps the remainder from going negative: with 5 photos, back from 0 gives
    // (0 - 1 + 5) % 5 = 4, and on from 4 gives 10 % 5 = 0. In both cases `next` differs from
    // `shown + by`, so the pager jumps.
    const next = (shown + by + photos.length) % photos.length;
    // Round the end there is nothing to glide past.
    pager.current?.scrollTo({ x: next * width, animated: !still && next === shown + by });
  };
  return (
    <>
      <PhotoPager
        ref={pager}
        photos={photos}
        width={width}
        height={height}
        fit="contain"
        shown={shown}
        onTurn={(index) => {
          showAgain.current = index;
          setShown(index);
        }}
        label={label}
      />
      <View style={[styles.close, { top: Math.max(insets.top, spacing.md) }]}>
        <RoundButton icon="close" label="关闭图片预览" onPress={onClose} />
      </View>
      {photos.length > 1 ? (
        <View style={[styles.foot, { bottom: Math.max(insets.bottom, spacing.lg) }]}>
          <RoundButton icon="caret-left-bold" label="上一张" onPress={() => turn(-1)} />
          <Text strong style={styles.count}>{`${shown + 1}/${photos.length}`}</Text>
          <RoundButton icon="caret-right-bold" label="下一张" onPress={() => turn(1)} />
        </View>
      ) : null}
    </>
  );
}

/**
 * White on a translucent disc, independent of the palette, because the page behind it is black in
 * both schemes.
 */
function RoundButton({ icon, ...props }: { icon: IconName; label: string; onPress: () => void }) {
  return (
    <Touchable {...props} style={styles.button}>
      <Icon name={icon} size={20} color="#ffffff" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
  close: { position: 'absolute', right: spacing.lg },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  foot: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
  },
  count: { color: '#ffffff', minWidth: 44, textAlign: 'center' },
});

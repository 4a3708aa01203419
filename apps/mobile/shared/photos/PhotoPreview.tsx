/*
 * Lays a black, fading layer over the whole screen with the photos in a pager, a close button and,
 * for more than one photo, two round buttons that turn them. The outer component decides from
 * `start` whether the layer is there and falls back on the last start while it fades out. The
 * inner component goes away with the layer, so the next opening begins with fresh state. It holds
 * the current page twice: as state for the count and the buttons, and as a ref that tells where
 * the next tap or a new width leads.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '../overlays/OverlayHost';
import { useLast } from '../useLast';
import { Icon, type IconName } from '../views/Icon';
import { Text } from '../views/Text';
import { spacing } from '../views/theme';
import { Touchable } from '../views/Touchable';
import { useAppear } from '../views/useAppear';
import { useReducedMotion } from '../views/useReducedMotion';
import { PhotoPager } from './PhotoPager';

interface PhotoPreviewProps {
  photos: string[];
  /** Where it opens; closed without it. */
  start?: number;
  onClose: () => void;
  label: (number: number) => string;
  /** Turning ends at the first and the last photo instead of going round, and the count is always shown. */
  withEnds?: boolean;
  /** Stands above the photos, before their count. */
  title?: string;
  /** What they are called in the buttons that turn them. */
  noun?: string;
}

/** Photos over the whole screen, each as large as it fits. */
export function PhotoPreview({ start, ...props }: PhotoPreviewProps) {
  // Compared with undefined, since 0 is a valid start: it opens the first photo.
  const { progress, gone } = useAppear(start !== undefined);
  const last = useLast(start);
  // Stands after both hooks, which have to run in every render. Before the first opening there is
  // no last start, so nothing is drawn.
  if (gone || last === undefined) return null;
  return (
    <Overlay kind="sheet" label={props.title ?? '图片预览'} onDismiss={props.onClose}>
      <Animated.View style={[styles.page, { opacity: progress }]}>
        <Pages start={last} {...props} />
      </Animated.View>
    </Overlay>
  );
}

function Pages({
  photos,
  start,
  onClose,
  label,
  withEnds,
  title,
  noun = '照片',
}: PhotoPreviewProps & { start: number }) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const still = useReducedMotion();
  const pager = useRef<ScrollView>(null);
  const [shown, setShown] = useState(start);
  // The page last asked for or reached. A ref changes at once, without a render, so two quick taps
  // from page 0 lead to page 2 even while `shown` is still 0.
  const showAgain = useRef(start);

  // Also after the phone was turned.
  useEffect(() => {
    // The offset is counted in page widths, so it has to be set anew when the width changes: page
    // 2 lies at 800 when a page is 400 wide, but at 1600 when it is 800 wide. The first run, on
    // mount, goes to the start page without gliding.
    pager.current?.scrollTo({ x: showAgain.current * width, animated: false });
  }, [width]);

  const turn = (by: number) => {
    // Where the last tap leads, although the pages may still be gliding there.
    const from = showAgain.current;
    // Adding the length keeps the remainder from going below zero. With 3 photos, one back from 0
    // gives (0 - 1 + 3) % 3 = 2, and one on from 2 gives 3 % 3 = 0.
    const next = (from + by + photos.length) % photos.length;
    showAgain.current = next;
    // Round the end there is nothing to glide past.
    pager.current?.scrollTo({ x: next * width, animated: !still && next === from + by });
  };
  const several = photos.length > 1;
  // Stands beside the title with `withEnds`, otherwise between the two buttons; there a single
  // photo has no count, because the whole foot is left out.
  const count = <Text strong style={styles.count}>{`${shown + 1}/${photos.length}`}</Text>;
  const top = Math.max(insets.top, spacing.md);
  const what = withEnds ? noun : '';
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
          // A swipe has to move the ref too, or the next tap would count from the page where the
          // buttons last led.
          showAgain.current = index;
          setShown(index);
        }}
        label={label}
      />
      {withEnds ? (
        <View style={[styles.head, { top }]}>
          {title ? (
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          ) : null}
          {count}
        </View>
      ) : null}
      <View style={[styles.close, { top }]}>
        <RoundButton icon="close" label="关闭图片预览" onPress={onClose} />
      </View>
      {several ? (
        <View style={[styles.foot, { bottom: Math.max(insets.bottom, spacing.lg) }]}>
          <RoundButton
            icon="caret-left-bold"
            label={`上一张${what}`}
            disabled={withEnds && shown === 0}
            onPress={() => turn(-1)}
          />
          {withEnds ? null : count}
          <RoundButton
            icon="caret-right-bold"
            label={`下一张${what}`}
            disabled={withEnds && shown === photos.length - 1}
            onPress={() => turn(1)}
          />
        </View>
      ) : null}
    </>
  );
}

interface RoundButtonProps {
  icon: IconName;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The rest of the props go to the touch area as they are; `disabled` also dims the icon here.
 */
function RoundButton({ icon, ...props }: RoundButtonProps) {
  return (
    <Touchable {...props} style={styles.button}>
      <Icon name={icon} size={20} color={props.disabled ? 'rgba(255, 255, 255, 0.4)' : '#ffffff'} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
  head: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: '64%',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { color: '#ffffff', flexShrink: 1 },
  close: { position: 'absolute', right: spacing.lg },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    // Dark enough for white signs on a white plate.
    backgroundColor: 'rgba(15, 23, 42, 0.62)',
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

/*
 * Slides a panel up from the bottom edge over a darkened page. `visible` drives one animation,
 * whose progress both fades the mask and moves the panel, and the sheet stays mounted until the
 * way out is finished. Touching the mask, the button beside the title or dismissing the overlay
 * only calls `onClose`; the sheet leaves when the parent then changes `visible`.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from './ColorScheme';
import { Icon } from './Icon';
import { Overlay } from './OverlayHost';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { radius, spacing } from './theme';
import { useAppear } from './useAppear';

interface SheetProps {
  /**
   * The parent keeps rendering the sheet and turns this to false; taking the sheet out of the tree
   * would cut off the closing animation.
   */
  visible: boolean;
  onClose: () => void;
  /**
   * Without a title there is no close button either, only the mask and the overlay's own way to
   * dismiss.
   */
  title?: string;
  /** What a screen reader says for the button beside the title. */
  closeLabel?: string;
  /**
   * Drawn as given also while the sheet slides away, so content that the parent empties on closing
   * disappears before the sheet does.
   */
  children: ReactNode;
  /** Stays below the part that scrolls. */
  footer?: ReactNode;
  /** Replaces the sheet's own surface, for a sheet that looks the same in both schemes. */
  surface?: string;
}

export function Sheet({
  visible,
  onClose,
  title,
  closeLabel = '关闭',
  children,
  footer,
  surface,
}: SheetProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  const { progress, gone } = useAppear(visible);
  // Stands after the hooks, which have to run in the same order on every render.
  if (gone) return null;

  // At progress 0 the panel is 420 below its place, at 0.5 it is 210 below, and at 1 it has
  // arrived.
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [420, 0] });
  // The keyboard view lies over the mask, and `box-none` lets touches beside the panel fall
  // through to it. The bottom padding is the larger of the inset and the spacing, not their sum.
  // With "handled", a button in the content reacts to the first tap even while the keyboard is
  // open.
  return (
    <Overlay kind="sheet" onDismiss={onClose}>
      <Animated.View style={[styles.mask, { opacity: progress }]}>
        <Pressable style={styles.fill} onPress={onClose} aria-label="关闭" tabIndex={-1} />
      </Animated.View>
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={styles.place}
        pointerEvents="box-none"
      >
        <Animated.View
          style={[
            styles.sheet,
            { backgroundColor: surface ?? palette.sheet, paddingBottom: Math.max(insets.bottom, spacing.lg) },
            { transform: [{ translateY: rise }] },
          ]}
        >
          <View style={[styles.grip, { backgroundColor: palette.handle }]} />
          {title ? (
            <View style={styles.title}>
              <Text size="lg" role="heading" numberOfLines={1} style={styles.titleText}>
                {title}
              </Text>
              <Touchable label={closeLabel} onPress={onClose} style={styles.close}>
                <Icon name="close" size={20} color={palette.textSecondary} />
              </Touchable>
            </View>
          ) : null}
          <ScrollView
            style={styles.content}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            alwaysBounceVertical={false}
          >
            {children}
          </ScrollView>
          {footer ? <View style={styles.footer}>{footer}</View> : null}
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/**
 * The content doesn't grow but may shrink: a short sheet is only as high as it needs, while a long
 * one stops at 88% and scrolls, with title and footer staying in view.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  place: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  sheet: {
    width: '100%',
    maxWidth: 560,
    maxHeight: '88%',
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    paddingTop: spacing.sm,
  },
  grip: { width: 36, height: 4, borderRadius: 2, alignSelf: 'center', marginBottom: spacing.sm },
  title: { height: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.xl },
  titleText: { flex: 1 },
  close: { width: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 0, flexShrink: 1, paddingHorizontal: spacing.xl },
  footer: { paddingHorizontal: spacing.xl, paddingTop: spacing.lg },
});

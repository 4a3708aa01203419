import { useState, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSpoken } from '../device/useSpoken';
import { usePalette } from '../views/ColorScheme';
import type { IconName } from '../views/Icon';
import { Text } from '../views/Text';
import { palettes, radius, spacing } from '../views/theme';
import { Touchable } from '../views/Touchable';
import { useAppear } from '../views/useAppear';
import { Overlay } from './OverlayHost';
import { SheetTitle } from './SheetTitle';
import { usePullDown } from './usePullDown';

interface SheetProps {
  visible: boolean;
  onClose: () => void;
  title?: string;
  /** What a screen reader calls a sheet that has no title, or one of its own. */
  label?: string;
  icon?: IconName;
  /** The title stands in the middle, over signs in a row. */
  centred?: boolean;
  /** What the sheet is for, in a line below its title. */
  hint?: string;
  /** While it saves, nothing closes it. */
  busy?: boolean;
  /** Higher than other sheets, and not closed by a touch beside it: what was typed would be lost. */
  form?: boolean;
  /** Which of the children stays at the top while the others scroll under it. */
  stickyChild?: number;
  /** How far the content has been scrolled. */
  onScroll?: (offset: number) => void;
  /** What a screen reader says for the button beside the title. */
  closeLabel?: string;
  /** A word in place of the cross, where a choice counts at once. */
  closeText?: string;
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
  label = title ?? '',
  icon,
  centred,
  hint,
  busy = false,
  form = false,
  stickyChild,
  onScroll,
  closeLabel = '关闭',
  closeText,
  children,
  footer,
  surface,
}: SheetProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { progress, gone } = useAppear(visible);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const close = busy ? () => {} : onClose;
  const pull = usePullDown(close);
  // A title is read out by itself.
  useSpoken(visible && !title ? label : undefined);
  if (gone) return null;

  const cutOff = length > room + 1;
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [420, 0] });
  return (
    <Overlay kind="sheet" label={label} onDismiss={close}>
      <Animated.View style={[styles.mask, { opacity: progress }]}>
        {form ? null : <Pressable style={styles.fill} onPress={close} aria-hidden tabIndex={-1} />}
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={styles.place} pointerEvents="box-none">
        <Animated.View
          style={[
            styles.sheet,
            { backgroundColor: surface ?? palette.sheet, paddingBottom: Math.max(insets.bottom, spacing.lg) },
            form && { maxHeight: width < 390 ? '94%' : '90%' },
            { transform: [{ translateY: Animated.add(rise, pull.offset) }] },
          ]}
        >
          <View {...(form ? null : pull.handlers)}>
            {form ? null : (
              <Touchable
                // Beside a title stands another button that says the same.
                {...(title ? { 'aria-hidden': true, tabIndex: -1 } : { label: closeLabel })}
                onPress={close}
                disabled={busy}
                hitSlop={{ top: 4, bottom: 12 }}
                style={[styles.gripPlace, !title && styles.alone]}
              >
                <View
                  style={[styles.grip, { backgroundColor: surface ? palettes.light.handle : palette.handle }]}
                />
              </Touchable>
            )}
            {title ? (
              <SheetTitle
                title={title}
                icon={icon}
                centred={centred}
                closeLabel={closeLabel}
                closeText={closeText}
                busy={busy}
                onClose={close}
              />
            ) : null}
          </View>
          {hint ? (
            <Text size="sm" tone="textSecondary" style={styles.hint}>
              {hint}
            </Text>
          ) : null}
          <ScrollView
            style={styles.content}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            alwaysBounceVertical={false}
            stickyHeaderIndices={stickyChild === undefined ? undefined : [stickyChild]}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent }) => onScroll?.(nativeEvent.contentOffset.y)}
            onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
            onContentSizeChange={(_width, height) => setLength(height)}
          >
            {children}
          </ScrollView>
          {footer ? (
            <View style={[styles.footer, { borderColor: cutOff ? palette.divider : 'transparent' }]}>
              {footer}
            </View>
          ) : null}
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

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
  // The whole strip above the title takes the tap.
  gripPlace: { marginTop: -spacing.sm, paddingTop: spacing.sm, alignItems: 'center' },
  alone: { paddingBottom: spacing.sm },
  grip: { width: 36, height: 4, borderRadius: 2 },
  hint: { paddingHorizontal: spacing.xl, marginTop: -10, marginBottom: spacing.md },
  content: { flexGrow: 0, flexShrink: 1, paddingHorizontal: spacing.xl },
  footer: {
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.lg,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});

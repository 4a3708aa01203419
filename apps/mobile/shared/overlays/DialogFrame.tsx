/*
 * Draws a dialog's card in the middle of a dimming mask and holds no state of its own. The words,
 * the buttons and the opacity come in as props, and a press beside the card goes out through
 * `onDismiss`. Since the opacity sits on the outermost view, mask and card fade as one.
 */
import type { ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { PaletteProvider } from '../views/ColorScheme';
import { KindSign } from '../views/KindSign';
import { Text } from '../views/Text';
import { colors, palettes, radius, shadow } from '../views/theme';
import type { AppDialogKind } from './dialogs';
import { LayerTitle } from './LayerTitle';

interface DialogFrameProps {
  /** From 0 to 1 as it appears. */
  progress: Animated.Value;
  /**
   * Picks the sign above the title; the look of the buttons is up to whoever passes them.
   */
  kind: AppDialogKind;
  title: string;
  message?: string;
  onDismiss: () => void;
  /** Something to fill in. */
  children?: ReactNode;
  buttons: ReactNode;
}

/**
 * The pressable comes first, so it lies beneath the card. The view around the card fills the mask
 * too, and `box-none` keeps it from taking touches itself; without that a press beside the card
 * would never reach the pressable.
 */
export const DialogFrame = ({
  progress,
  kind,
  title,
  message,
  onDismiss,
  children,
  buttons,
}: DialogFrameProps) => (
  <Animated.View style={[styles.mask, { opacity: progress }]}>
    <Pressable style={StyleSheet.absoluteFill} onPress={onDismiss} aria-hidden tabIndex={-1} />
    {/* A dialog looks the same in both schemes. */}
    <PaletteProvider value={palettes.light}>
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.place}>
        <View style={styles.card}>
          <KindSign kind={kind} />
          <LayerTitle style={styles.title}>{title}</LayerTitle>
          {message ? <Text style={styles.message}>{message}</Text> : null}
          {children}
          <View style={styles.footer}>{buttons}</View>
        </View>
      </KeyboardAvoidingView>
    </PaletteProvider>
  </Animated.View>
);

/**
 * In a window 360 wide the card takes 360 - 2 * 20 = 320; in one 800 wide it stops at 380.
 */
const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(15, 23, 42, 0.46)' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  card: {
    ...shadow,
    width: '100%',
    maxWidth: 380,
    alignItems: 'center',
    borderRadius: radius.lg,
    paddingTop: 24,
    paddingHorizontal: 20,
    paddingBottom: 20,
    backgroundColor: colors.surface,
  },
  title: {
    marginTop: 12,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '700',
    color: colors.text,
    textAlign: 'center',
  },
  message: { marginTop: 6, color: colors.textSecondary, textAlign: 'center' },
  footer: { marginTop: 20, flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
});

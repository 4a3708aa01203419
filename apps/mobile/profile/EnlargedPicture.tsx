/*
 * Lays a dark mask with one picture and a close button over the screen, fading with the progress
 * from useAppear. The button, the mask around the picture and the overlay's own dismissal all call
 * onClose; the caller then has to set visible to false.
 */
import { Animated, Image, Pressable, StyleSheet, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '../shared/overlays/OverlayHost';
import { AppButton } from '../shared/views/AppButton';
import { radius, spacing } from '../shared/views/theme';
import { useAppear } from '../shared/views/useAppear';

interface EnlargedPictureProps {
  source: ImageSourcePropType;
  label: string;
  visible: boolean;
  onClose: () => void;
}

/** A picture over the whole screen, as large as it fits. */
export function EnlargedPicture({ source, label, visible, onClose }: EnlargedPictureProps) {
  const insets = useSafeAreaInsets();
  const { progress, gone } = useAppear(visible);
  // Goes by gone and not by visible, so the picture can still be drawn while it fades out.
  if (gone) return null;
  // The pressable background comes first and so lies beneath picture and button. It is hidden from
  // screen readers and the tab order, since the button does the same.
  return (
    <Overlay kind="sheet" label={label} onDismiss={onClose}>
      <Animated.View
        style={[
          styles.mask,
          { opacity: progress, paddingTop: insets.top + 24, paddingBottom: insets.bottom + 24 },
        ]}
      >
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} aria-hidden tabIndex={-1} />
        <Image source={source} resizeMode="contain" style={styles.picture} alt={label} />
        <AppButton tall label="关闭" onPress={onClose} style={styles.close} />
      </Animated.View>
    </Overlay>
  );
}

/**
 * The picture gets a square as wide as the mask allows and may shrink in height on a low screen,
 * which leaves room for the button; contain then fits it without cropping.
 */
const styles = StyleSheet.create({
  mask: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: spacing.xl,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 24,
    backgroundColor: 'rgba(15, 23, 42, 0.92)',
  },
  picture: { width: '100%', height: 'auto', flexShrink: 1, aspectRatio: 1, borderRadius: radius.lg },
  close: { minWidth: 160 },
});

/*
 * Presents an invitation as a QR code on a white card above a dimmed page. The parent owns the
 * visible flag: the mask, the close button and the overlay itself all just call onClose, and the
 * sheet leaves once that flag has changed. useAppear turns the flag into an opacity for the fade
 * and a signal for when nothing is left to draw.
 */
import { Image } from 'expo-image';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LayerTitle } from '../../shared/overlays/LayerTitle';
import { Overlay } from '../../shared/overlays/OverlayHost';
import { defaultFrames } from '../../shared/pet/petFrames';
import { AlwaysLight } from '../../shared/views/ColorScheme';
import { IconButton } from '../../shared/views/IconButton';
import { QrCode } from '../../shared/views/QrCode';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { useAppear } from '../../shared/views/useAppear';

/**
 * The link is what the QR code encodes; the code is printed below it as selectable text for typing
 * in by hand.
 */
interface InviteQrSheetProps {
  visible: boolean;
  code: string;
  link: string;
  onClose: () => void;
}

/** Held out to somebody who scans it. */
export function InviteQrSheet({ visible, code, link, onClose }: InviteQrSheetProps) {
  // The QR code measures min(width - 96, 260) - 24: 200 in a window 320 wide, and 236 from 356 on.
  const { width } = useWindowDimensions();
  const { progress, gone } = useAppear(visible);
  // Tests gone rather than visible, so that the fade on closing is still drawn. It stands after
  // the hooks, which have to run in the same order on each render.
  if (gone) return null;
  // The pressable that closes the sheet is a sibling of the card, not its parent, so a tap on the
  // card doesn't dismiss it. It is hidden from screen readers and the tab order because the close
  // button does the same job.
  return (
    <Overlay kind="sheet" label="扫码加入禾屿" onDismiss={onClose}>
      <Animated.View style={[styles.mask, { opacity: progress }]}>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} aria-hidden tabIndex={-1} />
        <Image
          source={defaultFrames.idle}
          contentFit="contain"
          accessibilityLabel=""
          style={styles.companion}
        />
        {/* No camera reads a code on dark paper. */}
        <AlwaysLight>
          <View style={styles.card}>
            <View style={styles.head}>
              <LayerTitle size="lg">扫码加入禾屿</LayerTitle>
              <IconButton
                icon="close"
                size={20}
                label="关闭邀请二维码"
                onPress={onClose}
                style={styles.close}
              />
            </View>
            <QrCode text={link} size={Math.min(width - 96, 260) - 24} label="禾屿邀请二维码" ink="#10251d" />
            <Text tone="textSecondary" selectable style={styles.code}>
              {'邀请码 '}
              <Text style={styles.digits}>{code}</Text>
            </Text>
          </View>
        </AlwaysLight>
      </Animated.View>
    </Overlay>
  );
}

/**
 * The companion's negative margin pulls the card up by 30, and the card, rendered later, covers
 * that strip of the picture.
 */
const styles = StyleSheet.create({
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  // Looks over the card's edge.
  companion: { width: 104, height: 104, marginBottom: -30 },
  card: {
    width: '83%',
    maxWidth: 340,
    alignItems: 'center',
    borderRadius: radius.lg,
    backgroundColor: '#ffffff',
    paddingBottom: spacing.xl,
  },
  head: { height: 64, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 8, top: 8 },
  code: { marginTop: spacing.xl },
  digits: { fontFamily: figureFont.strong, letterSpacing: 1 },
});

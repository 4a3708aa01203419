/*
 * Draws one banner of the carousel: three texts on the left, something like a button on the right,
 * on a plain colour or a picture. A picture brings a dark veil with it and turns the texts white;
 * otherwise `tone` gives the background and the texts take their usual tones. The width comes from
 * the carousel, which needs it for its paging.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Text, type TextTone } from '../../shared/views/Text';
import { colors, radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

export interface HomeBanner {
  /**
   * Is the React key of the page and of its dot, so it has to be unique among the banners.
   */
  key: string;
  kicker: string;
  title: string;
  desc: string;
  /**
   * Only looks like a button: the whole banner takes the tap.
   */
  actionText: string;
  /** Without a tone there is a picture. */
  tone?: 'goose' | 'gold';
  /**
   * A number, as React Native gives for a bundled image, and not an address.
   */
  picture?: number;
  onPress: () => void;
}

/**
 * Fixed pairs outside the palette, chosen by the colour scheme alone.
 */
const tones = {
  goose: { light: '#fff3e3', dark: '#2a1e12' },
  gold: { light: '#fff7ed', dark: '#261d10' },
};

/** Dense under the words, so that the picture shows beside them and not through them. */
const veil = {
  colors: ['rgba(6, 45, 43, 0.86)', 'rgba(6, 45, 43, 0.86)', 'rgba(6, 45, 43, 0.25)'],
  locations: [0, 0.6, 1],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;

export function HomeBannerContent({ banner, width }: { banner: HomeBanner; width: number }) {
  const { isDark } = useColorScheme();
  // Goes by the window and not by the banner: 360 is narrow, 375 is not.
  const narrow = useWindowDimensions().width < 375;
  const { kicker, title, desc, actionText, tone, picture, onPress } = banner;
  // Gives the props to spread into a text. The description sets its own `style` after the spread,
  // which replaces the one from here, so it has to name the white again.
  const words = (role: TextTone) => (picture ? { style: styles.white } : { tone: role });

  // Order matters: picture, then veil, then words, each over the last. The veil is at its densest
  // up to 0.6 of the width, about 215 of 358, and thins out to the right, where the picture is
  // anchored.
  return (
    <Touchable
      onPress={onPress}
      style={[
        styles.banner,
        narrow && styles.close,
        { width, backgroundColor: tone && tones[tone][isDark ? 'dark' : 'light'] },
      ]}
    >
      {picture ? (
        <>
          <Image
            source={picture}
            contentFit="cover"
            contentPosition="right"
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient {...veil} style={StyleSheet.absoluteFill} />
        </>
      ) : null}
      <View style={styles.words}>
        <Text size="xs" numberOfLines={1} {...words('textSecondary')}>
          {kicker}
        </Text>
        <Text strong numberOfLines={2} {...words('text')}>
          {title}
        </Text>
        <Text
          size="sm"
          numberOfLines={2}
          {...words('textSecondary')}
          style={[picture ? styles.white : null, narrow && styles.small]}
        >
          {desc}
        </Text>
      </View>
      <View style={styles.action}>
        <Text size="sm" strong numberOfLines={1} style={styles.actionText}>
          {actionText}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The height is fixed, hence the line limits on the texts: one for the kicker and two each for
 * title and description. `overflow` cuts the picture to the round corners.
 */
const styles = StyleSheet.create({
  banner: {
    height: 116,
    borderRadius: radius.lg,
    overflow: 'hidden',
    // Any more would leave the last character of a description on a line of its own.
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  close: { gap: spacing.sm },
  small: { fontSize: 11.5 },
  words: { flex: 1 },
  white: { color: '#ffffff' },
  action: {
    height: 32,
    paddingHorizontal: spacing.md,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  actionText: { color: colors.brandDark },
});

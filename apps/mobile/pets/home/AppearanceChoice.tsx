/*
 * Shows one look with its avatar, name, an optional line about its style and a word or spinner for
 * its state. The contents are built once and then put into one of two frames: a highlighted,
 * unpressable one for the look being worn, or a touchable that reports the choice to the parent.
 * It keeps no state about the choice itself; that comes in through the props.
 */
import type { PetAppearanceCandidate } from '@velmora/client';
import { ActivityIndicator, StyleSheet, View, type DimensionValue } from 'react-native';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface AppearanceChoiceProps {
  candidate: PetAppearanceCandidate;
  /** The companion looks like this already. */
  worn: boolean;
  /**
   * This look is the one being saved, so a spinner stands in for the word.
   */
  busy: boolean;
  /**
   * Has no effect on a worn look, whose frame can't be pressed anyway.
   */
  disabled: boolean;
  onChoose: () => void;
  line?: string;
  /**
   * Lets the avatar move; without it the avatar is static.
   */
  hops?: boolean;
  /**
   * The share of the row, such as '20%' for five side by side.
   */
  width: DimensionValue;
}

export function AppearanceChoice({
  candidate,
  worn,
  busy,
  disabled,
  onChoose,
  line,
  hops,
  width,
}: AppearanceChoiceProps) {
  const palette = usePalette();
  const look = (
    <>
      <View pointerEvents="none">
        <View style={styles.ground} />
        <PetAvatar pet={candidate} size="small" motion={hops ? 'companion' : 'static'} />
      </View>
      <Text size="sm" strong numberOfLines={1} style={styles.words}>
        {candidate.name}
      </Text>
      {line ? (
        <Text size="xs" tone="textSecondary" numberOfLines={2} style={styles.words}>
          {line}
        </Text>
      ) : null}
      <View style={styles.action}>
        {busy ? (
          <ActivityIndicator size="small" color={palette.brand} />
        ) : (
          <Text size="sm" tone={worn ? 'brandText' : 'textSecondary'}>
            {worn ? '当前' : '选择'}
          </Text>
        )}
      </View>
    </>
  );
  // The base style already has a transparent border 1 wide, so the worn look only colours it and
  // its contents don't shift.
  const place = [styles.place, { width }];
  // One that can't be pressed would be pale, and this is the one that counts.
  return worn ? (
    <View
      accessible
      role="button"
      aria-disabled
      aria-label={`当前伙伴${candidate.name ?? ''}`}
      style={[place, { backgroundColor: palette.selected, borderColor: palette.brand }]}
    >
      {look}
    </View>
  ) : (
    <Touchable
      label={`选择伙伴${candidate.name ?? ''}`}
      disabled={disabled}
      aria-busy={busy}
      onPress={onChoose}
      style={place}
    >
      {look}
    </Touchable>
  );
}

/**
 * The action's fixed height of 20 keeps a look from changing size when the spinner replaces the
 * word. The ground is positioned absolutely, so it takes no room below the avatar.
 */
const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    paddingTop: 8,
    paddingBottom: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.md,
  },
  ground: {
    position: 'absolute',
    left: 7,
    bottom: -2,
    width: 40,
    height: 5,
    borderRadius: '50%',
    backgroundColor: 'rgba(43, 90, 72, 0.12)',
  },
  words: { marginTop: 4, textAlign: 'center' },
  action: { height: 20, justifyContent: 'center' },
});

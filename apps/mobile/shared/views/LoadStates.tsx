/*
 * Holds what a page shows in place of its content: bones while it loads, a message when loading
 * failed, and a pet with a text when there is nothing to list. `Loading` and `LoadFailed` also
 * hand their words to `useSpoken`, while `EmptyList` only draws. The failure view chooses its
 * button by the error's status: sign in again, retry, or none.
 */
import { VelmoraApiError } from '@velmora/client';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSpoken } from '../device/useSpoken';
import { userFacingErrorMessage } from '../errorTexts';
import { OwnPet } from '../pet/OwnPet';
import { SignInAgainButton } from '../session/SignInAgainButton';
import { AppButton, type AppButtonProps } from './AppButton';
import { Card } from './Card';
import { usePalette } from './ColorScheme';
import { FadingView } from './FadingView';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { radius, spacing } from './theme';
import { useLate } from './useLate';

interface LoadingProps {
  children?: ReactNode;
  /** What a screen reader says. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Keeps the shape of what is coming: lay `Bone`s inside, or leave it to the usual list of rows. */
export function Loading({ children, label = '正在加载', style }: LoadingProps) {
  // The label goes to `useSpoken` only once `useLate(1000)` turns true; until then it gets
  // undefined.
  const late = useLate(1000);
  useSpoken(late ? label : undefined);
  // One fading view holds all the bones, so they pulse together. Its own padding and gap apply
  // only without children; a caller that lays its own bones sets the spacing through `style`.
  return (
    <FadingView role="status" aria-label={label} aria-busy style={[children ? null : styles.page, style]}>
      {children ?? [0, 1, 2, 3].map((row) => <RowBones key={row} />)}
    </FadingView>
  );
}

/**
 * It has a height but no width of its own. `style` comes last, so a caller can change either.
 */
export function Bone({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.bone, { backgroundColor: usePalette().track }, style]} />;
}

/**
 * Mimics a row with a picture, two lines and a short value at the right.
 */
export function RowBones() {
  return (
    <Card style={styles.row}>
      <Bone style={styles.picture} />
      <View style={styles.lines}>
        <Bone style={{ width: '62%' }} />
        <Bone style={{ width: '38%' }} />
      </View>
      <Bone style={{ width: 52 }} />
    </Card>
  );
}

interface LoadFailedProps {
  title?: string;
  /** The failure itself; its sentence is shown if people can read it. */
  error?: unknown;
  /** Stands there instead of the failure. */
  hint?: string;
  icon?: IconName;
  /**
   * Spread into the button, so `spoken` can say more than the short label.
   */
  retry?: { label: string; spoken?: string };
  /** Missing where trying again can't help. */
  onRetry?: () => unknown;
}

/**
 * A `hint` from the caller replaces the sentence made from `error`, but the error's status still
 * decides which button appears.
 */
export function LoadFailed({
  title = '没有加载出来',
  error,
  hint = userFacingErrorMessage(error, '网络似乎断开了，已记录的内容都在'),
  icon = 'cloud-slash',
  retry = { label: '重试' },
  onRetry,
}: LoadFailedProps) {
  const palette = usePalette();
  // Other failures have no status, so they count as ones that a retry can help. For a 404 the
  // shown hint decides: with '稍后' ("later") in it the retry button stays, otherwise it goes even
  // if `onRetry` is given. This also holds for a hint that the caller wrote, so rewording one can
  // change the button.
  const status = error instanceof VelmoraApiError ? error.status : undefined;
  // What is gone stays so; but a service may still be missing.
  const canHelp = status !== 404 || hint.includes('稍后');
  useSpoken(`${title}。${hint}`);
  // A 401 comes first and offers signing in again, with or without `onRetry`, as the same request
  // would be refused again.
  return (
    <View role="alert" style={styles.state}>
      <View style={[styles.disc, { backgroundColor: palette.soft }]}>
        <Icon name={icon} size={24} color={palette.textSecondary} />
      </View>
      <Text strong style={styles.title}>
        {title}
      </Text>
      <Text size="sm" tone="textSecondary" style={styles.line}>
        {hint}
      </Text>
      {status === 401 ? (
        <SignInAgainButton style={styles.button} />
      ) : onRetry && canHelp ? (
        <AppButton {...retry} variant="secondary" onPress={() => onRetry()} style={styles.button} />
      ) : null}
    </View>
  );
}

interface EmptyListProps {
  text: string;
  hint?: string;
  /**
   * Spread after the default variant, so an action that names its own `variant` wins over
   * 'secondary'.
   */
  action?: Pick<AppButtonProps, 'label' | 'spoken' | 'icon' | 'variant' | 'onPress'>;
}

export function EmptyList({ text, hint, action }: EmptyListProps) {
  return (
    <View style={styles.state}>
      <OwnPet size={72} />
      <Text strong style={styles.title}>
        {text}
      </Text>
      {hint ? (
        <Text size="sm" tone="textSecondary" style={styles.line}>
          {hint}
        </Text>
      ) : null}
      {action ? <AppButton variant="secondary" {...action} style={styles.button} /> : null}
    </View>
  );
}

/**
 * `state`, `title`, `line` and `button` serve both the failed and the empty view, so a change to
 * them moves both.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, gap: spacing.md },
  bone: { height: 14, borderRadius: 6 },
  row: { flexDirection: 'row', alignItems: 'center', padding: spacing.md, gap: spacing.md },
  picture: { width: 56, height: 56, borderRadius: radius.md },
  lines: { flex: 1, gap: spacing.sm },
  state: { alignItems: 'center', paddingVertical: 24, paddingHorizontal: spacing.xl },
  disc: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: spacing.md, textAlign: 'center' },
  line: { marginTop: 2, textAlign: 'center' },
  button: { marginTop: spacing.lg, minWidth: 120 },
});

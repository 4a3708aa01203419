/*
 * Puts an icon disc beside a title and a hint, to head a page of settings.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../shared/views/Icon';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { GreenDisc } from '../GreenDisc';

interface SettingsHeadProps {
  icon: IconName;
  title: string;
  hint: string;
}

/** What a page of settings is for. */
export function SettingsHead({ icon, title, hint }: SettingsHeadProps) {
  return (
    <View style={styles.head}>
      <GreenDisc icon={icon} size={52} />
      <View style={styles.words}>
        <TitleAndHint size="xl" title={title} hint={hint} />
      </View>
    </View>
  );
}

/**
 * The words take the width that the disc leaves, so a long hint wraps there instead of pushing
 * past the edge of the screen.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: spacing.xs,
    marginBottom: spacing.xs,
  },
  words: { flex: 1 },
});

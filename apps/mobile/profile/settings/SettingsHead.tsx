import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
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
        <Text size="xl" role="heading">
          {title}
        </Text>
        <Text size="sm" tone="textSecondary">
          {hint}
        </Text>
      </View>
    </View>
  );
}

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

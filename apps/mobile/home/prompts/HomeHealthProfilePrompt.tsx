import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/AppButton';
import { Card } from '../../shared/Card';
import { usePalette } from '../../shared/ColorScheme';
import { Text } from '../../shared/Text';
import { Touchable } from '../../shared/Touchable';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { spacing } from '../../shared/theme';
import { isHealthProfileReminderSnoozed, snoozeHealthProfileReminder } from '../homePreferences';

/** Asks for the health profile until it is complete, or for a week not at all. */
export function HomeHealthProfilePrompt({ userId }: { userId: string }) {
  const palette = usePalette();
  const navigation = useNavigation();
  const client = useQueryClient();
  const queryKey = ['home', 'health profile prompt', userId];
  const { data: shown } = useScreenQuery({
    queryKey,
    queryFn: () => isProfileWanted(userId),
    enabled: Boolean(userId),
  });
  if (!shown) return null;

  const hide = () => client.setQueryData(queryKey, false);
  const open = () => {
    // The next visit to the home asks again if it is still incomplete.
    hide();
    navigation.navigate('HealthProfile');
  };
  const snooze = async () => {
    await snoozeHealthProfileReminder(userId);
    hide();
  };
  return (
    <Card style={styles.card}>
      <Touchable onPress={open} style={styles.about}>
        <View aria-hidden style={[styles.disc, { backgroundColor: palette.selected }]}>
          <Text strong tone="brandText">
            健
          </Text>
        </View>
        <View style={styles.words}>
          <Text strong>完善健康档案，获得更贴合你的建议</Text>
          <Text size="sm" tone="textSecondary">
            每日目标、饮食分析会结合你的身体数据、过敏与饮食偏好。
          </Text>
        </View>
      </Touchable>
      <View style={styles.buttons}>
        <AppButton label="7天后提醒" variant="ghost" onPress={snooze} style={styles.button} />
        <AppButton label="去完善" variant="secondary" onPress={open} style={styles.button} />
      </View>
    </Card>
  );
}

/** Without an answer nobody is asked for what they may have given long ago. */
async function isProfileWanted(userId: string) {
  if (await isHealthProfileReminderSnoozed(userId)) return false;
  const profile = await apiClient.getHealthProfile().catch(() => undefined);
  return Boolean(profile) && profile?.onboarding_status !== 'completed' && !profile?.onboarding_completed;
}

const styles = StyleSheet.create({
  card: { marginTop: 10, padding: spacing.xl, paddingBottom: spacing.md },
  about: { flexDirection: 'row', gap: spacing.md },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  buttons: { flexDirection: 'row', marginTop: spacing.md, gap: spacing.sm },
  button: { flex: 1 },
});

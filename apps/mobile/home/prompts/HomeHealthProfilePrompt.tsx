/*
 * Shows a home card that asks for the health profile and hides itself once the profile is known to
 * be complete. A query fetches the profile, isIncomplete judges it, and the verdict both decides
 * whether the card is wanted and is remembered for the user. Until a verdict exists, wantedBefore
 * stands in for it, unless the query failed. Tapping the card opens the profile page; snoozing
 * stores the delay and then tells the parent through onSnoozed.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import type { HealthProfile } from '@velmora/client';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { HEALTH_PROFILE } from '../../shared/body/healthProfile';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { rememberHealthProfileWanted, snoozeHealthProfileReminder } from '../homePreferences';
import { useUntilNextVisit } from '../useUntilNextVisit';

interface HomeHealthProfilePromptProps {
  userId: string;
  /** What the backend said last. */
  wantedBefore: boolean;
  onSnoozed: () => void;
}

/** Asks for the health profile until it is complete. */
export function HomeHealthProfilePrompt({ userId, wantedBefore, onSnoozed }: HomeHealthProfilePromptProps) {
  const palette = usePalette();
  const navigation = useNavigation();
  // Also while the page on which it is completed lies over the home: the app may be ended there.
  const { data: profile, error } = useQuery({
    queryKey: [...HEALTH_PROFILE, 'home'],
    // TanStack Query does not accept undefined as data, so a missing profile becomes an empty
    // object. isIncomplete({}) is true, so a user without any profile is asked.
    queryFn: async () => (await apiClient.getHealthProfile()) ?? {},
  });
  // Stays undefined until there is data, and the ?? further down relies on that: a real false must
  // win over wantedBefore, while undefined must not.
  const incomplete = profile && isIncomplete(profile);
  // Runs only with a real verdict, so a pending or failed query never overwrites what was
  // remembered. A failed write is ignored because the card doesn't depend on it.
  useEffect(() => {
    if (incomplete !== undefined) rememberHealthProfileWanted(userId, incomplete).catch(() => {});
  }, [userId, incomplete]);

  // Without an answer nobody is asked for what they may have given long ago.
  const wanted = incomplete ?? (wantedBefore && !error);
  if (!useUntilNextVisit(wanted)) return null;

  const open = () => navigation.navigate('HealthProfile');
  // The snooze must be stored first: if that rejects, the card stays and onSnoozed isn't called. A
  // failure of the second write is swallowed, so the card still goes.
  const snooze = async () => {
    await snoozeHealthProfileReminder(userId);
    // By then it may be complete.
    await rememberHealthProfileWanted(userId, false).catch(() => {});
    onSnoozed();
  };
  return (
    <Card style={styles.card}>
      <Touchable onPress={open} style={styles.about}>
        <View aria-hidden style={[styles.disc, { backgroundColor: palette.selected }]}>
          <Text size="sm" strong tone="brandText">
            健
          </Text>
        </View>
        <View style={styles.words}>
          <Text strong>完善健康档案，获得更贴合你的建议</Text>
          <Text size="xs" tone="textSecondary">
            每日目标、饮食分析会结合你的身体数据、过敏与饮食偏好。
          </Text>
        </View>
      </Touchable>
      <View style={styles.links}>
        <Touchable label="7天后提醒" onPress={snooze} hitSlop={6} style={styles.link}>
          <Text size="sm" tone="textSecondary">
            7天后提醒
          </Text>
        </Touchable>
        <Touchable label="去完善" onPress={open} hitSlop={6} style={styles.link}>
          <Text size="sm" strong tone="brandText">
            去完善
          </Text>
        </Touchable>
      </View>
    </Card>
  );
}

/**
 * Either field is enough to count as complete. With status 'started' and onboarding_completed true
 * the result is false, so nobody is asked.
 */
const isIncomplete = ({ onboarding_status, onboarding_completed }: HealthProfile) =>
  onboarding_status !== 'completed' && !onboarding_completed;

const styles = StyleSheet.create({
  card: { marginTop: 10, padding: spacing.lg, paddingBottom: spacing.xs },
  about: { flexDirection: 'row', gap: spacing.md },
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  links: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.md },
  link: { height: 32, paddingHorizontal: spacing.sm, justifyContent: 'center' },
});

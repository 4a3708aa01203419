/*
 * Shows how long the user slept on the night belonging to date, and opens the sleep page when
 * tapped. useNight delivers the night, from which the card derives a duration, a loading state or
 * a text for when there is nothing to show. SleepPaper gives it the same frame as its placeholder.
 */
import { useNavigation } from '@react-navigation/native';
import { normalizeNumber } from '@velmora/domain';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useNight } from '../../shared/body/nights';
import { sleepDurationLabel } from '../../shared/dateTexts';
import { SleepingPet } from '../../shared/pet/SleepingPet';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { SleepPaper } from './SleepPaper';

/** The sleep that ended on the day that the home shows. */
export default function SleepCard({ date, picked }: { date: string; picked?: string }) {
  const navigation = useNavigation();
  // Three states matter here: undefined means no answer yet, null means that nothing is recorded,
  // and anything else is a night.
  const { data: night, error } = useNight(date);
  const duration = night && sleepDurationLabel(normalizeNumber(night.duration_minutes));
  const missing = night === null ? '未记录 · 点击记下睡眠' : '记录读取失败，点击重试';
  // An error ends the loading even though night is still undefined; without that check the spinner
  // would turn forever after a failed first load.
  const loading = night === undefined && !error;
  return (
    <Touchable
      label="查看或记录睡眠"
      spoken={duration ? `入睡到起床约 ${duration}` : loading ? undefined : missing}
      onPress={() => navigation.navigate('SleepRecord', { date: picked })}
    >
      <SleepPaper>
        <View style={styles.words}>
          <Text strong>昨晚睡得怎么样</Text>
          {loading ? (
            <ActivityIndicator size="small" style={styles.busy} />
          ) : (
            <Text size="sm" tone="textSecondary" numberOfLines={1}>
              {duration ? (
                <>
                  {'入睡到起床约 '}
                  <Text size="sm" strong>
                    {duration}
                  </Text>
                  {' · 点击修改'}
                </>
              ) : (
                missing
              )}
            </Text>
          )}
        </View>
        <SleepingPet size={76} />
      </SleepPaper>
    </Touchable>
  );
}

/**
 * SleepPaper sets the card's height, so changing from spinner to text moves nothing below.
 */
const styles = StyleSheet.create({
  words: { flex: 1 },
  busy: { height: 20, alignSelf: 'flex-start' },
});

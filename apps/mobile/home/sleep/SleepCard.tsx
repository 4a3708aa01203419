import { useNavigation } from '@react-navigation/native';
import { normalizeNumber } from '@velmora/domain';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SleepingPet } from '../../shared/pet/SleepingPet';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { sleepDurationLabel } from '../../shared/dateTexts';
import { useNight } from '../../shared/body/nights';
import { SleepPaper } from './SleepPaper';

/** The sleep that ended on the day that the home shows. */
export default function SleepCard({ date }: { date: string }) {
  const navigation = useNavigation();
  const { data: night, error } = useNight(date);
  return (
    <Touchable label="查看或记录睡眠" onPress={() => navigation.navigate('SleepRecord', { date })}>
      <SleepPaper>
        <View style={styles.words}>
          <Text strong>昨晚睡得怎么样</Text>
          {night === undefined && !error ? (
            <ActivityIndicator size="small" style={styles.busy} />
          ) : (
            <Text size="sm" tone="textSecondary" numberOfLines={1}>
              {night ? (
                <>
                  {'入睡到起床约 '}
                  <Text size="sm" strong>
                    {sleepDurationLabel(normalizeNumber(night.duration_minutes))}
                  </Text>
                  {' · 点击修改'}
                </>
              ) : night === null ? (
                '未记录 · 点击记下睡眠'
              ) : (
                '记录读取失败，点击重试'
              )}
            </Text>
          )}
        </View>
        <SleepingPet size={76} />
      </SleepPaper>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  busy: { height: 20, alignSelf: 'flex-start' },
});

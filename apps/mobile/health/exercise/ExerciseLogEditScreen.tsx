/*
 * Loads one stored exercise log and lets the user change its description, date, energy and
 * picture. The route gives the log's id and day; the screen fetches that day's logs, picks the one
 * with the id and mounts the form with it. From then on useExerciseChanges owns the edited values,
 * their errors, the picture and the saving, and the fields here report typing and leaving to it.
 * Loading and failure have their own views, so the form can count on having a log.
 */
import { useQuery } from '@tanstack/react-query';
import type { ExerciseLog } from '@velmora/client';
import { dayText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { FormBones } from '../../shared/forms/FormBones';
import { FormScroll } from '../../shared/forms/FormScroll';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import type { ScreenProps } from '../../shared/navigation/routes';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { LoadFailed } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { PictureCard } from './PictureCard';
import { useExerciseChanges } from './useExerciseChanges';

/**
 * The date from the route is the day under which the log is stored now. It is needed to find the
 * log, while the date field in the form holds the new one.
 */
export default function ExerciseLogEditScreen({ route }: ScreenProps<'ExerciseLogEdit'>) {
  const { logId, date } = route.params;
  // The date is part of the query key, so the same id opened under another day is read separately.
  const { data: log, error, isFetching, refetch } = useStoredLog(logId, date);
  // A loaded log wins over an error. A failure shows only once fetching has stopped, so pressing
  // retry brings back the placeholder. The key remounts the form if another log arrives, because
  // its edited values belong to one log.
  return log ? (
    <Form key={log.id} log={log} date={date} />
  ) : error && !isFetching ? (
    <Card style={styles.failed}>
      <LoadFailed
        title="运动记录加载失败"
        hint={userFacingErrorMessage(error, '运动记录加载失败')}
        error={error}
        retry={{ label: '重新加载' }}
        onRetry={refetch}
      />
    </Card>
  ) : (
    <FormBones label="正在读取运动记录" heights={[190, 150, 110]} />
  );
}

/** With what the form is filled once, when the page opens. */
const useStoredLog = (logId: string, date: string) =>
  useQuery({
    queryKey: ['exercise-log', logId, date],
    // With an infinite staleTime the log isn't refetched by itself on focus or reconnect, so the
    // starting values don't shift under someone typing. A gcTime of 0 drops the result once the
    // screen is gone, and the next visit reads the log again.
    queryFn: async () => {
      // The logs are asked for by day and searched here. An answer without logs counts as an empty
      // list and ends in the error below.
      const { logs = [] } = await apiClient.getExerciseLogs({ date });
      // The route carries the id as text, so the log's id is made text as well: 42 matches '42',
      // which a strict comparison of the raw values would miss.
      const log = logs.find(({ id }) => String(id) === logId);
      // Throwing turns a missing log into a query error, so the screen shows the failure card with
      // its retry instead of an empty form.
      if (!log) throw new Error('没有找到这条运动记录，可能已被删除');
      return log;
    },
    staleTime: Infinity,
    gcTime: 0,
  });

/**
 * The text fields are locked and the picture card is disabled while saving, so what is on screen
 * can't drift from what is being sent. The counter uses the same 2000 as maxLength. On the button,
 * isChanged picks the wording and the look, while canSave decides whether it is disabled.
 */
function Form({ log, date }: { log: ExerciseLog; date: string }) {
  const { form, change, leave, errorOf, picture, isChanged, saving, canSave, save } = useExerciseChanges(
    log,
    date,
  );
  return (
    <>
      <FormScroll contentContainerStyle={styles.page}>
        <Head />
        <Card style={styles.card}>
          <CardTitle title="运动内容">
            <Text size="sm" tone="textSecondary">{`${form.description.length}/2000`}</Text>
          </CardTitle>
          <TextField
            multiline
            aria-label="运动描述"
            placeholder="例如：慢跑 30 分钟"
            maxLength={2000}
            editable={!saving}
            value={form.description}
            onChangeText={(description) => change({ description })}
            onBlur={() => leave('description')}
            error={errorOf('description')}
          />
        </Card>
        <Card style={styles.card}>
          <CardTitle title="记录数据" />
          <FieldGrid>
            <TextField
              label="记录日期"
              aria-label="记录日期，格式为年月日"
              placeholder="YYYY-MM-DD"
              keyboardType="numbers-and-punctuation"
              autoCapitalize="none"
              maxLength={10}
              editable={!saving}
              value={form.date}
              onChangeText={(text) => change({ date: dayText(text) })}
              onBlur={() => leave('date')}
              error={errorOf('date')}
            />
            <NumberField
              label="运动消耗"
              aria-label="运动消耗，单位千卡"
              placeholder="0"
              unit="kcal"
              maxLength={6}
              editable={!saving}
              value={form.calories}
              onChangeText={(calories) => change({ calories })}
              onBlur={() => leave('calories')}
              error={errorOf('calories')}
            />
          </FieldGrid>
        </Card>
        <PictureCard picture={picture} disabled={saving} />
      </FormScroll>
      <BottomBar>
        <AppButton
          tall
          variant={isChanged ? 'primary' : 'plain'}
          label={isChanged ? '保存修改' : '尚未修改'}
          spoken="保存运动记录修改"
          busy={saving}
          disabled={!canSave}
          onPress={save}
          style={styles.save}
        />
      </BottomBar>
    </>
  );
}

/**
 * The heading lies on the brand colour in light and dark alike, so its text and icon are a fixed
 * white instead of a palette colour. The border takes the brand colour too and blends in.
 */
function Head() {
  const { brand } = usePalette();
  return (
    <Card style={[styles.head, { backgroundColor: brand, borderColor: brand }]}>
      <Icon name="barbell" size={28} color="#ffffff" />
      <View>
        <Text size="xs" style={styles.onBrand}>
          指定记录
        </Text>
        <Text size="lg" role="heading" style={styles.onBrand}>
          编辑运动记录
        </Text>
      </View>
    </Card>
  );
}

/**
 * The page's bottom padding is bottomBarRoom, which keeps the last card from ending up behind the
 * save bar.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  failed: { margin: spacing.lg },
  head: {
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  onBrand: { color: '#ffffff' },
  card: { padding: spacing.xl },
  save: { flex: 1 },
});

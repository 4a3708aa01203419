/*
 * Takes a description, a photo or precise figures for one day's exercise and submits them for
 * analysis in the background. The form state lives here, and the mode switch, precision fields,
 * example chips and message input change it by merging partial updates. The photo is held by
 * useExercisePhoto and joins the form on sending. Once the server has answered, the parent gets
 * the task id through onSent together with a callback that can restore the text, and then the form
 * is cleared for the next entry.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { MessageInput } from '../../shared/forms/MessageInput';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Card } from '../../shared/views/Card';
import { Chip } from '../../shared/views/Chip';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import {
  emptyForm,
  exerciseInput,
  precisionErrors,
  sentFields,
  type ExerciseForm,
  type PrecisionField,
} from './exerciseForm';
import { ExercisePhoto } from './ExercisePhoto';
import { ModeSwitch } from './ModeSwitch';
import { PrecisionFields } from './PrecisionFields';
import { useExercisePhoto } from './useExercisePhoto';

/**
 * Pressing one of these replaces the whole description, including what was already typed. The
 * texts also serve as React keys, so they must stay distinct.
 */
const EXAMPLES = [
  '跑步30分钟',
  '游泳45分钟',
  '瑜伽1小时',
  '骑车20分钟',
  '健身40分钟',
  '跳绳15分钟',
  '散步45分钟',
  'HIIT20分钟',
];

interface ExerciseComposerProps {
  date: string;
  /** What the day is called. */
  day: string;
  /** With the analysis that has begun, if there is one. What nobody could read goes back into the form. */
  onSent: (taskId: string, description: string, giveBack: () => void) => void;
}

/**
 * The parent chooses the day, and the date goes unchanged into both the request and the link to
 * the trend page.
 */
export function ExerciseComposer({ date, day, onSent }: ExerciseComposerProps) {
  const palette = usePalette();
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('保存失败');
  const picture = useExercisePhoto();
  const [form, setForm] = useState(emptyForm);
  // Merges into the latest state rather than the rendered one, so two changes made before the next
  // render don't overwrite each other.
  const change = (changes: Partial<ExerciseForm>) => setForm((before) => ({ ...before, ...changes }));
  // Fields that have been left, or that save has checked. A field can appear twice, as leaving it
  // appends without looking for it first.
  const [touched, setTouched] = useState<PrecisionField[]>([]);
  // Lets save focus a precision input by its field name. It is a ref because changing it needs no
  // new render, and entries can be null or absent, hence the optional call in save.
  const inputs = useRef<Partial<Record<PrecisionField, TextInput | null>>>({});
  // Blanks alone don't count as a description, but a photo is enough without words. While the
  // picture is marked unsent, even a good description has to wait, or the log would be created
  // without its photo's url.
  const ready = Boolean(form.description.trim() || picture.photo) && !picture.unsent;

  // Precision mode is checked first and stops here on an error, so nothing is sent. Otherwise the
  // result of run is returned to the message input, which shows busy as its sending state.
  function save() {
    if (form.mode === 'precision') {
      const errors = Object.entries(precisionErrors(form)) as [PrecisionField, string | undefined][];
      // Marks each field named in the check as touched, including those never visited, so that
      // PrecisionFields knows about them too.
      setTouched(errors.map(([field]) => field));
      const wrong = errors.find(([, error]) => error);
      // Errors are taken in the order of precisionErrors' keys, so the first wrong field in that
      // order gets the focus.
      if (wrong) return inputs.current[wrong[0]]?.focus();
    }
    // If the request fails, the steps after the await are skipped. Text, photo and touched fields
    // then stay as they were for another attempt.
    return run(async () => {
      const answer = await apiClient.createExerciseLog(exerciseInput(form, date, picture.photo?.url));
      // The id may come under either name and may be missing, which gives ''. ExercisePage doesn't
      // follow a task with an empty id.
      const taskId = String(answer.task_id || answer.taskId || '').trim();
      // The callback keeps the form as it was when save ran, so it can still restore the text
      // after the fields below are cleared. It keeps the mode chosen since then and does not bring
      // the photo back.
      onSent(taskId, form.description.trim() || '运动图片识别', () =>
        // Unless somebody has begun with the next one.
        setForm((now) => (now.description ? now : { ...form, mode: now.mode })),
      );
      change(sentFields);
      picture.remove();
      setTouched([]);
      alert('已提交', '后台运动分析已提交，完成后会写入当天记录。', 'success');
    });
  }

  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.titles}>
          <Text size="xs" tone="textSecondary">
            {day}
          </Text>
          <Text size="lg" role="heading">
            记录运动
          </Text>
        </View>
        <Touchable
          label="查看运动趋势"
          onPress={() => navigation.navigate('TrendDetail', { kind: 'exercise', date })}
          style={styles.link}
        >
          <Text size="sm" tone="textSecondary">
            查看趋势
          </Text>
          <Icon name="caret-right-bold" size={12} color={palette.hint} />
        </Touchable>
      </View>
      <ModeSwitch mode={form.mode} onChange={(mode) => change({ mode })} />
      {form.mode === 'precision' ? (
        <PrecisionFields
          form={form}
          touched={touched}
          inputs={inputs}
          onChange={change}
          onLeave={(field) => setTouched((before) => [...before, field])}
        />
      ) : null}
      <View>
        <Text size="sm" tone="textSecondary">
          试试这样说：
        </Text>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.examples}
          contentContainerStyle={styles.exampleRow}
        >
          {EXAMPLES.map((example) => (
            <Chip
              key={example}
              label={example}
              spoken={`填入示例：${example}`}
              onPress={() => change({ description: example })}
            />
          ))}
        </ScrollView>
      </View>
      {picture.photo ? (
        <ExercisePhoto photo={picture.photo} onRetry={picture.retry} onRemove={picture.remove} />
      ) : null}
      <View style={styles.row}>
        <Touchable
          label="添加运动图片"
          disabled={busy}
          onPress={picture.pick}
          style={[styles.picture, { borderColor: palette.line }]}
        >
          <Icon name="image" size={20} color={palette.text} />
        </Touchable>
        <MessageInput
          label="运动描述"
          value={form.description}
          onChange={(description) => change({ description })}
          placeholder={picture.photo ? '补充描述（可选）' : '今天做了什么运动？'}
          maxLength={2000}
          icon="arrow-up"
          sendLabel="提交运动记录"
          ready={ready}
          sending={busy}
          onSend={save}
        />
      </View>
    </Card>
  );
}

/**
 * The examples row undoes the card's side padding with a negative margin and puts the same padding
 * inside the scroller. Chips can therefore scroll to the card's edges while the first one lines up
 * with the other content.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'center' },
  titles: { flex: 1 },
  link: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  examples: { marginHorizontal: -spacing.xl, marginBottom: -6 },
  exampleRow: { gap: spacing.sm, paddingHorizontal: spacing.xl, paddingVertical: 6 },
  row: { flexDirection: 'row', gap: spacing.sm },
  picture: {
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: 22,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/*
 * Shows the feedback page: category, text, screenshots, contact and consent to diagnostics, with
 * the submit button in the bar. All that is typed or chosen lives in useFeedbackForm, which the
 * screen calls once and hands down to its cards. The cards report changes back through the form's
 * setters, and the button calls submit once the form is ready. Only the diagnostics card keeps
 * something of its own, the two numbers in its sentence.
 */
import { getRecentRequestTraces } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRecentConsoleLogs } from '../../shared/consoleCapture';
import { TextField } from '../../shared/forms/TextField';
import { Toggle } from '../../shared/forms/Toggle';
import { PhotoTiles } from '../../shared/photos/PhotoTiles';
import { usePhotoPicker } from '../../shared/photos/usePhotoPicker';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Icon } from '../../shared/views/Icon';
import { PageTitle } from '../../shared/views/PageTitle';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { SettingsPage } from '../settings/SettingsPage';
import { CategoryCard } from './CategoryCard';
import { FEEDBACK_IMAGE_LIMIT } from './feedbackModel';
import { useFeedbackForm } from './useFeedbackForm';

export default function AboutFeedbackScreen() {
  // The one form of the page. A second call in a card would create separate state, and what was
  // entered there would not be sent.
  const form = useFeedbackForm();
  // A failed screenshot keeps form.ready false, so the bar says why the button is disabled. The
  // hint below the text turns warm only once something is typed and is still too short: an empty
  // field stays grey, two characters are warm, five are grey again. The limits 500 and 120 each
  // stand twice, in the counter and in maxLength, and must be changed together.
  return (
    <SettingsPage
      bar={
        <View style={styles.submit}>
          {form.pictures.failed ? (
            <SpokenText size="sm" tone="warmText" role="status" style={styles.reason}>
              有截图没有上传成功，请重试或移除它
            </SpokenText>
          ) : null}
          <AppButton
            tall
            variant={form.ready ? 'primary' : 'plain'}
            label="提交反馈"
            icon={(color) => <Icon name="send" size={18} color={color} />}
            busy={form.sending}
            disabled={!form.ready}
            onPress={form.submit}
          />
        </View>
      }
    >
      <View style={styles.head}>
        <PageTitle
          title="告诉我们你遇到的问题"
          hint="提交后会进入排查列表，我们会结合请求 trace 与截图更快定位原因。"
        />
      </View>
      <CategoryCard chosen={form.category} onChoose={form.setCategory} />
      <Card style={styles.card}>
        <CardTitle title="反馈内容">
          <Count of={form.content.length} most={500} />
        </CardTitle>
        <TextField
          multiline
          lines={5}
          aria-label="反馈内容"
          placeholder="请描述你遇到的问题、期望的效果，或告诉我们发生的大致时间。"
          maxLength={500}
          value={form.content}
          onChangeText={form.setContent}
        />
        <Text
          size="xs"
          tone={form.content && form.tooShort ? 'warmText' : 'textSecondary'}
          style={styles.below}
        >
          至少 5 个字，页面、时间和期望效果越清楚越好。
        </Text>
      </Card>
      <ScreenshotsCard {...form} />
      <Card style={styles.card}>
        <CardTitle title="联系方式（选填）">
          <Count of={form.contact.length} most={120} />
        </CardTitle>
        <TextField
          multiline
          lines={2}
          aria-label="联系方式"
          placeholder="可填写微信号、手机号或邮箱，便于我们需要时联系你。"
          maxLength={120}
          value={form.contact}
          onChangeText={form.setContact}
        />
      </Card>
      <DiagnosticsCard on={form.withDiagnostics} onChange={form.setWithDiagnostics} />
    </SettingsPage>
  );
}

/**
 * Takes the raw length, blanks included, as maxLength does. The minimum of five is checked on the
 * trimmed text, so five blanks show as 5/500 and are still too short.
 */
function Count({ of, most }: { of: number; most: number }) {
  return <Text size="sm" tone="textSecondary">{`${of}/${most}`}</Text>;
}

/**
 * Receives the whole form by spread but uses just the pictures and the sending flag. The picker is
 * told how much room is left, and what it returns goes straight to pictures.add. While a report is
 * being sent the tiles are disabled, so the pictures aren't changed from here under a running
 * submit.
 */
function ScreenshotsCard({ pictures, sending }: ReturnType<typeof useFeedbackForm>) {
  const pick = usePhotoPicker({
    quality: 0.86,
    cameraRefused: '请在系统设置中允许澄曜禾屿使用相机后重试。',
  });
  const { photos, room } = pictures;
  return (
    <Card style={styles.card}>
      <CardTitle
        title="截图（选填）"
        hint={`可上传页面报错、识别结果等截图，最多 ${FEEDBACK_IMAGE_LIMIT} 张。`}
      >
        <View style={styles.count}>
          <Count of={photos.length} most={FEEDBACK_IMAGE_LIMIT} />
        </View>
      </CardTitle>
      <PhotoTiles
        photos={photos}
        most={FEEDBACK_IMAGE_LIMIT}
        what="截图"
        addSpoken="添加图片"
        addHint="从相册选择"
        disabled={sending}
        onAdd={async () => pictures.add(await pick('library', room))}
        onRemove={pictures.remove}
        onRetry={pictures.retry}
      />
    </Card>
  );
}

/**
 * Asks for consent to send recent requests and log lines, and tells how many there are.
 */
function DiagnosticsCard({ on, onChange }: { on: boolean; onChange: (on: boolean) => void }) {
  // As they were when the page opened, or the sentence would change while it is read.
  const [{ requests, lines }] = useState(() => ({
    requests: getRecentRequestTraces().length,
    lines: getRecentConsoleLogs().length,
  }));
  // The two numbers serve the sentence only. The entries themselves are read by useFeedbackForm on
  // submit, and not at all while the switch is off.
  return (
    <Card style={[styles.card, styles.diagnostics]}>
      <View style={styles.words}>
        <TitleAndHint
          title="附带请求诊断"
          hint={`将附带最近 ${requests} 条请求的 traceId、状态码和耗时，以及最近 ${lines} 条客户端日志，不包含 token、请求体或图片。`}
        />
      </View>
      <Toggle label="附带请求诊断" on={on} onChange={onChange} />
    </Card>
  );
}

/**
 * In the diagnostics row, flex on words gives the sentence the width that the toggle leaves;
 * without it a long hint could push the toggle out of the row.
 */
const styles = StyleSheet.create({
  head: { paddingHorizontal: spacing.xs },
  card: { padding: spacing.xl },
  below: { marginTop: spacing.sm },
  count: { alignSelf: 'flex-start' },
  diagnostics: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  words: { flex: 1, gap: 2 },
  submit: { flex: 1, gap: spacing.sm },
  reason: { textAlign: 'center' },
});

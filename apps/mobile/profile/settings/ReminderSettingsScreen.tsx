/*
 * Shows the reminder settings and lets the person edit and save them. The screen draws
 * placeholders, or a failure with a retry, until its query has data; then a form takes over. The
 * form reads the loaded values with unsaved changes laid over them, and builds its switches and
 * time rows from the tables in reminderRows. Each edit goes through one change function as a
 * partial object under its preference key. Nothing is sent before the button in the bottom bar is
 * pressed.
 */
import { VelmoraApiError } from '@velmora/client';
import { timeText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { openAppSettings } from '../../shared/device/appSettings';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Bone, LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Notice } from '../../shared/views/Notice';
import { Text } from '../../shared/views/Text';
import { TextLink } from '../../shared/views/TextLink';
import { spacing } from '../../shared/views/theme';
import { reminderSwitches, reminderTimes } from './reminderRows';
import { SettingsPage } from './SettingsPage';
import { SettingSwitch } from './SettingSwitch';
import { useReminderForm, useReminderSettings } from './useReminderSettings';

export default function ReminderSettingsScreen() {
  const { data, error, isFetching, refetch } = useReminderSettings();
  // Data is looked at before the error, so a failed reload doesn't take the form away as long as
  // data is there. The unsaved changes live in the form's state and would be lost if it were
  // unmounted.
  if (data) return <ReminderForm loaded={data} />;
  return (
    <SettingsPage>
      {error && !isFetching ? (
        <Card>
          <LoadFailed error={error} hint={failureText(error)} onRetry={refetch} />
        </Card>
      ) : (
        <Loading style={styles.bones}>
          {[300, 380].map((height) => (
            <Card key={height} style={[styles.card, { height }]}>
              <Bone style={{ width: '42%' }} />
            </Card>
          ))}
        </Loading>
      )}
    </SettingsPage>
  );
}

/**
 * A 404 gets words of its own; other failures, a 500 for example, go to the shared texts with a
 * fallback for this page.
 */
const failureText = (error: unknown) =>
  error instanceof VelmoraApiError && error.status === 404
    ? '提醒服务尚未部署，请稍后再试。'
    : userFacingErrorMessage(error, '无法读取提醒设置');

/**
 * Taken from the query hook, so the form follows its shape; NonNullable drops the undefined of the
 * time before data arrives.
 */
type Loaded = NonNullable<ReturnType<typeof useReminderSettings>['data']>;

/**
 * A component of its own because its hook needs loaded settings, and a hook can't be called after
 * the early return in the screen.
 */
function ReminderForm({ loaded }: { loaded: Loaded }) {
  const form = useReminderForm(loaded);
  const { preferences, saving, change } = form;
  // Blocks only turning reminders on. With the service unavailable and reminders on, the main
  // switch still works; once it is switched off, it locks.
  const unavailable = !loaded.push_available;
  return (
    <SettingsPage
      bar={
        <AppButton
          tall
          label="保存设置"
          spoken="保存消息提醒"
          busy={saving}
          onPress={form.save}
          style={styles.save}
        />
      }
    >
      {unavailable ? (
        <Notice warns text="后端服务尚未启用，暂时不能开启提醒。现有设置可关闭或修改。" />
      ) : null}
      <Card>
        {reminderSwitches.map(({ key, ...row }, index) => (
          <SettingSwitch
            key={key}
            {...row}
            first={index === 0}
            on={preferences[key]}
            disabled={saving || (key === 'enabled' && unavailable && !preferences.enabled)}
            onChange={(on) => change({ [key]: on })}
          />
        ))}
      </Card>
      <Card style={styles.card}>
        <CardTitle title="时间与免打扰" hint="24 小时制 HH:mm。提醒时间必须在免打扰时段以外。" />
        {reminderTimes.map(({ key, label }) => (
          <TypedRow
            key={key}
            label={label}
            spoken={`${label}时间`}
            value={preferences[key]}
            maxLength={5}
            keyboardType="numbers-and-punctuation"
            editable={!saving}
            onChangeText={(text) => change({ [key]: timeText(text) })}
          />
        ))}
        <TypedRow
          label="时区"
          spoken="提醒时区"
          placeholder="例如 Asia/Shanghai"
          value={preferences.timezone}
          maxLength={80}
          autoCapitalize="none"
          editable={!saving}
          onChangeText={(text) => change({ timezone: text.trim() })}
        />
      </Card>
      <View style={styles.note}>
        <Text size="sm" tone="textSecondary">
          {`系统通知：${loaded.allowed ? '已允许' : '未允许'}。仅在点击保存并开启提醒时申请权限。锁屏不展示私人健康数据。到达时间可能受网络、省电模式及系统限制影响。`}
        </Text>
        {!loaded.allowed && openAppSettings ? (
          <TextLink label="打开系统通知设置" onPress={openAppSettings} />
        ) : null}
      </View>
    </SettingsPage>
  );
}

/**
 * The field's own label type is dropped, so that the label here is a required string drawn beside
 * the input, while spoken is what a screen reader hears.
 */
interface TypedRowProps extends Omit<React.ComponentProps<typeof TextField>, 'label'> {
  label: string;
  spoken: string;
}

/**
 * The caller's props are spread last, so they win over the defaults; a style given here would
 * replace the field's style, not add to it.
 */
function TypedRow({ label, spoken, ...field }: TypedRowProps) {
  const palette = usePalette();
  return (
    <View style={[styles.row, { borderTopColor: palette.divider }]}>
      <Text>{label}</Text>
      <TextField look="bare" aria-label={spoken} autoCorrect={false} style={styles.field} {...field} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  bones: { gap: spacing.md },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  field: { flex: 1, marginRight: -spacing.sm },
  note: { paddingHorizontal: spacing.xs, alignItems: 'flex-start' },
  save: { flex: 1 },
});

/*
 * Shows how sign-in by phone and password stands and holds the fields to change it. The values,
 * errors and rules live in the form passed in; each field reads from it, reports changes and blurs
 * by field name, and is locked while it saves. What the card keeps itself is the state of the SMS
 * code, since the code field is mounted just while form.needsCode holds. The rows at the top show
 * the stored profile, not what is being typed.
 */
import type { UserProfile } from '@velmora/client';
import { clockTime } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { readTime } from '../../shared/dateTexts';
import { useSmsCode } from '../../shared/forms/SmsCodeButton';
import { TextField } from '../../shared/forms/TextField';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { maskPhone } from './accountForm';
import { SmsCodeField } from './SmsCodeField';
import type { AccountFormState } from './useAccountForm';

export function PasswordCard({ profile, form }: { profile: UserProfile; form: AccountFormState }) {
  // The number the last code went to, undefined before the first. SmsCodeField compares it with
  // the number now in the form.
  const [sentTo, setSentTo] = useState<string>();
  // Here, as the field comes and goes with the number.
  const sms = useSmsCode({ failure: '验证码发送失败', onSent: setSentTo });
  // The phone field shows form.phoneText but reports its changes under 'phone'. The current
  // password is asked for just when form.needsCurrent says so. The two pills mirror
  // form.longEnough and form.same, so they change with the typing, apart from the error texts
  // under the fields.
  return (
    <Card style={styles.card}>
      <CardTitle title="APP 备用登录" hint="微信之外，可使用手机号和密码登录">
        <Badge
          large
          tone={profile.has_password ? 'green' : 'grey'}
          label={profile.has_password ? '已启用' : '未启用'}
        />
      </CardTitle>
      <View>
        <InfoRow icon="phone" label="当前手机号" value={maskPhone(profile.telephone) || '未绑定'} />
        <InfoRow icon="lock" label="密码登录" value={profile.has_password ? '已设置' : '未设置'} />
        {profile.password_set_at ? (
          <InfoRow icon="key" label="设置时间" value={momentText(profile.password_set_at)} />
        ) : null}
      </View>
      <TextField
        label="手机号"
        aria-label="备用登录手机号"
        placeholder="请输入 11 位手机号"
        keyboardType="phone-pad"
        autoComplete="tel"
        editable={!form.saving}
        value={form.phoneText}
        onChangeText={(text) => form.change('phone', text)}
        onBlur={() => form.touch('phone')}
        error={form.errorOf('phone')}
        hint={form.phoneHint}
      />
      {form.needsCode ? <SmsCodeField form={form} sms={sms} sentTo={sentTo} /> : null}
      {form.needsCurrent ? (
        <PasswordField form={form} field="current" label="当前密码" placeholder="修改密码前先验证当前密码" />
      ) : null}
      <PasswordField form={form} field="next" label="新密码" placeholder="至少 8 位" />
      <PasswordField form={form} field="again" label="确认新密码" placeholder="再次输入新密码" />
      <View style={styles.pills}>
        <StatusPill label="至少 8 位" active={form.longEnough} />
        <StatusPill label="两次一致" active={form.same} />
      </View>
    </Card>
  );
}

interface PasswordFieldProps {
  form: AccountFormState;
  /**
   * These names index form.fields and are passed to change, touch and errorOf, so they must match
   * the form's own field names.
   */
  field: 'current' | 'next' | 'again';
  label: string;
  placeholder: string;
}

/**
 * label and placeholder are gathered in words and spread first, so the props written after them
 * cannot be overridden by them.
 */
function PasswordField({ form, field, ...words }: PasswordFieldProps) {
  // 'current' is announced as the existing password, 'next' and 'again' as a new one, so a
  // password manager fills the first and can suggest one for the others. Capitals and corrections
  // are turned off because they would alter what was typed.
  return (
    <TextField
      {...words}
      secureTextEntry
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={field === 'current' ? 'current-password' : 'new-password'}
      editable={!form.saving}
      value={form.fields[field]}
      onChangeText={(text) => form.change(field, text)}
      onBlur={() => form.touch(field)}
      error={form.errorOf(field)}
    />
  );
}

/**
 * The row is one accessible element, read as label and value in a single phrase instead of icon,
 * label and value apart.
 */
function InfoRow({ icon, label, value }: { icon: IconName; label: string; value: string }) {
  const palette = usePalette();
  // Below 350 points of width the value takes the smaller size, leaving room for the label beside
  // it.
  const { width } = useWindowDimensions();
  return (
    <View
      accessible
      aria-label={`${label}：${value}`}
      style={[styles.info, { borderColor: palette.divider }]}
    >
      <Icon name={icon} size={18} color={palette.textSecondary} />
      <Text>{label}</Text>
      <Text size={width < 350 ? 'sm' : 'md'} tone="textSecondary" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

function StatusPill({ label, active }: { label: string; active: boolean }) {
  // The tone and the check mark are visual signs, so the label also says in words whether the
  // condition is met.
  return (
    <View accessible aria-label={`${label}，${active ? '已满足' : '未满足'}`}>
      <Badge large tone={active ? 'green' : 'grey'} icon={active ? 'check' : undefined} label={label} />
    </View>
  );
}

/**
 * Turns a stored time into a Chinese date followed by the clock time, in the device's time zone.
 */
function momentText(stored: string) {
  const time = readTime(stored);
  // A text that readTime cannot make sense of is shown as it is stored, rather than as an invalid
  // date.
  if (!time) return stored;
  // getMonth counts from 0, so January's 0 becomes 1月. Month and day are not padded.
  return `${time.getFullYear()}年${time.getMonth() + 1}月${time.getDate()}日 ${clockTime(time)}`;
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  info: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  value: { flex: 1, textAlign: 'right' },
  pills: { flexDirection: 'row', gap: spacing.sm },
});

/*
 * Asks for the SMS code and sends it on request. The typed code belongs to the form, while
 * sending, the countdown and the last number reached come from the parent, so they outlast this
 * field when it is unmounted.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { useSmsCode } from '../../shared/forms/SmsCodeButton';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { SpokenText } from '../../shared/views/SpokenText';
import { spacing } from '../../shared/views/theme';
import { maskPhone } from './accountForm';
import type { AccountFormState } from './useAccountForm';

interface SmsCodeFieldProps {
  form: AccountFormState;
  /**
   * Typed from the hook's return value through a type import, so the two cannot drift apart and no
   * runtime import is added.
   */
  sms: ReturnType<typeof useSmsCode>;
  sentTo?: string;
}

export function SmsCodeField({ form, sms: { sending, wait, send }, sentTo }: SmsCodeFieldProps) {
  const { width } = useWindowDimensions();
  // While wait is above 0 the button is disabled and counts down: 42 shows "42s 后重发", and the
  // spoken form writes the seconds out.
  const label = wait > 0 ? `${wait}s 后重发` : '发送验证码';
  // From 370 points of width the button stands beside the field, below that under it; the same
  // limit picks both the row and the button's style, so change them together. The notice shows
  // while the form's number equals the one last sent to: editing a digit hides it, and restoring
  // the digit brings it back.
  return (
    <View>
      <View style={width >= 370 && styles.row}>
        <TextField
          label="短信验证码"
          placeholder="6 位验证码"
          keyboardType="number-pad"
          textContentType="oneTimeCode"
          autoComplete="sms-otp"
          editable={!form.saving}
          value={form.fields.code}
          onChangeText={(text) => form.change('code', text)}
          onBlur={() => form.touch('code')}
          error={form.errorOf('code')}
          style={styles.field}
        />
        <AppButton
          tall
          variant="secondary"
          label={label}
          spoken={wait > 0 ? `${wait}秒后可重新发送验证码` : '发送短信验证码'}
          busy={sending}
          disabled={wait > 0}
          onPress={() => send(form.phone)}
          style={width >= 370 ? styles.beside : styles.below}
        />
      </View>
      {sentTo === form.phone ? (
        <SpokenText role="status" size="xs" tone="textSecondary" style={styles.sent}>
          {`验证码已发送至 ${maskPhone(sentTo)}，15 分钟内有效。`}
        </SpokenText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  field: { flex: 1 },
  // Level with the field, whose label stands above it.
  beside: { width: 118, height: 48, marginTop: 26 },
  sent: { marginTop: 4 },
  below: { marginTop: spacing.sm },
});

/*
 * Shows the fields of one sign-in method: phone and SMS code, phone and password, or a password
 * reset. It holds no field values of its own: an edit goes up as a partial change through
 * `onFields` and comes back in `fields`. Resetting is a detour from the password method, with a
 * link each way, and the method tabs are hidden meanwhile.
 */
import { StyleSheet, View } from 'react-native';
import { onlyDigits } from '../../shared/forms/smsCode';
import { SmsCodeButton, useSmsCode } from '../../shared/forms/SmsCodeButton';
import { TextField } from '../../shared/forms/TextField';
import { usePalette } from '../../shared/views/ColorScheme';
import { Segments } from '../../shared/views/Segments';
import { Text } from '../../shared/views/Text';
import { TextLink } from '../../shared/views/TextLink';
import { spacing } from '../../shared/views/theme';
import type { SignInFields, SignInMethod } from './signInModel';

/**
 * 'reset' is left out, since it is reached by the link under the password.
 */
const methods = [
  { key: 'sms', label: '验证码登录' },
  { key: 'password', label: '密码登录' },
] as const;

/**
 * What is emptied on the way into a reset and out of it. Phone and password aren't named, so they
 * stay as typed.
 */
const noNewPassword = { code: '', newPassword: '', confirmation: '' };
const plain = { autoCapitalize: 'none', autoCorrect: false } as const;

interface SignInFormProps {
  method: SignInMethod;
  onMethod: (method: SignInMethod) => void;
  fields: SignInFields;
  onFields: (changes: Partial<SignInFields>) => void;
  /**
   * Called from the keyboard on the last field of each method: code, password or confirmation.
   */
  onSubmit: () => void;
  /** Where the page should stand while a field is being filled in. */
  onFocusAt: (y: number) => void;
}

export function SignInForm({ method, onMethod, fields, onFields, onSubmit, onFocusAt }: SignInFormProps) {
  const palette = usePalette();
  // Kept here and not in the button, which is unmounted in the password method: its state lives as
  // long as the form.
  const code = useSmsCode();
  // Only for the links to and from the reset. The tabs call `onMethod` directly, so a code typed
  // for SMS is still there after a look at the password tab.
  const change = (next: SignInMethod) => {
    onFields(noNewPassword);
    onMethod(next);
  };
  return (
    <View style={styles.form}>
      {method === 'reset' ? (
        <View style={styles.reset}>
          <Text size="lg">短信重置密码</Text>
          <Text size="sm" tone="textSecondary">
            验证账号绑定手机号后，将直接设置新密码并登录。
          </Text>
        </View>
      ) : (
        <Segments options={methods} selected={method} onSelect={onMethod} />
      )}
      <TextField
        {...plain}
        placeholder="手机号"
        keyboardType="phone-pad"
        autoComplete="tel"
        value={fields.phone}
        onChangeText={(text) => onFields({ phone: onlyDigits(text, 11) })}
        onFocus={() => onFocusAt(210)}
        before={
          <View style={[styles.country, { borderColor: palette.line }]}>
            <Text tone="textSecondary">+86</Text>
          </View>
        }
      />
      {method === 'password' ? (
        <>
          <TextField
            {...plain}
            placeholder="密码"
            secureTextEntry
            autoComplete="current-password"
            value={fields.password}
            onChangeText={(password) => onFields({ password })}
            onFocus={() => onFocusAt(270)}
            onSubmitEditing={onSubmit}
          />
          <View style={styles.between}>
            <Text size="sm" tone="textSecondary" style={styles.hint}>
              使用账号安全中设置的手机号和密码
            </Text>
            <TextLink label="忘记密码" onPress={() => change('reset')} />
          </View>
        </>
      ) : (
        <TextField
          placeholder="验证码"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          value={fields.code}
          onChangeText={(text) => onFields({ code: onlyDigits(text, 6) })}
          onFocus={() => onFocusAt(270)}
          // For a new password there is more to fill in.
          onSubmitEditing={method === 'sms' ? onSubmit : undefined}
          after={<SmsCodeButton phone={fields.phone} code={code} />}
        />
      )}
      {method === 'reset' ? (
        <>
          <TextField
            {...plain}
            placeholder="新密码（至少 8 位）"
            secureTextEntry
            autoComplete="new-password"
            value={fields.newPassword}
            onChangeText={(newPassword) => onFields({ newPassword })}
          />
          <TextField
            {...plain}
            placeholder="再次输入新密码"
            secureTextEntry
            autoComplete="new-password"
            value={fields.confirmation}
            onChangeText={(confirmation) => onFields({ confirmation })}
            onSubmitEditing={onSubmit}
          />
          <View style={styles.between}>
            <TextLink label="返回密码登录" onPress={() => change('password')} />
          </View>
        </>
      ) : null}
    </View>
  );
}

/**
 * The negative margin of `between` cancels the form's gap of the same size, so its row, at least
 * 44 high, has room to be tapped without pushing its neighbours further apart.
 */
const styles = StyleSheet.create({
  form: { gap: spacing.md },
  reset: { gap: 2, marginBottom: spacing.xs },
  country: { borderRightWidth: 1, paddingRight: 12, marginRight: 12 },
  between: { flexDirection: 'row', alignItems: 'center', marginVertical: -spacing.md, minHeight: 44 },
  hint: { flex: 1 },
});

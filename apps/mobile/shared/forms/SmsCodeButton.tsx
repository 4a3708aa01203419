import { useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { apiClient } from '../apiClient';
import { userFacingErrorMessage } from '../errorTexts';
import { useAppDialog } from '../overlays/DialogProvider';
import { Text } from '../views/Text';
import { colors } from '../views/theme';
import { Touchable } from '../views/Touchable';
import { isValidMainlandPhone, resendSeconds } from './smsCode';
import { useOneAtATime } from './useSaving';

interface SmsCodeOptions {
  /** The title of the dialog that tells why no code was sent. */
  failure?: string;
  onSent?: (phone: string) => void;
}

/**
 * Sends codes and counts down to the next. Belongs to the screen, not to the button: the field with
 * the button may come and go, and another phone number doesn't shorten the wait.
 */
export function useSmsCode({ failure = '发送失败', onSent }: SmsCodeOptions = {}) {
  const { alert } = useAppDialog();
  const { busy: sending, run } = useOneAtATime((error) =>
    alert(failure, userFacingErrorMessage(error, '请稍后再试'), 'warning'),
  );
  const [nextAt, setNextAt] = useState(0);
  // A timer that counts would stand still while the app is in the background.
  const wait = useSyncExternalStore(everySecond, () => secondsUntil(nextAt));

  const send = (phone: string) =>
    run(async () => {
      const answer = await apiClient.sendSMSCode({ phone });
      setNextAt(Date.now() + resendSeconds(answer) * 1000);
      onSent?.(phone);
    });
  return { sending, wait, send };
}

const secondsUntil = (time: number) => Math.max(0, Math.ceil((time - Date.now()) / 1000));

function everySecond(tick: () => void) {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}

interface SmsCodeButtonProps {
  phone: string;
  code: ReturnType<typeof useSmsCode>;
}

/** Stands in the field for the code. */
export function SmsCodeButton({ phone, code: { sending, wait, send } }: SmsCodeButtonProps) {
  if (wait > 0) {
    const label = `${wait}s 后重发`;
    return (
      <View accessible role="button" aria-label={label} aria-disabled style={styles.button}>
        <Text size="sm" tone="textSecondary">
          {label}
        </Text>
      </View>
    );
  }
  const valid = isValidMainlandPhone(phone);
  return (
    <Touchable
      label="发送验证码"
      onPress={() => send(phone.trim())}
      disabled={sending || !valid}
      aria-busy={sending}
      style={styles.button}
    >
      {sending ? (
        <ActivityIndicator size="small" color={colors.brand} />
      ) : (
        <Text size="sm" tone={valid ? 'brandText' : 'hint'}>
          发送验证码
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: 46, minWidth: 76, alignItems: 'flex-end', justifyContent: 'center', marginLeft: 8 },
});

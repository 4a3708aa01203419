/*
 * Sends an SMS code to the given phone number, then counts down until another may be asked for.
 * `send` sets `wait` from the reply, and the effect lowers it to zero, which makes the button
 * ready again.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useAppDialog } from '../../shared/DialogProvider';
import { Text } from '../../shared/Text';
import { Touchable } from '../../shared/Touchable';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { colors } from '../../shared/theme';
import { isValidMainlandPhone, resendSeconds } from './signInModel';

export function SendCodeButton({ phone }: { phone: string }) {
  const { alert } = useAppDialog();
  const [sending, setSending] = useState(false);
  const [wait, setWait] = useState(0);

  // Each change of `wait` starts one timeout of a second: 3 leads to 2, 1 and 0, where the early
  // return ends the chain. The cleanup drops a timeout still running when the button goes away.
  useEffect(() => {
    if (wait <= 0) return;
    const timer = setTimeout(() => setWait(wait - 1), 1000);
    return () => clearTimeout(timer);
  }, [wait]);

  const send = async () => {
    setSending(true);
    try {
      // If the request fails, `wait` stays at 0, so the person can try again at once.
      setWait(resendSeconds(await apiClient.sendSMSCode({ phone: phone.trim() })));
    } catch (error) {
      alert('发送失败', userFacingErrorMessage(error, '请稍后再试'), 'warning');
    }
    setSending(false);
  };

  const label = wait > 0 ? `${wait}s 后重发` : '发送验证码';
  const ready = wait === 0 && isValidMainlandPhone(phone);
  return (
    <Touchable label={label} onPress={send} disabled={sending || !ready} style={styles.button}>
      {sending ? (
        <ActivityIndicator size="small" color={colors.brand} />
      ) : (
        <Text size="sm" tone={ready ? 'brandText' : 'hint'}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: 46, minWidth: 76, alignItems: 'flex-end', justifyContent: 'center', marginLeft: 8 },
});

/*
 * Offers two sign-ins for development: a test account at one press, or a user id with a debug
 * password. Neither is carried out here: each button hands run a function from the session and a
 * hint text. The busy flag comes from the parent and goes to both buttons, so they show the same
 * state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { API_BASE_URL } from '../../shared/config';
import { TextField } from '../../shared/forms/TextField';
import { useAuth } from '../../shared/session/AuthProvider';
import { AppButton } from '../../shared/views/AppButton';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { SignInAction } from './LoginScreen';

export function DebugSignIn({ busy, run }: { busy: boolean; run: SignInAction }) {
  const session = useAuth();
  // What is typed lives only in this component and is lost when it leaves the page. Both values
  // are passed on as typed, and are read when the button's function runs.
  const [userId, setUserId] = useState('');
  const [password, setPassword] = useState('');
  return (
    <View style={styles.section}>
      <Text size="lg">开发登录</Text>
      <Text size="sm" tone="textSecondary">
        本地调试入口，正式包不会展示。
      </Text>
      <AppButton
        label="一键登录测试账号"
        busy={busy}
        onPress={() => run(session.loginWithDebugAccount, '请确认开发后端可用')}
      />
      <Text strong>按用户 ID 代登录（备用）</Text>
      <TextField placeholder="用户 ID" autoCapitalize="none" value={userId} onChangeText={setUserId} />
      <TextField placeholder="调试密码" secureTextEntry value={password} onChangeText={setPassword} />
      <AppButton
        label="用指定用户 ID 登录"
        variant="secondary"
        busy={busy}
        onPress={() => run(() => session.loginWithUserId(userId, password), '请检查用户 ID 和调试密码')}
      />
      <Text size="xs" tone="textSecondary">{`API: ${API_BASE_URL}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: 32, gap: spacing.md } });

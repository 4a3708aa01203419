import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAuth } from '../shared/AuthProvider';
import { Card } from '../shared/Card';
import { usePalette } from '../shared/ColorScheme';
import { useAppDialog } from '../shared/DialogProvider';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import { useSaving } from '../shared/useSaving';

export function SignOutButton() {
  const palette = usePalette();
  const { logout } = useAuth();
  const { confirm } = useAppDialog();
  const { busy, run } = useSaving('退出未完成');
  const ask = async () => {
    const sure = await confirm({
      title: '退出登录',
      message: '退出后将移除本机登录状态。',
      confirmText: '退出',
      cancelText: '取消',
      kind: 'danger',
    });
    if (sure) run(logout);
  };
  return (
    <Touchable label="退出登录" onPress={ask} disabled={busy} aria-busy={busy}>
      <Card style={styles.button}>
        {busy ? (
          <ActivityIndicator size="small" color={palette.danger} />
        ) : (
          <Text strong tone="danger">
            退出登录
          </Text>
        )}
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { height: 48, alignItems: 'center', justifyContent: 'center' } });

import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/AppButton';
import { Card } from '../shared/Card';
import { PetAvatar } from '../shared/PetAvatar';
import { Text } from '../shared/Text';
import { spacing } from '../shared/theme';
import { useNeedsUser } from '../shared/useNeedsUser';

export function GuestHead() {
  const needsUser = useNeedsUser('ProfileTab');
  return (
    <Card style={styles.card}>
      <View style={styles.greeting}>
        <PetAvatar pet={{}} size={72} />
        <View style={styles.words}>
          <Text size="xl" role="heading">
            你好，欢迎来到禾屿
          </Text>
          <Text size="sm" tone="textSecondary">
            登录后同步饮食与健康数据
          </Text>
        </View>
      </View>
      <AppButton tall label="登录 / 注册" onPress={() => needsUser(() => {})} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.xl },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  words: { flex: 1, gap: spacing.xs },
});

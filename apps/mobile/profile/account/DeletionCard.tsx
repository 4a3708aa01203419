/*
 * Offers to delete the account, with the question and the deletion itself left to
 * DeleteAccountDialog. The button just opens that dialog; the card gives it the words for the end
 * and emptyDevice as the clean-up of local data.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keyValueStore } from '../../shared/device/keyValueStore';
import { DeleteAccountDialog } from '../../shared/session/DeleteAccountDialog';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

export function DeletionCard() {
  const palette = usePalette();
  // Held here rather than in the dialog, so a press on the button opens it and its onClose resets
  // the flag for the next press.
  const [asking, setAsking] = useState(false);
  return (
    <Card style={styles.card}>
      <View style={styles.title}>
        <Icon name="warning" size={20} color={palette.dangerText} />
        <Text size="lg" role="heading">
          注销账号
        </Text>
      </View>
      <Text size="sm" tone="textSecondary">
        注销后将永久删除你的健康档案、记录和账户资料，且无法恢复。
      </Text>
      <AppButton
        variant="softDanger"
        label="注销账号"
        icon={(color) => <Icon name="trash" size={18} color={color} />}
        onPress={() => setAsking(true)}
        style={styles.button}
      />
      <DeleteAccountDialog
        visible={asking}
        onClose={() => setAsking(false)}
        cleanUp={emptyDevice}
        done={{ title: '账号已注销', message: '本机登录状态和缓存已清除。' }}
      />
    </Card>
  );
}

/**
 * Lists the keys first and then removes them in one call, so everything in keyValueStore goes,
 * including entries that have nothing to do with the account. A key written after the list was
 * read is not in it and stays. The promise of the removal is returned, so a caller can wait for it
 * and sees a failure of either step.
 */
const emptyDevice = async () => keyValueStore.removeMany(await keyValueStore.keys());

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.xs },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  button: { marginTop: spacing.md },
});

/*
 * A card that invites to log in, with a text and a button. `HomePage` shows it only without a
 * signed-in user and hands the press to `needsUser` with nothing to do afterwards.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/views/AppButton';
import { Card } from '../shared/views/Card';
import { fewestLines, Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';

/**
 * The button shows a short label but has a longer `spoken` one, which also names what logging in
 * is for.
 */
export function LoginBanner({ onPress }: { onPress: () => void }) {
  return (
    <Card style={styles.banner}>
      <View style={styles.words}>
        <Text size="sm" style={[styles.text, fewestLines]}>
          登录后可同步饮食记录、身体数据与云端目标
        </Text>
      </View>
      <AppButton
        label="去登录"
        spoken="去登录同步饮食记录和健康数据"
        variant="secondary"
        onPress={onPress}
        style={styles.button}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: 10, flexDirection: 'row', alignItems: 'center', padding: spacing.md, paddingLeft: 16 },
  words: { flex: 1 },
  // Breaks after the comma.
  text: { maxWidth: 150 },
  button: { minHeight: 36, paddingVertical: 6 },
});

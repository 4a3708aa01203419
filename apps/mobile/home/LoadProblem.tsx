/*
 * One line that tells why loading failed, announced as an alert, with a link to try again. The
 * text takes the free width and wraps, so the link stays whole; `hitSlop` widens its small touch
 * area by 12 on each side.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { spacing } from '../shared/theme';

export function LoadProblem({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  return (
    <View role="alert" style={styles.line}>
      <Text size="sm" tone="danger" style={styles.text}>
        {userFacingErrorMessage(error, '获取首页失败')}
      </Text>
      <Touchable label="重试" onPress={onRetry} hitSlop={12}>
        <Text size="sm" strong tone="brandText">
          重试
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginBottom: spacing.md },
  text: { flex: 1 },
});

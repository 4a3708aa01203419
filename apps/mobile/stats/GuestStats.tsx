/*
 * Shown in place of the statistics when nobody is signed in. A single card is centred on the page,
 * and its button opens the Login screen. No data is loaded here, so the page depends on nothing
 * but palette, insets and navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppButton } from '../shared/views/AppButton';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';

/**
 * Added to the bottom inset so that the card is centred in the space above the tab bar. With a
 * bottom inset of 34 the padding is 34 + 66 = 100.
 */
const TAB_BAR = 66;

export function GuestStats() {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  // The button passes redirectTab 'StatsTab' along with the route name, so the Login screen
  // receives the tab this visit started from. Both strings have to match the navigator's names.
  const navigation = useNavigation();
  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom + TAB_BAR }]}>
      <Card style={styles.card}>
        <View style={[styles.disc, { backgroundColor: palette.selected }]}>
          <Icon name="sign-in" size={24} color={palette.brandText} />
        </View>
        <Text size="lg" role="heading">
          登录后查看饮食分析
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.words}>
          可先浏览首页热量与营养概览，需要账号同步时再登录
        </Text>
        <AppButton
          label="去登录"
          spoken="去登录查看饮食分析"
          onPress={() => navigation.navigate('Login', { redirectTab: 'StatsTab' })}
          style={styles.button}
        />
      </Card>
    </View>
  );
}

/**
 * The page fills the screen and centres its content vertically. The disc's radius is half of its
 * side, 28 of 56, which makes it round.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing.lg },
  card: { padding: spacing.xl, alignItems: 'center', gap: spacing.xs },
  disc: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing.sm,
  },
  words: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.lg },
});

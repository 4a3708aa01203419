import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuth } from '../shared/AuthProvider';
import { Card } from '../shared/Card';
import { useColorScheme } from '../shared/ColorScheme';
import { PageTint } from '../shared/PageTint';
import { spacing } from '../shared/theme';
import { GuestHead } from './GuestHead';
import { HealthProfileRow } from './HealthProfileRow';
import { OwnHead } from './OwnHead';
import { ProfileListItem } from './ProfileListItem';
import { SignOutButton } from './SignOutButton';

export default function ProfileScreen() {
  const { isAuthenticated } = useAuth();
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <PageTint />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.page,
          // The tab bar floats over the end of the page.
          { paddingTop: Math.max(insets.top + 8, 20), paddingBottom: insets.bottom + 116 },
        ]}
      >
        {isAuthenticated ? <OwnHead /> : <GuestHead />}
        <Menu />
        {isAuthenticated ? <SignOutButton /> : null}
      </ScrollView>
    </View>
  );
}

/** What the dot on the tab may be about. */
const ownPages = [
  { route: 'PetHome', title: '我的宠物', icon: 'paw', tone: 'purple' },
  { route: 'Friends', title: '好友管理', icon: 'users', tone: 'blue' },
  { route: 'Expiry', title: '食物保质期', icon: 'hourglass', tone: 'gold' },
] as const;

const pages = [
  { route: 'PublicFood', title: '公共食物库', icon: 'bowl-food', tone: 'green' },
  { route: 'CampusCanteen', title: '校园食堂', icon: 'graduation-cap', tone: 'blue' },
  { route: 'About', title: '关于我们', icon: 'info', tone: 'gold' },
  { route: 'UserGroup', title: '加入用户群', icon: 'chats', tone: 'purple' },
  { route: 'Agreements', title: '用户协议', icon: 'file-text', tone: 'blue' },
  { route: 'PrivacyPolicy', title: '隐私政策', icon: 'shield', tone: 'green' },
] as const;

function Menu() {
  const navigation = useNavigation();
  const { isAuthenticated } = useAuth();
  const { isDark, toggleScheme } = useColorScheme();
  return (
    <Card>
      <HealthProfileRow />
      {isAuthenticated
        ? ownPages.map(({ route, ...row }) => (
            <ProfileListItem key={route} {...row} opens onPress={() => navigation.navigate(route)} />
          ))
        : null}
      <ProfileListItem
        icon={isDark ? 'sun' : 'moon-stars'}
        tone="slate"
        title={isDark ? '切换到浅色模式' : '切换到深色模式'}
        onPress={toggleScheme}
      />
      {pages.map(({ route, ...row }) => (
        <ProfileListItem key={route} {...row} opens onPress={() => navigation.navigate(route)} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: spacing.lg, gap: spacing.md },
});

import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuth } from '../shared/AuthProvider';
import { Card } from '../shared/Card';
import { useColorScheme, usePalette } from '../shared/ColorScheme';
import { spacing } from '../shared/theme';
import { GuestHead } from './GuestHead';
import { OwnHead } from './OwnHead';
import { ProfileListItem } from './ProfileListItem';
import { SignOutButton } from './SignOutButton';

export default function ProfileScreen() {
  const { isAuthenticated } = useAuth();
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <LinearGradient colors={[palette.tint, palette.background]} style={styles.tint} />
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

function Menu() {
  const navigation = useNavigation();
  const { isDark, toggleScheme } = useColorScheme();
  return (
    <Card>
      <ProfileListItem
        first
        icon={isDark ? 'sun' : 'moon-stars'}
        tone="slate"
        title={isDark ? '切换到浅色模式' : '切换到深色模式'}
        onPress={toggleScheme}
      />
      <ProfileListItem
        icon="info"
        tone="gold"
        title="关于我们"
        opens
        onPress={() => navigation.navigate('About')}
      />
      <ProfileListItem
        icon="chats"
        tone="purple"
        title="加入用户群"
        opens
        onPress={() => navigation.navigate('UserGroup')}
      />
      <ProfileListItem
        icon="file-text"
        tone="blue"
        title="用户协议"
        opens
        onPress={() => navigation.navigate('Agreements')}
      />
      <ProfileListItem
        icon="shield"
        tone="green"
        title="隐私政策"
        opens
        onPress={() => navigation.navigate('PrivacyPolicy')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tint: { position: 'absolute', left: 0, right: 0, top: 0, height: 360 },
  page: { paddingHorizontal: spacing.lg, gap: spacing.md },
});

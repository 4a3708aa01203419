/*
 * Takes a signed-in user on to the page of the person in the route, and shows guests an invitation
 * to sign in instead.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useAuth } from '../../shared/session/AuthProvider';
import { GuestInvitation } from '../../shared/session/GuestInvitation';
import { usePalette } from '../../shared/views/ColorScheme';

/** Leads to somebody's page, and isn't there to come back to. */
export default function PublicProfileScreen({ navigation, route }: ScreenProps<'PublicProfile'>) {
  const { brand } = usePalette();
  const { isAuthenticated } = useAuth();
  const { userId } = route.params;
  // Runs again when the sign-in state changes, so a guest who signs in while this screen is
  // mounted is taken on without another tap. Until the replacement happens, the spinner stands in.
  useEffect(() => {
    if (isAuthenticated) navigation.replace('ProfileSettings', { userId });
  }, [isAuthenticated, navigation, userId]);
  return (
    <View style={styles.screen}>
      {isAuthenticated ? (
        <ActivityIndicator size="small" color={brand} />
      ) : (
        <GuestInvitation text="登录后可以查看个人主页" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } });

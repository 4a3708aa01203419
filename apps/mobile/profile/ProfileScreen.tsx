/*
 * Shows the profile tab, as one of two pages chosen by the sign-in state. OwnPage loads the
 * profile and lets head, counters and prompt follow the state of that query; GuestPage asks for no
 * profile and offers signing in. Both pass their content to Page, which supplies the tint, the
 * scrolling, the insets and the version line.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { APP_VERSION } from '../shared/config';
import { useAuth } from '../shared/session/AuthProvider';
import { useNeedsUser } from '../shared/session/useNeedsUser';
import { Card } from '../shared/views/Card';
import { LoadFailed } from '../shared/views/LoadStates';
import { PageTint } from '../shared/views/PageTint';
import { Refresh } from '../shared/views/Refresh';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { CardButton } from './CardButton';
import { ClearCacheButton } from './ClearCacheButton';
import { Counters } from './Counters';
import { GuestHead } from './GuestHead';
import { HealthProfilePrompt } from './HealthProfilePrompt';
import { HeadBones, OwnHead } from './OwnHead';
import { OwnMenu, ProfileMenu } from './ProfileMenu';
import { useOwnProfile, useProfileReload } from './profileQueries';
import { SignOutButton } from './SignOutButton';
import { useEndedSignIn } from './useEndedSignIn';
import { useRefreshFailure } from './useRefreshFailure';

export default function ProfileScreen() {
  // Two components rather than one with conditions: the profile query and its failure hooks belong
  // to OwnPage, so they do not run for a guest, and they are mounted afresh after a sign-in.
  return useAuth().isAuthenticated ? <OwnPage /> : <GuestPage />;
}

function OwnPage() {
  const query = useOwnProfile();
  const { data: profile, error, refetch } = query;
  // A pull runs the reload from useProfileReload, while the retry in the error card calls refetch
  // of this one query.
  const pull = usePull(useProfileReload());
  useEndedSignIn(error);
  useRefreshFailure('获取我的页面失败', query);
  // A profile at hand wins over an error, so a failed refresh that leaves data in place keeps the
  // head on screen. The error card needs an error without a profile, and the bones cover the rest.
  // withCompanion is false in just that error case. The prompt compares with false strictly, so it
  // stays away while the profile is still unknown.
  return (
    <Page refresh={<Refresh withoutHeader {...pull} />}>
      {profile ? (
        <OwnHead profile={profile} />
      ) : error ? (
        <Card>
          <LoadFailed title="获取我的页面失败" error={error} onRetry={refetch} />
        </Card>
      ) : (
        <HeadBones />
      )}
      <Counters withCompanion={profile !== undefined || !error} />
      {profile?.onboarding_completed === false ? <HealthProfilePrompt /> : null}
      <OwnMenu />
      <ClearCacheButton />
      <SignOutButton />
    </Page>
  );
}

function GuestPage() {
  const needsUser = useNeedsUser('ProfileTab');
  // The sign-in button hands needsUser an empty callback, as there is no action to carry on with
  // afterwards. No refresh is passed, so this page cannot be pulled.
  return (
    <Page>
      <GuestHead />
      <ProfileMenu />
      <ClearCacheButton />
      <CardButton label="登录" tone="brandText" onPress={() => needsUser(() => {})} />
    </Page>
  );
}

/**
 * Children come before the version line and share its column, so the gap in styles.page spaces
 * them all.
 */
function Page({ refresh, children }: { refresh?: React.JSX.Element; children: ReactNode }) {
  const insets = useSafeAreaInsets();
  // The top padding is the inset plus 8 but at least 20: an inset of 47 gives 55, an inset of 0
  // gives 20. At the bottom 116 is added to the inset, so 34 gives 150.
  return (
    <View style={styles.screen}>
      <PageTint />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={refresh}
        contentContainerStyle={[
          styles.page,
          // The tab bar floats over the end of the page.
          { paddingTop: Math.max(insets.top + 8, 20), paddingBottom: insets.bottom + 116 },
        ]}
      >
        {children}
        <Text size="sm" tone="textSecondary" style={styles.version}>
          {`版本号 v${APP_VERSION}`}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: spacing.lg, gap: spacing.md },
  version: { textAlign: 'center' },
});

/*
 * Shows the invite page in two forms: the owner gets ways to share, anybody else gets a button to
 * accept. Route params become an invitation, useInvite turns that into one state object, and the
 * title, card and buttons are fed from this object. Pulling down and the retry button both call
 * the same reload.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '../../shared/navigation/routes';
import { AppButton } from '../../shared/views/AppButton';
import { Icon } from '../../shared/views/Icon';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { Refresh } from '../../shared/views/Refresh';
import { radius, spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { InviteCard } from './InviteCard';
import { InviteHero } from './InviteHero';
import { acceptLabels, invitationIn } from './inviteModel';
import { OwnInviteActions } from './OwnInviteActions';
import { useInvite } from './useInvite';

export default function InviteFriendsScreen({ route }: ScreenProps<'InviteFriends'>) {
  const insets = useSafeAreaInsets();
  const invite = useInvite(invitationIn(route.params));
  const pull = usePull(invite.reload);
  const { isOwn, profile, nickname, loading, error } = invite;
  // The failure page replaces everything only for a signed-in user on their own page with no
  // profile to show. A visitor whose inviter card fails still gets the scroll view, because the
  // code from the route is enough to accept with. If a profile is already there, a failed reload
  // leaves it on screen.
  return isOwn && error && !profile ? (
    <PageFailed
      title="邀请页暂时无法读取"
      error={error}
      retry={{ label: '重试', spoken: '重新加载' }}
      onRetry={invite.reload}
    />
  ) : (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<Refresh {...pull} />}
      contentContainerStyle={{ paddingBottom: insets.bottom + 32 }}
    >
      <InviteHero title={heroTitle(nickname, isOwn, loading)} />
      <View style={styles.body}>
        {loading ? (
          <Loading label="正在加载邀请页" style={styles.bones}>
            <Bone style={styles.card} />
            <Bone style={styles.button} />
          </Loading>
        ) : (
          <>
            <InviteCard invite={invite} />
            {isOwn ? <OwnInviteActions invite={invite} /> : <AcceptButton invite={invite} />}
          </>
        )}
      </View>
    </ScrollView>
  );
}

function heroTitle(nickname: string, isOwn: boolean, loading: boolean) {
  // Keeps its line.
  if (loading) return ' ';
  // An empty nickname, as after a failed card, falls through to a title without a name, chosen by
  // isOwn.
  if (nickname) return `${nickname} 邀你加入禾屿`;
  return isOwn ? '邀请好友加入禾屿' : '加入禾屿并开始健康打卡';
}

function AcceptButton({ invite }: { invite: ReturnType<typeof useInvite> }) {
  const { standing, code, accepting, accept } = invite;
  // A signed-out viewer has no standing, so the button stays enabled and accept leads on to the
  // login. For a signed-in viewer only 'open' can be pressed: 'asked', for example, gives the
  // label '已发送申请', a check icon and a disabled button.
  const settled = standing !== undefined && standing !== 'open';
  return (
    <AppButton
      tall
      label={standing ? acceptLabels[standing] : '登录注册并领取邀请'}
      busy={accepting}
      disabled={!code || settled}
      icon={(color) => <Icon name={settled ? 'check' : 'user-plus'} size={18} color={color} />}
      onPress={accept}
      style={styles.accept}
    />
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: spacing.lg, gap: spacing.md, width: '100%', maxWidth: 680, alignSelf: 'center' },
  bones: { gap: spacing.xl },
  card: { height: 190, borderRadius: radius.lg },
  button: { height: 48, borderRadius: radius.md },
  accept: { marginTop: spacing.sm },
});

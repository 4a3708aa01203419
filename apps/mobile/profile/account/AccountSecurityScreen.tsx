/*
 * Shows the account's phone and password settings once the profile is there, and bones or an error
 * card until then. The screen owns the query; AccountPage is mounted with a loaded profile and
 * creates the form from it. The form's state then goes two ways, to the save button in the bar and
 * to the fields in PasswordCard. The query's refetch is handed down as reload, which serves both
 * the pull and the form.
 */
import type { UserProfile } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Bone, LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { useOwnProfile } from '../profileQueries';
import { SettingsHead } from '../settings/SettingsHead';
import { SettingsPage } from '../settings/SettingsPage';
import { useRefreshFailure } from '../useRefreshFailure';
import { maskPhone } from './accountForm';
import { DeletionCard } from './DeletionCard';
import { PasswordCard } from './PasswordCard';
import { useAccountForm } from './useAccountForm';

export default function AccountSecurityScreen() {
  const query = useOwnProfile();
  const { data: profile, error, isFetching, refetch } = query;
  useRefreshFailure('刷新失败', query);
  // This comes before the error check, so a refresh that fails while a profile is held leaves the
  // page, and what was typed into it, in place. useRefreshFailure is called above it because hooks
  // must run on each render, whichever branch returns.
  if (profile) return <AccountPage profile={profile} reload={refetch} />;
  // An error counts here just while nothing is being fetched, so pressing retry swaps the card for
  // the bones until the new answer comes. The heights 132 and 420 double as keys and must
  // therefore differ.
  return (
    <SettingsPage>
      <Head />
      {error && !isFetching ? (
        <Card>
          <LoadFailed
            title="账号信息加载失败"
            error={error}
            hint={userFacingErrorMessage(error, '账号信息加载失败')}
            retry={{ label: '重新加载', spoken: '重新加载账号信息' }}
            onRetry={refetch}
          />
        </Card>
      ) : (
        <Loading label="正在读取账号安全信息" style={styles.bones}>
          {[132, 420].map((height) => (
            <Card key={height} style={[styles.card, { height }]}>
              <Bone style={{ width: '36%' }} />
            </Card>
          ))}
        </Loading>
      )}
    </SettingsPage>
  );
}

/**
 * Shared by the loading, failed and loaded states, so the heading does not change when the content
 * below it does.
 */
const Head = () => (
  <SettingsHead icon="shield" title="账号安全" hint="手机号用于跨端登录、好友搜索与账号找回。" />
);

function AccountPage({ profile, reload }: { profile: UserProfile; reload: () => Promise<unknown> }) {
  const pull = usePull(reload);
  // The form gets the same reload as the pull does, so both refresh the one query that feeds this
  // page.
  const form = useAccountForm(profile, reload);
  // The button follows two flags. dirty picks its words and complete decides whether it can be
  // pressed, so a half-filled form already reads "保存手机号和密码" but stays plain and disabled. The
  // spoken name is the same in all states, since the words on screen for an unchanged form name no
  // action.
  return (
    <SettingsPage
      refresh={<Refresh {...pull} />}
      bar={
        <AppButton
          tall
          variant={form.complete ? 'primary' : 'plain'}
          label={form.dirty ? '保存手机号和密码' : '尚未修改'}
          spoken="保存手机号和密码"
          icon={(color) => <Icon name="save" size={18} color={color} />}
          busy={form.saving}
          disabled={!form.complete}
          onPress={form.save}
          style={styles.save}
        />
      }
    >
      <Head />
      <PhoneCard telephone={profile.telephone} />
      <PasswordCard profile={profile} form={form} />
      <DeletionCard />
    </SettingsPage>
  );
}

/**
 * Takes just the telephone, and its presence decides badge, tone and explanation together.
 */
function PhoneCard({ telephone }: Pick<UserProfile, 'telephone'>) {
  // An empty result from maskPhone falls through || to "未绑定", so the large line is not left blank
  // without a number.
  return (
    <Card style={styles.card}>
      <View style={styles.caption}>
        <Text size="sm" tone="textSecondary">
          手机号
        </Text>
        <Badge large tone={telephone ? 'green' : 'amber'} label={telephone ? '已绑定' : '待绑定'} />
      </View>
      <Figure size={32} value={maskPhone(telephone) || '未绑定'} style={styles.phone} />
      <Text size="sm" tone="textSecondary">
        {telephone
          ? '当前账号已绑定手机号，可继续设置 APP 密码登录。'
          : '绑定手机号时需要验证号码归属，完整号码不会公开。'}
      </Text>
    </Card>
  );
}

/**
 * save stretches the button over the width that the bar leaves it.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  caption: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  // Eleven signs fit at their full size.
  phone: { fontSize: 30 },
  save: { flex: 1 },
  bones: { gap: spacing.md },
});

/*
 * Shows the privacy switches of the own profile and saves each one as soon as it is flipped. The
 * page draws from the shared profile query, with placeholder rows while it loads and a retry card
 * when nothing could be loaded. A flipped switch shows the new choice at once, and
 * usePrivacyChoice then sends it and updates the cached profile. On failure the switch falls back
 * to the profile's value and a message is shown.
 */
import type { UserProfile } from '@velmora/client';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useSaving } from '../../shared/forms/useSaving';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { Card } from '../../shared/views/Card';
import { Bone, LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { SectionTitle } from '../../shared/views/SectionTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { useOwnProfile, useProfileSave } from '../profileQueries';
import { useRefreshFailure } from '../useRefreshFailure';
import { isPublic, privacyRows, savedChoice, type PrivacyKey } from './privacyModel';
import { SettingsHead } from './SettingsHead';
import { SettingsPage } from './SettingsPage';
import { SettingSwitch } from './SettingSwitch';

export default function PrivacySettingsScreen() {
  const query = useOwnProfile();
  const { data: profile, error, isFetching, refetch } = query;
  const pull = usePull(refetch);
  useRefreshFailure('刷新失败', query);
  // The profile is tested first, so a failed refresh keeps the switches on screen and is left to
  // useRefreshFailure. With no profile, the error card gives way to the placeholders while a retry
  // is running. Pulling to refresh is offered only once there is a profile.
  return (
    <SettingsPage refresh={profile && <Refresh {...pull} />}>
      <SettingsHead icon="shield" title="由你决定公开范围" hint="设置会同步到圈子搜索、动态和个人主页。" />
      {profile ? (
        <PrivacySwitches profile={profile} />
      ) : error && !isFetching ? (
        <Card>
          <LoadFailed
            title="隐私设置加载失败"
            error={error}
            hint={userFacingErrorMessage(error, '隐私设置加载失败')}
            retry={{ label: '重新加载', spoken: '重新加载隐私设置' }}
            onRetry={refetch}
          />
        </Card>
      ) : (
        <Loading label="正在读取隐私设置">
          <Card style={styles.bones}>
            {privacyRows.map(({ key }) => (
              <View key={key} style={styles.boneRow}>
                <Bone style={{ width: '52%' }} />
                <Bone style={{ width: '78%' }} />
              </View>
            ))}
          </Card>
        </Loading>
      )}
    </SettingsPage>
  );
}

function PrivacySwitches({ profile }: { profile: UserProfile }) {
  const { choice, saving, saved, choose } = usePrivacyChoice();
  // The switch being saved shows the pending choice and the others show the profile. All of them
  // are disabled during a save, but only the chosen one is marked as saving.
  return (
    <>
      <SectionTitle text="基础隐私" />
      <Card>
        {privacyRows.map(({ key, ...row }, index) => (
          <SettingSwitch
            key={key}
            {...row}
            first={index === 0}
            on={choice?.key === key ? choice.on : isPublic(profile, key)}
            disabled={saving}
            saving={choice?.key === key}
            done={saved === key ? '设置已更新' : undefined}
            onChange={(on) => choose(key, on)}
          />
        ))}
      </Card>
      <Card style={styles.note}>
        <Text strong>这些设置不会影响什么？</Text>
        <Text size="sm" tone="textSecondary">
          健康档案、账号信息和未主动公开的数据不会因为开启以上选项而显示。关闭公开选项后，新访问会立即按最新设置处理。
        </Text>
      </Card>
    </>
  );
}

const SAID_FOR_MS = 1800;

/** Saves one switch at a time. */
function usePrivacyChoice() {
  const save = useProfileSave();
  const tellFailure = useTellFailure();
  const { busy, run } = useSaving('保存隐私设置失败');
  // The choice on its way to the server; undefined means that the profile alone decides what the
  // switches show.
  const [choice, setChoice] = useState<{ key: PrivacyKey; on: boolean }>();
  const [saved, setSaved] = useState<PrivacyKey>();

  useEffect(() => {
    if (!saved) return;
    const timer = setTimeout(() => setSaved(undefined), SAID_FOR_MS);
    // Stops the old timer when another switch is saved or the page closes; otherwise it could
    // clear the newer notice too early.
    return () => clearTimeout(timer);
  }, [saved]);

  const choose = (key: PrivacyKey, on: boolean) =>
    run(async () => {
      // Clearing first also restarts the time for the same switch. Saved again after 1000 ms, it
      // would otherwise keep the old timer and lose its notice 800 ms later.
      setSaved(undefined);
      setChoice({ key, on });
      try {
        // Sends just the flipped setting. save resolves after the cached profile has been updated.
        await save(async () => savedChoice(await apiClient.updateUserProfile({ [key]: on }), key, on));
        setSaved(key);
        // Must come after the save: cleared earlier, the switch would jump back to the old profile
        // value until the answer arrived.
        setChoice(undefined);
      } catch (error) {
        // Puts the switch back before the message opens, so the person reads it beside the true
        // state.
        setChoice(undefined);
        // All switches wait until this has been read.
        await tellFailure('保存隐私设置失败', error, '请稍后重试');
      }
    });
  return { choice, saving: busy, saved, choose };
}

const styles = StyleSheet.create({
  note: { padding: spacing.xl, gap: spacing.xs },
  bones: { padding: spacing.xl, gap: 28 },
  boneRow: { gap: spacing.sm },
});

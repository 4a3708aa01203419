/*
 * Lets the person choose whether a finished analysis is recorded automatically, a preference read
 * and written through analysisPreferences. The query cache holds the value while the page is open,
 * and a flip changes it there first and is then written. If writing fails, the old value returns
 * and the error goes on to useSaving. Below the switch stands an explanation, with the pet above
 * it once it has loaded.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { readAutoRecordPreference, writeAutoRecordPreference } from '../../shared/food/analysisPreferences';
import { Toggle } from '../../shared/forms/Toggle';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useSaving } from '../../shared/forms/useSaving';
import { PetAvatar } from '../../shared/pet/PetAvatar';
import { Card } from '../../shared/views/Card';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { useCompanion } from '../profileQueries';
import { SettingsPage } from './SettingsPage';

/**
 * Both the visible title and the label of the toggle, so the two can't drift apart.
 */
const TITLE = '识别完成后自动记录';

export default function RecordSettingsScreen() {
  const { loading, enabled, saving, change } = useAutoRecordDefault();
  // Undefined until the first answer, which hides the pet. A failed request gives an empty object
  // instead, so the avatar still appears.
  const companion = useCompanion();
  return (
    <SettingsPage>
      <Card style={styles.setting}>
        <View style={styles.words}>
          <TitleAndHint title={TITLE} hint="拍照或文字识别提交后，按拍摄时选择的餐次自动写入饮食记录。" />
        </View>
        {loading ? (
          <Loading label="正在读取记录设置">
            <Bone style={styles.switch} />
          </Loading>
        ) : (
          <Toggle label={TITLE} on={enabled} disabled={saving} onChange={change} />
        )}
      </Card>
      <View style={styles.note}>
        {companion ? (
          <View style={styles.companion}>
            <PetAvatar pet={companion} size={PET} />
          </View>
        ) : null}
        <Card style={styles.explanation}>
          <Text strong>自动记录说明</Text>
          <Text size="sm" tone="textSecondary">
            需要补拍、选择包装规格、识别失败或内容违规时不会自动记录，小宠物仍会提醒你处理。
          </Text>
        </Card>
      </View>
    </SettingsPage>
  );
}

/** How every analysis on this device begins. */
function useAutoRecordDefault() {
  const client = useQueryClient();
  const queryKey = ['settings', 'auto-record'];
  // Never stale, so the stored value isn't read again over a flip while the page is open. With
  // gcTime 0 the entry is dropped once the page closes, and the next visit reads the preference
  // anew.
  const query = useQuery({ queryKey, queryFn: readAutoRecordPreference, staleTime: Infinity, gcTime: 0 });
  useFailureAlert('读取设置失败', query, { firstToo: true });
  const { busy, run } = useSaving('保存设置失败');
  // Off while loading and also after a failed read; in that case loading has ended and the toggle
  // can be used.
  const enabled = query.data ?? false;
  const change = (on: boolean) =>
    run(async () => {
      // Shown before it is written, so the toggle answers the tap at once.
      client.setQueryData(queryKey, on);
      try {
        await writeAutoRecordPreference(on);
      } catch (error) {
        // enabled is still the value from the render in which the toggle was tapped, thus the one
        // before the flip.
        client.setQueryData(queryKey, enabled);
        // Thrown on so that the failure reaches run; swallowed here, the toggle would jump back
        // without a word.
        throw error;
      }
    });
  return { loading: query.isPending, enabled, saving: busy, change };
}

/**
 * The note leaves 84 - 12 = 72 above the card while the avatar is 84 high, so its lowest 12
 * overlap the card. The card comes later in the tree and is painted over them. Changing the size
 * here moves both together.
 */
const PET = 84;

const styles = StyleSheet.create({
  setting: { padding: spacing.xl, flexDirection: 'row', alignItems: 'center', gap: 24 },
  words: { flex: 1, gap: 2 },
  switch: { width: 48, height: 28, borderRadius: 14 },
  note: { paddingTop: PET - 12 },
  // Its feet are behind the card.
  companion: { position: 'absolute', right: 26, top: 0 },
  explanation: { padding: spacing.xl, gap: spacing.xs },
});

/*
 * Shows the stored health profile with its report, and opens a sheet for editing a single field.
 * Query data flows down into the blocks, the report and the sheet; a tapped field comes back
 * through onEdit into state, which decides what the sheet shows. Pulling down and the retry
 * buttons all load the same query again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import type { EditedField } from './editing/fieldDraft';
import { FieldSheet } from './editing/FieldSheet';
import { useHealthProfile } from './profileQueries';
import { ReportCard } from './reports/ReportCard';
import { ProfileBlocks } from './view/ProfileBlocks';

export default function HealthProfileViewScreen() {
  const { data: profile, error, refetch } = useHealthProfile();
  const navigation = useNavigation();
  const { confirm } = useAppDialog();
  // The bottom inset is added to the page's padding while rendering, so the last button stays
  // clear of the system's edge. paddingBottom wins over the general padding in the styles.
  const insets = useSafeAreaInsets();
  const pull = usePull(refetch);
  // The field handed to the sheet; closing the sheet sets it back to undefined.
  const [field, setField] = useState<EditedField>();

  // A failure takes up the whole page just while there is no profile. If a later refresh fails,
  // the profile already loaded stays in view with a notice above it.
  if (!profile) {
    if (error) return <LoadFailed error={error} retry={{ label: '重新加载' }} onRetry={refetch} />;
    return <Loading label="正在读取健康档案" />;
  }
  const fillInAgain = async () => {
    const sure = await confirm({
      title: '重新填写',
      message: '将前往答题页面重新填写健康档案。确定继续吗？',
      confirmText: '继续',
      kind: 'info',
    });
    // Agreeing only navigates; nothing in the profile is cleared here, and declining leaves the
    // page as it is.
    if (sure) navigation.navigate('HealthProfile');
  };
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + spacing.xl }]}
        refreshControl={<Refresh {...pull} />}
      >
        {error ? (
          <RefreshFailed text={`刷新失败：${userFacingErrorMessage(error)}`} onRetry={refetch} />
        ) : null}
        <ProfileBlocks profile={profile} onEdit={setField} />
        <ReportCard profile={profile} />
        <AppButton tall variant="secondary" label="重新填写" onPress={fillInAgain} />
      </ScrollView>
      <FieldSheet field={field} profile={profile} onClose={() => setField(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg, gap: spacing.md },
});

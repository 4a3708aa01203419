/*
 * Shows the campus collector's page under a heading that stays through loading, failure and
 * success, with the body chosen from the profile. With can_batch set, the batch page gets the
 * granted scopes; otherwise the application form is told whether one of the requests is still
 * pending. The form also gets refetch, so a reload that brings the right replaces it with the
 * batch page.
 */
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { FormBones } from '../../shared/forms/FormBones';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useScreenQuery } from '../../shared/queries';
import { usePalette } from '../../shared/views/ColorScheme';
import { PageFailed } from '../../shared/views/PageFailed';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { BatchPage } from './BatchPage';
import { CollectorApplication } from './CollectorApplication';

const FAILED = '读取校园采集员资料失败';

/** Whoever has been granted the right collects dishes in batches; all others can ask for it. */
export default function CampusFoodCollectorScreen() {
  const palette = usePalette();
  const query = useScreenQuery({
    queryKey: ['campus collector'],
    queryFn: () => apiClient.getCampusCollectorProfile(),
  });
  // A loaded profile outranks an error, so a failed reload doesn't take away the form somebody is
  // filling in. Without a profile, the failure page shows once no fetch is running, and
  // placeholders until then.
  const { data: profile, error, isFetching, refetch } = query;
  useFailureAlert(FAILED, query);
  return (
    <View style={styles.screen}>
      <View style={[styles.head, { borderColor: palette.divider }]}>
        <TitleAndHint
          title="校园代理批量采集"
          hint="一次选择学校、食堂、楼层和窗口，再连续拍照录入多道菜。菜名和清晰照片必填，价格与份量可以后补。"
        />
      </View>
      {profile ? (
        profile.can_batch ? (
          <BatchPage scopes={profile.active_scopes ?? []} />
        ) : (
          <CollectorApplication
            isPending={(profile.applications ?? []).some(({ status }) => status === 'pending')}
            onReload={refetch}
          />
        )
      ) : error && !isFetching ? (
        <PageFailed title={FAILED} error={error} onRetry={refetch} />
      ) : (
        <FormBones />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: {
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});

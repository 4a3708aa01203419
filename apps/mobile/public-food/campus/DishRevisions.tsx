/*
 * Lists the updates made to a dish, one ruled row for each. The history arrives from outside with
 * its revisions, error and retry; DishRevisions decides between rows, an empty note, a failure and
 * a spinner, and Revision words a single row through the helpers of revisionTexts. The rows keep
 * the order in which they were handed over.
 */
import type { CampusFoodRevision } from '@velmora/client';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { formatDateTime } from '../../shared/dateTexts';
import { useNow } from '../../shared/useClock';
import { usePalette } from '../../shared/views/ColorScheme';
import { LoadFailed } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { revisionActor, revisionSummary } from './revisionTexts';
import type { DishHistory } from './useDishRevisions';

/**
 * Missing revisions and an empty list mean different things. Undefined shows the spinner, or the
 * failure once there is an error; an empty array shows the note that nothing has been recorded.
 * Revisions that are there win over an error, so rows never stand beside the failure.
 */
export function DishRevisions({ history: { revisions, error, retry } }: { history: DishHistory }) {
  const palette = usePalette();
  return (
    <View aria-label="更新记录" style={[styles.list, { backgroundColor: palette.soft }]}>
      {revisions?.map((revision, index) => (
        <Revision key={revision.id} revision={revision} first={index === 0} />
      ))}
      {revisions?.length === 0 ? (
        <Text size="sm" tone="textSecondary" style={styles.state}>
          还没有更新记录
        </Text>
      ) : null}
      {revisions ? null : error ? (
        <LoadFailed title="获取更新记录失败" error={error} onRetry={retry} />
      ) : (
        <ActivityIndicator color={palette.brand} style={styles.state} />
      )}
    </View>
  );
}

/**
 * The first row goes without a rule, so that lines appear between rows and not at the top of the
 * box.
 */
function Revision({ revision, first }: { revision: CampusFoodRevision; first: boolean }) {
  const palette = usePalette();
  // A revision without a result version is shown as `v1`. useNow is called inside this markup, so
  // it must stay outside the condition on `reason`: a hook has to run on every render in the same
  // order.
  return (
    <View style={[styles.row, !first && [styles.ruled, { borderColor: palette.line }]]}>
      <Text size="sm" tone="brandText" style={styles.version}>
        {`v${revision.result_version ?? 1}`}
      </Text>
      <View style={styles.words}>
        <Text size="sm">{revisionSummary(revision)}</Text>
        {revision.reason ? (
          <Text size="sm" tone="textSecondary">
            {revision.reason}
          </Text>
        ) : null}
        <Text size="xs" tone="textSecondary">
          {`${revisionActor(revision)} · ${formatDateTime(revision.created_at, useNow())}`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: radius.md, paddingHorizontal: 14 },
  state: { paddingVertical: spacing.lg, textAlign: 'center' },
  row: { flexDirection: 'row', gap: spacing.md, paddingVertical: spacing.md },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  version: { minWidth: 24, fontFamily: figureFont.strong },
  words: { flex: 1 },
});

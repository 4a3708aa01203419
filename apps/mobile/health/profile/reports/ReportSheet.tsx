/*
 * Presents the report in a sheet: the summary of what was read, small pictures of its pages, and
 * buttons to upload another or have the same one read again. It keeps no state of its own; the
 * report and the actions come from the caller's hook result, so card and sheet agree. The head
 * must stay the first child, since the sheet is told to keep child 0 in place.
 */
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../../shared/overlays/Sheet';
import { AppButton } from '../../../shared/views/AppButton';
import { spacing } from '../../../shared/views/theme';
import { EditorHead } from '../editing/EditorHead';
import { healthFieldLabels } from '../profileFields';
import { ReportSummary } from './ReportSummary';
import { ReportThumbs } from './ReportThumbs';
import type { useReport } from './useReport';

interface ReportSheetProps {
  visible: boolean;
  reading: ReturnType<typeof useReport>;
  onClose: () => void;
  /** Wants to hand in another report. */
  onAdd: () => void;
}

export function ReportSheet({ visible, reading, onClose, onAdd }: ReportSheetProps) {
  const { report, busy, readAgain } = reading;
  // Without pages there is nothing to read again, so an empty list hides that button and the
  // pictures, and the other label no longer speaks of a new report.
  const pages = report?._image_urls ?? [];
  return (
    <Sheet
      visible={visible}
      label="体检报告"
      closeLabel="关闭编辑器"
      stickyChild={0}
      onClose={onClose}
      footer={
        <View style={styles.buttons}>
          <AppButton tall label={pages.length ? '上传新报告' : '上传报告'} busy={busy} onPress={onAdd} />
          {pages.length ? (
            <AppButton tall variant="secondary" label="重新识别当前报告" busy={busy} onPress={readAgain} />
          ) : null}
        </View>
      }
    >
      <EditorHead
        title={healthFieldLabels.report_extract}
        onCancel={onClose}
        confirm={{ label: '完成', spoken: '完成', onPress: onClose }}
      />
      <ReportSummary report={report} />
      {pages.length ? (
        <View style={styles.pages}>
          <ReportThumbs urls={pages} />
        </View>
      ) : null}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  pages: { marginTop: spacing.sm, marginBottom: spacing.lg },
  buttons: { gap: spacing.sm },
});

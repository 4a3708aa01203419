/*
 * Offers the camera and the library as two rows in a sheet, with a cancel button below. It keeps
 * no state: the parent shows and hides it through `visible`, and a tap on a row reports both the
 * closing and the chosen source.
 */
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../overlays/Sheet';
import { AppButton } from '../views/AppButton';
import { usePalette } from '../views/ColorScheme';
import { Icon } from '../views/Icon';
import { Text } from '../views/Text';
import { radius, spacing } from '../views/theme';
import { Touchable } from '../views/Touchable';
import type { PhotoSource } from './usePhotoPicker';

/**
 * The hint is both shown in the row and given to screen readers. Without `spoken`, the label is
 * read out.
 */
interface SourceText {
  label?: string;
  /** What a screen reader says. */
  spoken?: string;
  hint: string;
}

interface PhotoSourceSheetProps {
  visible: boolean;
  title: string;
  hint?: string;
  camera: SourceText;
  library: SourceText;
  onClose: () => void;
  /** Comes once the sheet is on its way down. */
  onChoose: (source: PhotoSource) => void;
}

/** Asks where photos come from. */
export function PhotoSourceSheet({
  visible,
  title,
  hint,
  camera,
  library,
  onClose,
  onChoose,
}: PhotoSourceSheetProps) {
  const palette = usePalette();
  // The caller's text is spread last, so a label of its own replaces the default; one passed
  // explicitly as undefined would replace it too. `as const` keeps the source names as literals,
  // which `onChoose` needs.
  const sources = [
    { source: 'camera', icon: 'camera', text: { label: '拍照', ...camera } },
    { source: 'library', icon: 'images', text: { label: '从相册选择', ...library } },
  ] as const;
  return (
    <Sheet
      visible={visible}
      title={title}
      hint={hint}
      onClose={onClose}
      footer={<AppButton tall variant="plain" label="取消" onPress={onClose} />}
    >
      {sources.map(({ source, icon, text }) => (
        <Touchable
          key={source}
          label={text.spoken ?? text.label}
          accessibilityHint={text.hint}
          onPress={() => {
            // Both calls come from the same tap, closing first, without waiting for the sheet to
            // be gone. As `onClose` also runs for a choice, it doesn't mean that nothing was
            // chosen.
            onClose();
            onChoose(source);
          }}
          style={styles.row}
        >
          <View style={[styles.tile, { backgroundColor: palette.selected }]}>
            <Icon name={icon} size={20} color={palette.brandText} />
          </View>
          <View style={styles.text}>
            <Text strong numberOfLines={1}>
              {text.label}
            </Text>
            <Text size="sm" tone="textSecondary">
              {text.hint}
            </Text>
          </View>
          <Icon name="caret-right-bold" size={12} color={palette.hint} />
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  tile: { width: 40, height: 40, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});

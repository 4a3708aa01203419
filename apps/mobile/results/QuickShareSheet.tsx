/*
 * Asks how many people shared the meal, by three ready choices or a typed number, and reports that
 * number through onShare. The sheet neither works out the portions of the foods nor closes itself;
 * both are left to the parent. Only the typed text is kept here.
 */
import { digitsText } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../shared/forms/TextField';
import { Sheet } from '../shared/overlays/Sheet';
import { AppButton } from '../shared/views/AppButton';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { toPercent } from './resultModel';

/**
 * The number is both the list key and what onShare receives, so it must be unique and above 0.
 */
const tables = [
  { people: 2, title: '两人聚餐' },
  { people: 3, title: '三人聚餐' },
  { people: 4, title: '四人聚餐' },
];

interface QuickShareSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Not yet checked: it may be 0. */
  onShare: (people: number) => void;
}

/** Gives every food the same share, by how many people ate of it. */
export function QuickShareSheet({ visible, onClose, onShare }: QuickShareSheetProps) {
  const palette = usePalette();
  // Holds digits as text, cut to two characters, so 99 is the most that can be entered. An empty
  // field becomes Number('') = 0, and both the keyboard's submit and the button pass that on.
  const [custom, setCustom] = useState('');
  return (
    <Sheet visible={visible} title="快捷比例" onClose={onClose}>
      {tables.map(({ people, title }) => {
        // For show only: three people make 100 / 3 = 33.33…, which toPercent prepares for display,
        // while the tap hands over 3. The parent can so divide without the rounding.
        const share = `${toPercent(100 / people)}%`;
        return (
          <Touchable
            key={people}
            label={`${people}人聚餐，每人${share}`}
            onPress={() => onShare(people)}
            style={[styles.table, { borderColor: palette.divider }]}
          >
            <Text>{title}</Text>
            <Text size="sm" tone="textSecondary">{`每人 ${share}`}</Text>
          </Touchable>
        );
      })}
      <View style={styles.custom}>
        <TextField
          aria-label="自定义人数"
          placeholder="自定义人数 1-99"
          inputMode="numeric"
          value={custom}
          onChangeText={(text) => setCustom(digitsText(text).slice(0, 2))}
          onSubmitEditing={() => onShare(Number(custom))}
          style={styles.field}
        />
        <AppButton tall label="应用" onPress={() => onShare(Number(custom))} style={styles.apply} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  table: {
    minHeight: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  custom: { flexDirection: 'row', gap: spacing.md, marginTop: spacing.lg },
  field: { flex: 1 },
  apply: { minWidth: 96 },
});

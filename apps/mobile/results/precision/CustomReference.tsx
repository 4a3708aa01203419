/*
 * Shows a foldable form in which a person describes an object of known size that lies beside the
 * food. Typed texts stay in local state until the button is pressed; customReference then turns
 * them into a reference object or refuses them. A finished object goes to the parent through
 * onAdd, and this component keeps no list of its own.
 */
import type { AnalysisReferenceObject } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { useFields } from '../../shared/forms/useFields';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { customReference, newReference } from './references';

/**
 * Each side is also the name of a field in the typed texts: it picks the value to show and the key
 * to change, so the two must keep matching.
 */
const sides = [
  { side: 'length', label: '长 mm' },
  { side: 'width', label: '宽 mm' },
  { side: 'height', label: '高 mm' },
] as const;

/** For whatever else lies beside the food; folded up, as few people need it. */
export function CustomReference({ onAdd }: { onAdd: (added: AnalysisReferenceObject) => void }) {
  const palette = usePalette();
  const { alert } = useAppDialog();
  const [open, setOpen] = useState(false);
  // Kept here and not in the folded part, so closing the form doesn't lose what was typed.
  const [typed, change] = useFields(newReference);

  const add = () => {
    const added = customReference(typed);
    // A refusal returns before the reset, so the texts remain and can be completed.
    if (!added) {
      return alert('参考物信息不完整', '请填写参考物名称，并至少填写一个大于 0 的尺寸。', 'warning');
    }
    onAdd(added);
    // Back to the starting texts, with the form still open for another object.
    change(newReference);
  };

  return (
    <View style={[styles.block, { borderColor: palette.divider }]}>
      <Touchable label="自定义参考物" aria-expanded={open} onPress={() => setOpen(!open)} style={styles.head}>
        <Text style={styles.title}>自定义参考物</Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={palette.hint} />
      </Touchable>
      {open ? (
        <View style={styles.fields}>
          <TextField
            placeholder="参考物名称"
            maxLength={80}
            value={typed.name}
            onChangeText={(name) => change({ name })}
          />
          <View style={styles.sizes}>
            {sides.map(({ side, label }) => (
              <NumberField
                key={side}
                placeholder={label}
                value={typed[side]}
                onChangeText={(text) => change({ [side]: text })}
                style={styles.size}
              />
            ))}
          </View>
          <TextField
            aria-label="参考物摆放说明"
            placeholder="摆放说明，例如与食物在同一平面"
            maxLength={80}
            value={typed.note}
            onChangeText={(note) => change({ note })}
          />
          <AppButton label="添加参考物" variant="secondary" onPress={add} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The title takes the free width and pushes the caret to the edge; the three size fields share
 * their row equally.
 */
const styles = StyleSheet.create({
  block: { borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
  head: { height: 48, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  fields: { gap: spacing.md, paddingBottom: spacing.lg },
  sizes: { flexDirection: 'row', gap: spacing.sm },
  size: { flex: 1 },
});

/*
 * Shows the card on which a user adds a note and reference objects before a strict estimate goes
 * on. The note, the list of references and the busy flag belong to the session passed in, so
 * PrecisionCard holds no state itself. Presets, custom objects and removals change the list
 * through updater functions, which work on the newest list even when several taps come before a
 * render. The two buttons only call back to the parent; sending and navigating happen there or in
 * the session.
 */
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Chip } from '../../shared/views/Chip';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { CustomReference } from './CustomReference';
import { referencePresets, withReference } from './references';
import type { PrecisionSession } from './usePrecisionSession';

interface PrecisionCardProps {
  session: PrecisionSession;
  onRetake: () => void;
  /**
   * The session's goOn takes a meal, a photo and a callback for leaving, none of which this card
   * has, so submitting is handed to the parent.
   */
  onGoOn: () => void;
}

/** Asks for another round instead of saving what there is. */
export function PrecisionCard({ session, onRetake, onGoOn }: PrecisionCardProps) {
  const { note, setNote, references, setReferences, busy } = session;
  // The count includes objects restored from earlier rounds, because the session starts its list
  // with them.
  const hint = references.length
    ? `已保留 ${references.length} 个参考物，可继续补充疑问或重拍。`
    : '补充需要进一步确认的食物或重量，也可以重拍带参考物的照片。';
  // A preset chip is disabled by name, so a custom object called 银行卡 disables that preset too.
  // Custom objects are appended without comparing names, so a name can occur twice. Keys and
  // removal therefore go by index: with 银行卡, 尺子, 尺子, removing index 1 keeps the card and the last
  // ruler, where a filter by name would drop both rulers.
  return (
    <Card style={styles.card}>
      <CardTitle title="继续精准估计" icon="scales" hint={hint} />
      <TextField
        multiline
        lines={2}
        label="补充说明"
        aria-label="精准估计补充说明"
        maxLength={300}
        placeholder="例如：右侧是银行卡，重点确认米饭和肉的重量"
        value={note}
        onChangeText={setNote}
      />
      <Text size="sm" tone="textSecondary" style={styles.label}>
        参考物
      </Text>
      <View style={styles.chips}>
        {referencePresets.map((preset) => (
          <Chip
            key={preset.reference_name}
            label={preset.reference_name}
            disabled={references.some(({ reference_name }) => reference_name === preset.reference_name)}
            icon={<PlusIcon />}
            onPress={() => setReferences((known) => withReference(known, preset))}
          />
        ))}
      </View>
      {references.length ? (
        <View style={styles.chips}>
          {references.map(({ reference_name: name }, index) => (
            <Reference
              key={`${index} ${name}`}
              name={name}
              onRemove={() => setReferences((known) => known.filter((_, place) => place !== index))}
            />
          ))}
        </View>
      ) : null}
      <CustomReference onAdd={(added) => setReferences((known) => [...known, added])} />
      <View style={styles.buttons}>
        <AppButton
          label="重新拍照继续"
          variant="plain"
          disabled={busy}
          onPress={onRetake}
          style={styles.button}
        />
        <AppButton
          label="提交补充信息"
          variant="secondary"
          busy={busy}
          onPress={onGoOn}
          style={styles.button}
        />
      </View>
    </Card>
  );
}

function PlusIcon() {
  return <Icon name="plus" size={14} color={usePalette().textSecondary} />;
}

/**
 * One chosen object with its remove button. It gets only the name; its place in the list is bound
 * into onRemove by the caller, which keeps equal names apart.
 */
function Reference({ name, onRemove }: { name: string; onRemove: () => void }) {
  const palette = usePalette();
  // The button shows nothing but an icon, so its label carries the name and tells the remove
  // buttons of several objects apart.
  return (
    <View style={[styles.reference, { backgroundColor: palette.selected }]}>
      <Text size="sm" tone="brandText" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Touchable label={`移除参考物${name}`} hitSlop={6} onPress={onRemove} style={styles.remove}>
        <Icon name="close" size={14} color={palette.brandText} />
      </Touchable>
    </View>
  );
}

/**
 * A radius of 16 on a height of 32 makes the reference a pill. Its maxWidth, together with
 * flexShrink on the name, shortens a long name while the 36 wide remove button keeps its size.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  label: { marginTop: spacing.md, marginBottom: spacing.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginBottom: spacing.md },
  reference: { height: 32, borderRadius: 16, paddingLeft: 14, flexDirection: 'row', maxWidth: '100%' },
  name: { alignSelf: 'center', flexShrink: 1 },
  remove: { width: 36, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.md, marginTop: spacing.lg },
  button: { flex: 1 },
});

/*
 * Lets the person say whether a reference object lies beside the food and, if so, describe its
 * shape, name, size and place. The form belongs to the caller: each control sends just the fields
 * it changes through onChange, and the new form comes back as a prop. The presence decides between
 * a warning and the full set of fields, and the shape decides between one diameter and a length
 * with a width.
 */
import { StyleSheet, View } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { lazyScreen } from '../../shared/navigation/lazyScreen';
import { Chip } from '../../shared/views/Chip';
import { Notice } from '../../shared/views/Notice';
import { spacing } from '../../shared/views/theme';
import { LazyPart } from '../LazyPart';
import { referenceShapes, shapeFields, type ReferenceForm } from './referenceModel';

// Only precision mode draws anything here.
const ReferenceDrawing = lazyScreen(() => import('./ReferenceDrawing'));

const presences = [
  { key: 'present', label: '已放参考物' },
  { key: 'absent', label: '没有参考物' },
] as const;

interface ReferenceFieldsProps {
  /**
   * Measures are kept as typed text, so a half-written number can stand in a field; sizeIn reads
   * them later.
   */
  form: ReferenceForm;
  /**
   * Receives a part of the form, which the caller has to merge into the rest.
   */
  onChange: (changes: Partial<ReferenceForm>) => void;
  /** What it means to have none. */
  withoutOne: string;
  /**
   * Label and placeholder of the last text field, spread onto it as they are.
   */
  note: { label: string; placeholder: string };
  /**
   * Adds the drawing above the shapes; without it the drawing is not rendered.
   */
  drawn?: boolean;
}

/** An object of known size beside the food, by which weights are told. */
export function ReferenceFields({ form, onChange, withoutOne, note, drawn }: ReferenceFieldsProps) {
  // Choosing absence sends the presence alone, so hiding the fields does not ask for the typed
  // values to be cleared. A tap on a shape sends more than the shape: the rectangle brings its
  // name and 85.6 × 53.98 back over whatever was typed, the circle brings a name and keeps a
  // diameter already given, and the custom shape changes nothing else.
  return (
    <View style={styles.fields}>
      <View role="radiogroup" aria-label="参考物" style={styles.chips}>
        {presences.map(({ key, label }) => (
          <Chip
            key={key}
            radio
            ticked
            label={label}
            on={form.presence === key}
            onPress={() => onChange({ presence: key })}
          />
        ))}
      </View>
      {form.presence === 'absent' ? (
        <Notice warns text={withoutOne} />
      ) : (
        <>
          {drawn ? (
            <LazyPart fallback={<View style={styles.drawing} />}>
              <ReferenceDrawing form={form} />
            </LazyPart>
          ) : null}
          <View role="radiogroup" aria-label="参考物形状" style={styles.chips}>
            {referenceShapes.map(({ key, label }) => (
              <Chip
                key={key}
                radio
                ticked
                label={label}
                on={form.shape === key}
                onPress={() => onChange(shapeFields(key, form))}
              />
            ))}
          </View>
          <TextField
            label="参考物名称"
            maxLength={30}
            value={form.name}
            onChangeText={(name) => onChange({ name })}
          />
          {form.shape === 'circle' ? (
            <NumberField
              label="直径（mm）"
              placeholder="例如 240"
              maxLength={8}
              value={form.diameter}
              onChangeText={(diameter) => onChange({ diameter })}
            />
          ) : (
            <FieldGrid>
              <NumberField
                label="长度（mm）"
                maxLength={8}
                value={form.length}
                onChangeText={(length) => onChange({ length })}
              />
              <NumberField
                label="宽度（mm）"
                maxLength={8}
                value={form.width}
                onChangeText={(width) => onChange({ width })}
              />
            </FieldGrid>
          )}
          <TextField
            {...note}
            maxLength={80}
            value={form.note}
            onChangeText={(text) => onChange({ note: text })}
          />
        </>
      )}
    </View>
  );
}

/**
 * The placeholder for the drawing has the height of the box in ReferenceDrawing, so the fields
 * below keep their place while it loads. Both numbers have to change together.
 */
const styles = StyleSheet.create({
  drawing: { height: 133 },
  fields: { gap: spacing.lg },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});

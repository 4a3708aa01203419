/*
 * Draws one photographed dish of a batch as a row with its numbered photo, fields for name, price
 * and portion, and a button to remove it. The texts belong to the owner: each field shows its part
 * of texts and reports its own change. Sending the batch locks the fields and the button through
 * disabled, whereas the upload of the photo merely lays a spinner over it and leaves the fields
 * open.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import type { HeldPhoto } from '../../shared/photos/usePhotoUploads';
import { usePalette } from '../../shared/views/ColorScheme';
import { IconButton } from '../../shared/views/IconButton';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import type { DishTexts } from './collectorBatch';

interface CollectedDishRowProps {
  /**
   * Any defined progress, 0 included, puts the mask over the picture, so it has to be undefined
   * again for the photo to show clearly.
   */
  photo: HeldPhoto;
  /** Its place in the batch, from 1. */
  number: number;
  /**
   * The row limits name and portion to 100 characters but doesn't itself refuse an empty name; the
   * star in the placeholder just marks it as required.
   */
  texts: DishTexts;
  /** The batch is on its way. */
  disabled: boolean;
  /**
   * Gets the changed field alone, such as { portion: '大份' }, so the owner must lay it over the
   * other texts and not replace them.
   */
  onChange: (changes: Partial<DishTexts>) => void;
  /**
   * Doesn't say which dish is meant, so the owner has to bind it to this one.
   */
  onRemove: () => void;
}

/**
 * The number goes into the spoken labels because the rows are otherwise worded alike. It is a
 * position and no identity, so it doesn't serve to tell dishes apart once one is removed.
 */
export function CollectedDishRow({
  photo,
  number,
  texts,
  disabled,
  onChange,
  onRemove,
}: CollectedDishRowProps) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <View style={[styles.photo, { backgroundColor: palette.soft }]}>
        <Image
          source={{ uri: photo.uri }}
          contentFit="cover"
          accessibilityLabel={`第 ${number} 道菜照片`}
          style={StyleSheet.absoluteFill}
        />
        {photo.progress === undefined ? null : (
          <View style={[StyleSheet.absoluteFill, styles.mask]}>
            <ActivityIndicator size="small" color="#ffffff" />
          </View>
        )}
        <View style={styles.number}>
          <Text size="xs" style={styles.digits}>
            {number}
          </Text>
        </View>
      </View>
      <View style={styles.fields}>
        <TextField
          placeholder={`第 ${number} 道菜名称 *`}
          maxLength={100}
          editable={!disabled}
          value={texts.name}
          onChangeText={(name) => onChange({ name })}
        />
        <View style={styles.pair}>
          <NumberField
            placeholder="价格"
            aria-label={`第 ${number} 道菜价格`}
            editable={!disabled}
            value={texts.price}
            onChangeText={(price) => onChange({ price })}
            style={styles.half}
          />
          <TextField
            placeholder="份量"
            aria-label={`第 ${number} 道菜份量`}
            maxLength={100}
            editable={!disabled}
            value={texts.portion}
            onChangeText={(portion) => onChange({ portion })}
            style={styles.half}
          />
        </View>
      </View>
      <IconButton
        icon="close"
        label={`删除第 ${number} 道菜`}
        color={palette.textSecondary}
        disabled={disabled}
        onPress={onRemove}
        style={styles.remove}
      />
    </View>
  );
}

/**
 * The number's badge is a circle of 20 for one digit and widens into a pill for more, through
 * minWidth and padding. The remove button is 32 wide, but its margins of -4 and -8 leave it 20 in
 * the row, and the fields get the rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md },
  photo: { width: 88, height: 104, borderRadius: radius.md, overflow: 'hidden' },
  mask: { backgroundColor: 'rgba(15, 23, 42, 0.5)', alignItems: 'center', justifyContent: 'center' },
  number: {
    position: 'absolute',
    left: 6,
    top: 6,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(71, 82, 78, 0.82)',
  },
  digits: { color: '#ffffff', fontFamily: figureFont.strong },
  fields: { flex: 1, gap: spacing.sm },
  pair: { flexDirection: 'row', gap: spacing.sm },
  half: { flex: 1 },
  // Its sign ends where the card's content does.
  remove: { width: 32, marginLeft: -4, marginRight: -8 },
});

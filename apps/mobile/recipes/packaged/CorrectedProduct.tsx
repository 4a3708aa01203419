/*
 * Renders the descriptive half of a correction: brand, name, four short fields and the
 * ingredients. It holds no values itself: each field reads from the shared form and sends its edit
 * back as a change to one key. The product name is the one field here that shows a problem and
 * reports being left.
 */
import { StyleSheet, View } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { TextField } from '../../shared/forms/TextField';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { spacing } from '../../shared/views/theme';
import type { CorrectionState } from './useCorrection';

/**
 * Each key names a form field and is also the React key, so it must exist in the form and be
 * unique. The constant assertion keeps the keys as literal types, which lets form[key] be checked.
 * The barcode alone departs from the common settings: at most 50 characters instead of 100, and a
 * number pad.
 */
const SHORT_FIELDS = [
  { key: 'specText', label: '规格', placeholder: '例如：70g' },
  { key: 'barcode', label: '条码', placeholder: '商品条码' },
  { key: 'flavorText', label: '口味', placeholder: '例如：黄瓜味' },
  { key: 'packageCategory', label: '分类', placeholder: '例如：薯片' },
] as const;

export function CorrectedProduct({ state }: { state: CorrectionState }) {
  // nameField is a ref owned by the correction state, so code outside this card can reach the name
  // input.
  const { form, change, leave, problemOf, nameField } = state;
  return (
    <Card style={styles.card}>
      <CardTitle title="修正后的商品信息" hint="带 * 的字段为必填，内容应与证据图保持一致。" />
      <View style={styles.fields}>
        <TextField
          label="品牌"
          placeholder="例如：乐事"
          maxLength={100}
          value={form.brand}
          onChangeText={(brand) => change({ brand })}
        />
        <TextField
          ref={nameField}
          label="商品名称 *"
          placeholder="例如：原切薯片黄瓜味"
          maxLength={100}
          value={form.productName}
          error={problemOf('productName')}
          onChangeText={(productName) => change({ productName })}
          onBlur={() => leave('productName')}
        />
        <FieldGrid>
          {SHORT_FIELDS.map(({ key, label, placeholder }) => (
            <TextField
              key={key}
              label={label}
              placeholder={placeholder}
              maxLength={key === 'barcode' ? 50 : 100}
              keyboardType={key === 'barcode' ? 'number-pad' : undefined}
              value={form[key]}
              onChangeText={(text) => change({ [key]: text })}
            />
          ))}
        </FieldGrid>
        <TextField
          multiline
          label="配料说明"
          placeholder="可选，补充关键配料信息"
          maxLength={400}
          value={form.ingredientsText}
          onChangeText={(ingredientsText) => change({ ingredientsText })}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { padding: spacing.xl }, fields: { gap: spacing.md } });

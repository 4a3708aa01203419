/*
 * Lays out the form for a standard food, while the hook behind it holds the values, problems,
 * photos and sending. Each text field reports its changes and its blur to the hook and gets its
 * problem back by field name. The nutrient inputs are built from the same table that the checks
 * use, so a new row there appears here too. The button at the foot hands over to the hook's
 * submit.
 */
import { StyleSheet, View } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { EvidencePhotos } from '../EvidencePhotos';
import { MOST_EVIDENCE } from '../useEvidence';
import { STANDARD_FOOD_NUTRIENT_FIELDS } from './standardFood';
import { useStandardFood } from './useStandardFood';

export function StandardFoodCard() {
  const palette = usePalette();
  // Kept whole as well as taken apart, since focus and submit are called through it.
  const state = useStandardFood();
  // The name and the nutrients register their inputs through place, under the names that focus
  // looks up. That is how the keyboard's next key on the name reaches 'kcal', and how submit can
  // jump to a wrong field.
  const { form, evidence, busy, change, leave, problemOf, place } = state;
  // The source text and the photos answer for one problem, 'evidence', as either is enough. The
  // source therefore leaves under that name, has no error of its own, and the message appears at
  // the photos. During an upload the button is disabled and its label says what it waits for; busy
  // stands for the sending itself and also locks the photos.
  return (
    <Card style={styles.card}>
      <CardTitle title="基础信息" hint="带 * 的字段为必填，营养值统一按每 100g 填写。" />
      <View style={styles.fields}>
        <TextField
          ref={place('name')}
          label="食物名称 *"
          aria-label="食物名称，必填"
          placeholder="例如：熟鸡蛋"
          maxLength={100}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => state.focus('kcal')}
          value={form.name}
          error={problemOf('name')}
          onChangeText={(name) => change({ name })}
          onBlur={() => leave('name')}
        />
        <FieldGrid>
          {STANDARD_FOOD_NUTRIENT_FIELDS.map(({ key, label, unit, placeholder }) => (
            <NumberField
              key={key}
              ref={place(key)}
              label={`${label} *`}
              aria-label={`${label}，必填`}
              unit={unit}
              placeholder={placeholder}
              value={form[key]}
              error={problemOf(key)}
              onChangeText={(text) => change({ [key]: text })}
              onBlur={() => leave(key)}
            />
          ))}
        </FieldGrid>
        <TextField
          multiline
          lines={2}
          label="来源说明"
          accessibilityHint="来源说明和证据图片至少填写一项"
          placeholder="例如：中国食物成分表、产品营养标签或检测报告"
          maxLength={1000}
          value={form.source}
          onChangeText={(source) => change({ source })}
          onBlur={() => leave('evidence')}
        />
        <View style={styles.row}>
          <View style={styles.grow}>
            <Text>{`证据图片（${evidence.photos.length}/${MOST_EVIDENCE}）`}</Text>
            <Text size="sm" tone="textSecondary">
              来源说明和图片至少一项
            </Text>
          </View>
          <Icon name="info" size={18} color={palette.hint} />
        </View>
        <EvidencePhotos
          evidence={evidence}
          what="证据图片"
          error={problemOf('evidence')}
          disabled={busy}
          advice="选择营养标签、成分表或检测报告。"
          camera="使用相机拍摄来源材料"
        />
        <AppButton
          tall
          label={evidence.uploading ? '图片上传完成后可提交' : '提交审核'}
          spoken="提交标准食物审核"
          busy={busy}
          disabled={evidence.uploading}
          onPress={state.submit}
        />
        <Text size="xs" tone="textSecondary" style={styles.note}>
          重复或证据不足的内容可能被合并或驳回。
        </Text>
      </View>
    </Card>
  );
}

/**
 * The growing column pushes the info icon to the far edge of its row.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  fields: { gap: spacing.md },
  row: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  note: { textAlign: 'center' },
});

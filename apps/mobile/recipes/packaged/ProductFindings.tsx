/*
 * Shows an extracted product as a run of cards: the verdict, the facts read, the nutrients, the
 * state of intake and the ingredients. It keeps no state, and its wording comes from the helpers
 * in taskTexts, given the product and the task's error. Facts and Remark are small local views for
 * the label and value pairs and for the lines on missing or conflicting fields.
 */
import type { ExtractedPackagedProduct } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Notice } from '../../shared/views/Notice';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { LABEL_NUTRIENTS } from './labelFields';
import {
  actionText,
  amountShown,
  confidenceText,
  conversionText,
  intakeText,
  linkedProduct,
  verdictOn,
} from './taskTexts';

interface ProductFindingsProps {
  product: ExtractedPackagedProduct;
  /** What the task says went wrong. */
  error?: string;
}

/** All that was read from a packet, and what became of it. */
export function ProductFindings({ product, error }: ProductFindingsProps) {
  // Both may be absent, hence the optional chaining below: without an intake the badge is amber
  // and its text is what intakeText gives for undefined.
  const { auto_ingest_result: intake, unit_nutrition_per_100g: unit } = product;
  const verdict = verdictOn(product, error);
  const confidence = confidenceText(product);
  // The printed specification comes first; a missing or empty one gives way to the net weight in
  // grams.
  const spec = product.spec_text || `${amountShown(product.net_weight_g)} g`;
  const linked = linkedProduct(product);
  // Takes the per-100g figure if there is one, else the product's own field. The nullish test
  // matters: a stored 0 is a real amount and must not fall through to the other source. The key
  // must occur in LABEL_NUTRIENTS, since the assertion hides a failed find from the compiler and
  // destructuring undefined would throw.
  const amountOf = (wanted: string) => {
    const { key, stored } = LABEL_NUTRIENTS.find((nutrient) => nutrient.key === wanted)!;
    return amountShown(unit?.[key] ?? product[stored]);
  };
  // A leading 'per_' is cut from the basis, so 'per_100g' reads 100g, and a missing basis reads
  // 100g as well. The remarks test the length of their lists, so an empty list leaves no bare
  // heading behind.
  return (
    <>
      <Notice
        title={verdict.title}
        text={verdict.text}
        warns={verdict.warns}
        icon={intake?.status === 'ingested' ? 'check-circle-fill' : undefined}
      />
      <Card style={styles.card}>
        <CardTitle title="结构化结果" hint="字段来自包装图 OCR 与商品识别。">
          <Badge large tone="green" label={confidence} />
        </CardTitle>
        <Facts
          facts={[
            ['商品名称', product.product_name],
            ['品牌', product.brand],
            ['口味', product.flavor_text],
            ['品类', product.package_category],
            ['规格', spec],
            ['条形码', product.barcode],
          ]}
        />
      </Card>
      <Card style={styles.card}>
        <CardTitle
          title="营养换算"
          hint={`基准：${product.nutrition_basis_unit?.replace(/^per_/, '') || '100g'}；换算状态：${conversionText(product.conversion_status)}`}
        />
        <View style={styles.badges}>
          <Badge large tone="green" label={`${amountOf('calories')} kcal`} />
          <Badge large label={`蛋白 ${amountOf('protein')} g`} />
          <Badge large label={`碳水 ${amountOf('carbs')} g`} />
          <Badge large label={`脂肪 ${amountOf('fat')} g`} />
          <Badge large label={`糖 ${amountOf('sugar')} g`} />
          <Badge large label={`钠 ${amountOf('sodiumMg')} mg`} />
        </View>
      </Card>
      <Card style={styles.card}>
        <CardTitle title="入库状态" hint="自动写入、重复命中或等待人工补充。">
          <Badge
            large
            tone={intake?.status === 'ingested' ? 'green' : 'amber'}
            label={intakeText(intake?.status)}
          />
        </CardTitle>
        <Facts
          facts={[
            ['结果', intakeText(intake?.status)],
            ['动作', actionText(intake?.upsert_action)],
            ['商品条目', linked && '已关联包装食品库'],
            ['置信度', confidence],
          ]}
        />
        {intake?.missing_fields?.length ? (
          <Remark text={`缺少字段：${intake.missing_fields.join('、')}`} />
        ) : null}
        {intake?.conflict_reasons?.length ? (
          <Remark text={`需要核对：${intake.conflict_reasons.join('、')}`} />
        ) : null}
      </Card>
      <Card style={styles.card}>
        <CardTitle title="配料表" />
        <Text size="sm" tone="textSecondary">
          {product.ingredients_text || '暂无配料信息'}
        </Text>
      </Card>
    </>
  );
}

/**
 * Labels serve as keys and must differ within one list. Undefined and empty values both show as
 * '--', which lets callers pass optional fields as they are.
 */
const Facts = ({ facts }: { facts: [string, string | undefined][] }) => (
  <View style={styles.facts}>
    {facts.map(([label, value]) => (
      <View key={label} style={styles.fact}>
        <Text size="xs" tone="textSecondary">
          {label}
        </Text>
        <Text numberOfLines={2}>{value || '--'}</Text>
      </View>
    ))}
  </View>
);

const Remark = ({ text }: { text: string }) => (
  <Text size="sm" tone="warmText" style={styles.remark}>
    {text}
  </Text>
);

/**
 * Each fact is half as wide as the row, so they stand in pairs, and the padding keeps a long value
 * off its neighbour.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.lg },
  fact: { width: '50%', paddingRight: spacing.sm },
  remark: { marginTop: spacing.md },
});

/*
 * Explains the lab: how many looks the feature lists allow, and how a seed picks an entry from
 * each list. The list lengths are read once when the module loads and feed both cards, so the
 * figures follow the lists without being edited here.
 */
import {
  PET_ACCESSORIES,
  PET_ANIMALS,
  PET_COLORS,
  PET_PATTERNS,
  PET_SHAPES,
  stableHash,
} from '@velmora/domain/petLooks';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Figure } from '../../shared/views/Figure';
import { PageTitle } from '../../shared/views/PageTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

const colors = PET_COLORS.length;
const shapes = PET_SHAPES.length;
const animals = PET_ANIMALS.length;
const patterns = PET_PATTERNS.length;
const accessories = PET_ACCESSORIES.length;
/**
 * Every feature combines with every other, so lists of 2, 3, 4, 5 and 6 entries would give 720
 * looks. The introduction shows patterns and accessories as one product, so its four figures still
 * multiply to this total.
 */
const combinations = colors * shapes * animals * patterns * accessories;

/** How many looks there are. */
export const LabIntroduction = () => (
  <View>
    <PageTitle
      title="宠物外观试验箱"
      hint={`当前基础组合 ${combinations} 种。这里把生成规则、参数和风险组合摊开，方便我们把“有特色”和“真丑”分开。`}
    />
    <Card style={styles.stats}>
      <PetLabStat label="颜色" value={colors} />
      <PetLabStat label="体型" value={shapes} />
      <PetLabStat label="动物特征" value={animals} />
      <PetLabStat label="纹样配饰" value={patterns * accessories} />
    </Card>
  </View>
);

/**
 * Being accessible as a whole, the figure and its label are read out together rather than as two
 * stops.
 */
const PetLabStat = ({ label, value }: { label: string; value: number }) => (
  <View accessible style={styles.stat}>
    <Figure value={value} />
    <Text size="xs" tone="textSecondary">
      {label}
    </Text>
  </View>
);

/**
 * Caption, list length and the suffix hashed with the seed. For seed a1 the first row hashes
 * "a1:color"; a hash of 23 with 5 colours would give 23 % 5 = 3. Distinct suffixes let one seed
 * give a different index for each feature, and they serve as React keys too.
 */
const formulas = [
  ['FNV(seed + color) % ', colors, ':color'],
  ['FNV(seed + shape) % ', shapes, ':shape'],
  ['FNV(seed + pattern) % ', patterns, ':pattern'],
  ['FNV(seed + accessory) % ', accessories, ':accessory'],
  ['前端 hash(seed + animal) % ', animals, ':animal'],
] as const;

/** What the features of a seed are worked out from. */
export const LabFormulas = ({ seed }: { seed: string }) => (
  <Card style={styles.card}>
    <CardTitle
      title="生成原理"
      hint="新规则先用健康档案生成画像倾向，再用权重和审美护栏生成候选。后端仍用 FNV-1a hash 保持稳定，首页和详情页再用同一个 seed 派生动物特征。"
    />
    {formulas.map(([caption, length, feature]) => (
      <Text key={feature} size="sm">
        {`${caption}${length} = ${stableHash(seed + feature) % length}`}
      </Text>
    ))}
  </Card>
);

/**
 * Equal flex gives the four figures columns of the same width.
 */
const styles = StyleSheet.create({
  stats: { flexDirection: 'row', paddingVertical: spacing.lg, marginTop: spacing.md },
  stat: { flex: 1, alignItems: 'center' },
  card: { padding: spacing.xl },
});

/*
 * Lets the user narrow down the looks of the lab, with one card for the archetype and one for all
 * filters. Both are controlled: they show the filters they are given and report a whole new
 * object, keeping no state of their own. Since both edit the same archetype field, a choice in one
 * shows up in the other.
 */
import { PET_ACCESSORIES, PET_ANIMALS, PET_COLORS, PET_PATTERNS, PET_SHAPES } from '@velmora/domain/petLooks';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import {
  ARCHETYPES,
  archetypeLabel,
  petAccessoryLabel,
  petAnimalLabel,
  petColorLabel,
  petPatternLabel,
  petShapeLabel,
} from './labLabels';
import { ALL, styleNames, type LabFilters } from './labVariants';
import { PetLabFilterRow } from './PetLabFilterRow';

/**
 * Puts the choice that filters nothing first, so keys a and b give three options: ALL, a, b.
 */
const options = (keys: readonly string[], label: (key: string) => string) => [
  { value: ALL, label: '全部' },
  ...keys.map((value) => ({ value, label: label(value) })),
];

/**
 * Built once and used by both cards, so that their archetype choices can't drift apart.
 */
const archetypes = options(
  ARCHETYPES.map(({ key }) => key),
  archetypeLabel,
);

/**
 * One entry for each row, in the order shown. The filter must be a key of LabFilters, because it
 * both reads the value and names the field to change.
 */
const rows: { filter: keyof LabFilters; title: string; options: typeof archetypes }[] = [
  {
    filter: 'quality',
    title: '质量',
    options: options(Object.keys(styleNames), (style) => styleNames[style as keyof typeof styleNames]),
  },
  { filter: 'archetype', title: '画像', options: archetypes },
  { filter: 'color', title: '颜色', options: options(PET_COLORS, petColorLabel) },
  { filter: 'shape', title: '体型', options: options(PET_SHAPES, petShapeLabel) },
  { filter: 'animal', title: '动物', options: options(PET_ANIMALS, petAnimalLabel) },
  { filter: 'pattern', title: '花纹', options: options(PET_PATTERNS, petPatternLabel) },
  { filter: 'accessory', title: '配饰', options: options(PET_ACCESSORIES, petAccessoryLabel) },
];

interface LabFiltersProps {
  filters: LabFilters;
  /**
   * Receives all filters, not only the changed one.
   */
  onChange: (filters: LabFilters) => void;
}

/**
 * The note explains one archetype, so there is none while ALL is selected.
 */
export const LabArchetypes = ({ filters, onChange }: LabFiltersProps) => (
  <Card style={{ padding: spacing.xl }}>
    <CardTitle
      title="画像倾向"
      hint="画像只改变外观权重和文案倾向，不按性别直接分颜色或动物。选择下面任意一种，可以看到它更容易推高哪些组合。"
    />
    <PetLabFilterRow
      title="画像"
      value={filters.archetype}
      options={archetypes}
      onChange={(archetype) => onChange({ ...filters, archetype })}
    />
    {filters.archetype === ALL ? null : (
      <Text size="sm">{ARCHETYPES.find(({ key }) => key === filters.archetype)?.note}</Text>
    )}
  </Card>
);

/**
 * Pressing berry in the colour row reports the old filters with color set to berry. The computed
 * key leaves the other rows' choices as they were.
 */
export const LabAllFilters = ({ filters, onChange }: LabFiltersProps) => (
  <Card style={{ padding: spacing.xl }}>
    <CardTitle title="筛选组合" />
    {rows.map(({ filter, ...row }) => (
      <PetLabFilterRow
        key={filter}
        {...row}
        value={filters[filter]}
        onChange={(value) => onChange({ ...filters, [filter]: value })}
      />
    ))}
  </Card>
);

/**
 * Turns the keys of pet features into the Chinese words shown for them. Each table is wrapped once
 * by label, which returns a lookup: 'mint' gives 薄荷, a key outside the table gives itself, and a
 * null, missing or empty key gives the fallback. Archetypes are a list instead, as they carry a
 * note and are also dealt out by position.
 */
const label = (labels: Record<string, string>, none: string) => (key?: string | null) =>
  key ? (labels[key] ?? key) : none;

/** A feature that this version doesn't know is named as it comes. */
export const petColorLabel = label(
  {
    mint: '薄荷',
    berry: '莓果',
    sunny: '暖阳',
    aqua: '湖蓝',
    grape: '葡萄',
    peach: '蜜桃',
    cream: '奶油',
    matcha: '抹茶',
  },
  '默认',
);

export const petShapeLabel = label({ round: '圆团', bean: '豆豆', puff: '蓬松', drop: '水滴' }, '基础');

export const petAnimalLabel = label(
  { cat: '猫感', bunny: '兔感', bear: '熊感', fox: '狐感', hamster: '仓鼠感' },
  '动物特征',
);

export const petPatternLabel = label(
  {
    'pattern-0': '纯色',
    'pattern-1': '小斑点',
    'pattern-2': '软圆纹',
    'pattern-3': '肚肚纹',
    'pattern-4': '竖条纹',
  },
  '纯色',
);

export const petAccessoryLabel = label(
  {
    leaf: '叶片',
    sprout: '嫩芽',
    scarf: '围巾',
    drop: '水滴',
    star: '星星',
    cap: '帽子',
    bow: '蝴蝶结',
    halo: '光环',
  },
  '无配饰',
);

/**
 * A look's mood is picked by a hash modulo this length, so adding or moving an entry changes the
 * moods of existing looks.
 */
export const LAB_MOODS = ['calm', 'happy', 'sleepy', 'surprised'];

export const labMoodLabel = label({ calm: '平静', happy: '开心', sleepy: '困困', surprised: '惊喜' }, '平静');

interface Archetype {
  key: string;
  label: string;
  /** What it makes more likely. */
  note: string;
}

/**
 * Order matters: sample number n takes entry n modulo the length, so with five entries sample 7
 * gets the third.
 */
export const ARCHETYPES: Archetype[] = [
  {
    key: 'steady_caregiver',
    label: '稳定陪伴',
    note: '偏好薄荷、湖蓝、奶油色，圆团或蓬松体型，自然配饰和温柔性格。',
  },
  {
    key: 'energetic_buddy',
    label: '元气伙伴',
    note: '偏好暖阳、水蓝、薄荷色，蓬松或豆豆体型，嫩芽、星星和元气文案。',
  },
  {
    key: 'gentle_healer',
    label: '温柔守护',
    note: '偏好奶油、蜜桃、薄荷色，圆润体型，叶片、光环和温柔守护感。',
  },
  {
    key: 'protein_guardian',
    label: '蛋白守卫',
    note: '偏好抹茶、水蓝、暖阳色，蓬松或圆团体型，围巾、嫩芽和认真气质。',
  },
  {
    key: 'light_lifestyle',
    label: '轻盈陪伴',
    note: '偏好薄荷、奶油、蜜桃色，豆豆或圆团体型，叶片、嫩芽和轻盈文案。',
  },
];

/**
 * Unlike the lookups above, an unknown key is not shown as it is but falls back to the first
 * archetype's label, which is written out again here.
 */
export const archetypeLabel = (key?: string | null) =>
  ARCHETYPES.find((archetype) => archetype.key === key)?.label ?? '稳定陪伴';

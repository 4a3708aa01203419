/*
 * Offers the kinds of food data one can contribute and leads to the page for the chosen one.
 * Standard and packaged foods navigate directly, while public meals first raise a sheet that asks
 * for the mode and then navigate with it. A focus in the route's parameters takes the same path as
 * a press, once, after the screen has been shown.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../shared/navigation/routes';
import { Card } from '../../shared/views/Card';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { PageTitle } from '../../shared/views/PageTitle';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { MealTypeSheet } from './MealTypeSheet';

type Kind = 'standard' | 'packaged' | 'public';

/**
 * The light scheme uses ink and fill. The dark one uses darkInk on the palette's soft background,
 * so there is no dark fill here.
 */
interface ContributionKind {
  key: Kind;
  title: string;
  description: string;
  icon: IconName;
  ink: string;
  darkInk: string;
  fill: string;
}

const CONTRIBUTION_KINDS: ContributionKind[] = [
  {
    key: 'standard',
    title: '标准食物',
    description: '米饭、鸡蛋、土豆等每100g营养数据',
    icon: 'grains',
    ink: '#8a6a17',
    darkInk: '#d4ac52',
    fill: '#fbf3dc',
  },
  {
    key: 'packaged',
    title: '包装食品',
    description: '拍包装正面、营养成分表和配料表',
    icon: 'package',
    ink: '#23709c',
    darkInk: '#5c9ed4',
    fill: '#e6f1f9',
  },
  {
    key: 'public',
    title: '公共餐食',
    description: '普通餐食或校园食堂真实菜品',
    icon: 'fork-knife',
    ink: '#2f7d5f',
    darkInk: '#7dd3aa',
    fill: '#e4f5ec',
  },
];

/** Where one chooses what to add to everybody's food data. */
export default function FoodContributionScreen({ route }: ScreenProps<'FoodContribution'>) {
  const navigation = useNavigation();
  const [choosing, setChoosing] = useState(false);
  const focus = route.params?.focus;

  // Takes a plain string because the route's focus comes through here too. Whatever is neither
  // 'standard' nor 'packaged' ends at the sheet, so a new kind needs a branch of its own.
  const open = (kind: string) => {
    if (kind === 'standard') navigation.navigate('StandardFoodContribution');
    else if (kind === 'packaged') navigation.navigate('PackagedFoodEdit');
    else setChoosing(true);
  };
  // With a focus of 'packaged' the edit page opens over this one, so going back leads to the full
  // choice. Without a focus nothing opens by itself.
  useOnceShown(() => {
    if (focus) open(focus);
  });

  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <PageTitle
          title="选择要补充的食物类型"
          hint="提交真实、清晰的信息，审核后会补充到禾屿的数据服务中。"
        />
        {CONTRIBUTION_KINDS.map((kind) => (
          <KindCard key={kind.key} kind={kind} onPress={() => open(kind.key)} />
        ))}
      </ScrollView>
      <MealTypeSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        onChoose={(mode) => navigation.navigate('PublicFoodShare', { mode })}
      />
    </View>
  );
}

/** What comes on top finds the page below it drawn. Going back doesn't do it again. */
function useOnceShown(act: () => void) {
  // The initialiser returns the function instead of being it, since React would otherwise call the
  // action during the first render. The state then keeps that first action, so later renders with
  // new closures don't start the effect again.
  const [first] = useState(() => act);
  // A delay of 0 still waits until the current work is done. Leaving before then clears the timer,
  // so no navigation starts from a screen that is gone.
  useEffect(() => {
    const timer = setTimeout(first, 0);
    return () => clearTimeout(timer);
  }, [first]);
}

/**
 * The whole card is one touch target, and its label joins the title and description.
 */
function KindCard({ kind, onPress }: { kind: ContributionKind; onPress: () => void }) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const { title, description, icon, ink, darkInk, fill } = kind;
  return (
    <Touchable label={`${title}，${description}`} onPress={onPress}>
      <Card style={styles.card}>
        <View style={[styles.sign, { backgroundColor: isDark ? palette.soft : fill }]}>
          <Icon name={icon} size={24} color={isDark ? darkInk : ink} />
        </View>
        <View style={styles.words}>
          <Text size="lg">{title}</Text>
          <Text size="sm" tone="textSecondary">
            {description}
          </Text>
        </View>
        <Icon name="caret-right-bold" size={14} color={palette.hint} />
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: spacing.lg, minHeight: 92 },
  sign: { width: 52, height: 52, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});

/*
 * Lets the user search the packaged food library and open a match. Typing changes only the text;
 * pressing search or submitting the keyboard copies the trimmed text into the asked term, which
 * keys and enables the query. Results become rows that lead to the detail page, each with a short
 * line put together by aboutFood.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import type { ManualFoodItem } from '@velmora/client';
import { numberIn } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { manualFoodLibrarySourceLabel } from '../../shared/food/foodSources';
import { TextField } from '../../shared/forms/TextField';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { PictureRow } from '../../shared/views/PictureRow';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

/** Whoever finds their product here needs no photos. */
export function LibrarySearchCard() {
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  // What stands in the field, apart from the asked term, so that typing sends no request.
  const [text, setText] = useState('');
  // The term last searched for; while it is empty the query stays disabled.
  const [asked, setAsked] = useState('');
  const search = useQuery({
    queryKey: ['manual-food', 'packaged', asked],
    // A reply without results becomes an empty list, since a query function must not return
    // undefined, and the card tells "no match" from "not asked yet" by that list.
    queryFn: async () =>
      (await apiClient.searchManualFood(asked, 30, { source: 'packaged_food' })).results ?? [],
    enabled: asked !== '',
  });
  useFailureAlert('搜索零食库失败', search, { firstToo: true });
  // search.data is undefined while a new term has no cached answer. The note about no match
  // therefore also waits until nothing is being fetched and no error stands.
  const found = useLast(search.data);

  const start = () => {
    // Asking for the same term again would leave the query key unchanged and start nothing, so
    // that case calls refetch. A blank term only brings up the hint.
    const query = text.trim();
    if (!query) {
      alert('请输入搜索关键词', '可输入品牌、品名、口味或条形码，先确认零食库里是否已经收录。', 'warning');
    } else if (query === asked) search.refetch();
    else setAsked(query);
  };
  return (
    <Card style={styles.card}>
      <CardTitle title="先搜零食库" hint="品牌、品名、口味或条形码都可以搜。">
        <Badge large label="避免重复" />
      </CardTitle>
      <View style={styles.row}>
        <TextField
          aria-label="搜索零食库"
          placeholder="例如 玉米薄脆 麻辣味"
          returnKeyType="search"
          value={text}
          onChangeText={setText}
          onSubmitEditing={start}
          style={styles.field}
        />
        <AppButton tall variant="secondary" label="搜索" busy={search.isFetching} onPress={start} />
      </View>
      {found?.length ? (
        <>
          <Text size="sm" tone="textSecondary" style={styles.line}>
            {`找到 ${found.length} 个包装食品结果，确认同款后不用再上传。`}
          </Text>
          <View style={styles.results}>
            {found.map((food, index) => (
              <PictureRow
                key={food.id ?? index}
                first={index === 0}
                picture={food.image_path}
                title={food.title || food.name || '食物详情'}
                text={aboutFood(food)}
                badge={<Badge tone="green" label="已收录" />}
                onPress={() => navigation.navigate('FoodLibraryDetail', { item: food })}
              />
            ))}
          </View>
        </>
      ) : null}
      {found?.length === 0 && !search.isFetching && !search.error ? (
        <Text size="sm" tone="textSecondary" style={styles.line}>
          没有搜到同款。确认照片清晰后，可以继续上传补库。
        </Text>
      ) : null}
    </Card>
  );
}

/** What tells it from others of its name, then what it holds. */
function aboutFood(food: ManualFoodItem) {
  const { subtitle, source_label, portion_label, nutrition_highlights, total_calories, calories } = food;
  // A readable total_calories wins over calories, even when it is 0. Unreadable values end as 0,
  // which the figures below leave out.
  const energy = Math.round(numberIn(total_calories) ?? numberIn(calories) ?? 0);
  const grams = Math.round(numberIn(food.default_weight_grams) ?? 0);
  // Blank highlights are dropped before the cut, so they don't use up one of the two places.
  const highlights = (nutrition_highlights ?? []).filter(Boolean).slice(0, 2);
  // Energy 152.6 and weight 30 give "153 kcal" and "默认 30g"; an energy of 0.4 rounds to 0 and is
  // left out.
  const figures = [energy > 0 && `${energy} kcal`, grams > 0 && `默认 ${grams}g`].filter(Boolean);
  // Highlights replace the figures entirely, and the fixed text appears only when both lists are
  // empty.
  const facts = highlights.length ? highlights : figures.length ? figures : ['包装食品库条目'];
  return [subtitle || source_label || portion_label || manualFoodLibrarySourceLabel(food), ...facts].join(
    ' · ',
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  row: { flexDirection: 'row', gap: spacing.sm },
  field: { flex: 1 },
  line: { marginTop: spacing.md },
  results: { marginHorizontal: -spacing.md, marginBottom: -spacing.md },
});

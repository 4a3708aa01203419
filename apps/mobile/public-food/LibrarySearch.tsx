/*
 * Lets people search, sort and filter the food library. The applied filters belong to the parent
 * and come in as props, while the text being typed and the open panel are state here. Each choice
 * goes through one function that closes keyboard and panel and reports only what changed. Below,
 * badges show the applied search and filter, with a link that clears both.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ChipRow } from '../shared/forms/ChipRow';
import { SearchField } from '../shared/forms/SearchField';
import { Badge } from '../shared/views/Badge';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { LineTabs } from '../shared/views/LineTabs';
import { Text } from '../shared/views/Text';
import { TextLink } from '../shared/views/TextLink';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { PUBLIC_FOOD_SORT_OPTIONS } from './libraryTables';
import type { LibraryFilters } from './publicFoodQueries';

/**
 * The chips need keys, while the filter is a boolean: fatLoss stands for true and all for false.
 */
const TYPES = [
  { key: 'all', label: '全部' },
  { key: 'fatLoss', label: '适合减脂' },
] as const;

interface LibrarySearchProps {
  filters: LibraryFilters;
  /** Choosing again what is chosen loads the list anew. */
  onChange: (changes: Partial<LibraryFilters>) => void;
}

export function LibrarySearch({ filters, onChange }: LibrarySearchProps) {
  const palette = usePalette();
  // A draft that starts from the applied search. Typing changes only this; the parent hears of it
  // on search, with the spaces around it trimmed.
  const [text, setText] = useState(filters.search);
  const [open, setOpen] = useState(false);
  const { sort, search, forFatLoss } = filters;

  // Passes on partial changes, so the other filters stay as they are. With "rice" typed but not
  // searched, choosing a sort order sends the order alone and leaves the applied search alone.
  const apply = (changes: Partial<LibraryFilters>) => {
    Keyboard.dismiss();
    setOpen(false);
    onChange(changes);
  };
  // The filter button is coloured while its panel is open, and also when closed as long as the
  // filter applies, so an active filter stays visible.
  const marked = open || forFatLoss;
  return (
    <View>
      <SearchField
        withButton
        value={text}
        onChange={setText}
        onSearch={() => apply({ search: text.trim() })}
        placeholder="搜索商家名称或食物"
      />
      <LineTabs options={PUBLIC_FOOD_SORT_OPTIONS} selected={sort} onSelect={(key) => apply({ sort: key })}>
        <Touchable
          label="筛选食物类型"
          aria-expanded={open}
          aria-selected={forFatLoss}
          onPress={() => setOpen(!open)}
          style={styles.filter}
        >
          <Icon name="sliders" size={16} color={marked ? palette.brandText : palette.textSecondary} />
          <Text size="sm" tone={marked ? 'brandText' : 'textSecondary'}>
            筛选
          </Text>
        </Touchable>
      </LineTabs>
      {open ? (
        <Card aria-label="食物类型筛选面板" style={styles.panel}>
          <Text size="sm" tone="textSecondary">
            类型
          </Text>
          <ChipRow
            label="类型"
            options={TYPES}
            selected={forFatLoss ? 'fatLoss' : 'all'}
            onSelect={(key) => apply({ forFatLoss: key === 'fatLoss' })}
          />
        </Card>
      ) : null}
      {search || forFatLoss ? (
        <View aria-label="已应用筛选条件" style={styles.applied}>
          {search ? <Badge tone="green" label={`搜索：${search}`} /> : null}
          {forFatLoss ? <Badge tone="green" label="适合减脂" /> : null}
          <TextLink
            label="清除"
            spoken="清除全部筛选条件"
            onPress={() => {
              // The field has its own state, so clearing the filters alone would leave the old
              // words standing in it. The sort order isn't touched.
              setText('');
              apply({ search: '', forFatLoss: false });
            }}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
  panel: { marginTop: spacing.sm, paddingHorizontal: spacing.lg, paddingTop: spacing.md, paddingBottom: 6 },
  applied: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
});

/*
 * Lets the user search the public supplement templates and pick one for the form. Typed text
 * becomes the query after a short pause, and the result fills the list. A picked template is put
 * into `pendingSupplementTemplate` and the page is left; the template travels through that shared
 * holder and not through navigation.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchField } from '../../shared/forms/SearchField';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { Card } from '../../shared/views/Card';
import { Loading, LoadFailed, RowBones } from '../../shared/views/LoadStates';
import { PageTitle } from '../../shared/views/PageTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { EmptyState } from './EmptyState';
import { pendingSupplementTemplate } from './pendingSupplementTemplate';
import { SupplementPage } from './SupplementPage';
import { useSupplementCatalogue } from './supplementQueries';
import { TemplateRow } from './TemplateRow';

const AFTER_TYPING_MS = 250;

export default function SupplementCatalogScreen() {
  // The bottom inset is added to the list's padding, so the last lines can be scrolled clear of
  // the system bar.
  const insets = useSafeAreaInsets();
  const { leave } = useOwnPlace();
  // `typed` follows each keystroke for the field, while `words` is the trimmed text that the query
  // uses.
  const [typed, setTyped] = useState('');
  const [words, setWords] = useState('');
  const catalogue = useSupplementCatalogue(words);
  useFailureAlert('加载公共补剂库失败', catalogue);

  useEffect(() => {
    // Each change of `typed` cancels the timer before it. Three letters typed at 0, 100 and 200 ms
    // set `words` once, at 450 ms, so the query does not change with each letter.
    const timer = setTimeout(() => setWords(typed.trim()), AFTER_TYPING_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  // The list's empty slot tests fetching first, then the error, then the lack of matches. A retry
  // therefore shows the placeholders instead of the old error, and "no match" appears only after a
  // load that did not fail.
  return (
    <SupplementPage>
      <View style={styles.head}>
        <PageTitle title="从补剂库选择" hint="选择模板后会自动填写成分，保存前请按照自己的瓶身标签核对。" />
        <SearchField value={typed} onChange={setTyped} placeholder="搜索维生素、矿物质或功能成分" />
      </View>
      <FlatList
        data={catalogue.data}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + 32 }]}
        renderItem={({ item: template }) => (
          <TemplateRow
            template={template}
            onPick={() => {
              // The template must be in place before `leave`, so that the page returned to can
              // find it.
              pendingSupplementTemplate.put(template);
              leave();
            }}
          />
        )}
        ListEmptyComponent={
          catalogue.isFetching ? (
            <Loading style={styles.bones}>
              <RowBones />
              <RowBones />
              <RowBones />
            </Loading>
          ) : catalogue.error ? (
            <Card>
              <LoadFailed title="补剂库没有加载出来" error={catalogue.error} onRetry={catalogue.refetch} />
            </Card>
          ) : (
            <EmptyState title="暂时没有匹配模板" description="返回后可以拍摄瓶身标签添加。" />
          )
        }
        ListFooterComponent={
          <Text size="xs" tone="textSecondary" style={styles.note}>
            模板仅用于快速记录，不代表推荐剂量。
          </Text>
        }
      />
    </SupplementPage>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: spacing.lg, paddingBottom: spacing.sm, gap: spacing.sm },
  list: { paddingHorizontal: spacing.lg, paddingTop: spacing.xs, gap: spacing.md },
  bones: { gap: spacing.md },
  note: { textAlign: 'center', marginTop: spacing.xs },
});

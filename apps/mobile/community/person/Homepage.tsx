/*
 * Lays out a person's page for oneself and for others: a head supplied by the caller, a notice if
 * loading failed, and the drawer with shared entries. Before any page is there, placeholders or
 * the failure stand alone. Once there is one, it stays visible while a reload runs or fails.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Bone, Loading, LoadFailed } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { radius, spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { EntryBones } from './EntryBones';
import { PersonDrawer } from './PersonDrawer';
import type { PersonPage } from './personModel';
import { personLists, usePersonPage } from './personQueries';

interface HomepageProps {
  /** Missing for one's own page. */
  userId?: string;
  /**
   * Called as a plain function, and not before a page exists, so it must not use hooks itself; the
   * components it returns may.
   */
  head: (page: PersonPage, reload: () => Promise<unknown>) => ReactNode;
}

/** Somebody's page: what `head` makes of them, above what they have shared. */
export function Homepage({ userId, head }: HomepageProps) {
  const client = useQueryClient();
  const { data: page, error, isFetching, refetch } = usePersonPage(userId);
  // Pulling down fetches the page and the person's lists together, and the pull lasts until all of
  // them have settled.
  const pull = usePull(() =>
    Promise.all([
      refetch(),
      ...personLists(page?.profile.id).map((queryKey) => client.refetchQueries({ queryKey })),
    ]),
  );
  // Hidden during a fetch, so a retry takes the message away at once; with no page yet, the
  // placeholders return in its place.
  const failure = error && !isFetching && (
    <Card style={styles.failed}>
      <LoadFailed
        title="个人主页加载失败"
        error={error}
        retry={
          page
            ? { label: '重试', spoken: '重试加载个人主页' }
            : { label: '重新加载', spoken: '重试加载个人主页' }
        }
        onRetry={refetch}
      />
    </Card>
  );
  if (!page) return failure || <HomepageBones />;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<Refresh {...pull} />}
      contentContainerStyle={styles.page}
    >
      {head(page, refetch)}
      {failure}
      <PersonDrawer page={page} isOwn={!userId} />
    </ScrollView>
  );
}

const HomepageBones = () => (
  <Loading label="正在加载个人主页">
    <Bone style={styles.head} />
    <View style={styles.entries}>
      <EntryBones />
    </View>
  </Loading>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  failed: { margin: spacing.lg, marginBottom: 0 },
  head: { height: 260, marginTop: spacing.md, marginHorizontal: spacing.lg, borderRadius: radius.lg },
  entries: { paddingHorizontal: spacing.xl, paddingTop: 60 },
});

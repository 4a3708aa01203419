/*
 * Shows this week's leaderboards of people, one at a time, with a switch between them. The chosen
 * name selects the query, the texts and the unit. The rows that come back are split: the first
 * three go to the podium in the list's header, the rest become list rows. The viewer's own row is
 * looked up once and used for the scoring card and the bar at the bottom.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Routes } from '../../shared/navigation/routes';
import { Avatar } from '../../shared/people/Avatar';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { HeaderLink } from '../../shared/views/HeaderLink';
import { PageTitle } from '../../shared/views/PageTitle';
import { Refresh } from '../../shared/views/Refresh';
import { Segments } from '../../shared/views/Segments';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { BoardFallback } from './BoardFallback';
import { type UserBoardName, valueUnit } from './leaderboardModel';
import { useUserBoard } from './leaderboardQueries';
import { Podium, PodiumBones } from './Podium';
import { ScoringCard } from './ScoringCard';
import { UserRankRow } from './UserRankRow';

/**
 * The keys are the names that useUserBoard takes. With as const they stay literal types and don't
 * widen to string, which would no longer fit UserBoardName.
 */
const boards = [
  { key: 'checkin', label: '饮食记录榜', whose: '全体用户', none: '本周暂无饮食记录' },
  { key: 'health', label: '健康饮食榜', whose: '好友', none: '本周暂无满足条件的健康饮食分' },
] as const;

export function UserBoards({ initialBoard }: { initialBoard: UserBoardName }) {
  const insets = useSafeAreaInsets();
  // initialBoard counts for the first render only; a later change of the prop doesn't move the
  // selection.
  const [name, setName] = useState(initialBoard);
  const { data: board, error, isFetching, refetch } = useUserBoard(name);
  const pull = usePull(refetch);
  useFoodBoardLink();

  // The assertion rests on boards having an entry for each UserBoardName. A name added to the type
  // but not to the list would throw here.
  const { whose, none } = boards.find(({ key }) => key === name)!;
  const unit = valueUnit(name);
  // After a failure the places may have changed: none are shown.
  const rows = error ? [] : (board?.rows ?? []);
  // Searched among all rows, the podium's too, so a viewer in the top three also gets the bottom
  // bar. A failure empties rows and thereby takes the podium, the list and the bar away together,
  // while the scoring card stays if the board is still there, then without own points.
  const me = rows.find(({ isMe }) => isMe);
  // The list begins with the fourth row, so its last index is rows.length - 4: ten rows leave
  // seven, at 0 to 6. With one to three rows the list is empty although the podium stands above
  // it, which is why the fallback asks for rows.length first. The padding at the bottom makes room
  // for the bar if there is one, otherwise for the device's inset.
  return (
    <>
      <FlatList
        data={rows.slice(3)}
        keyExtractor={({ userId }) => userId}
        initialNumToRender={12}
        showsVerticalScrollIndicator={false}
        refreshControl={<Refresh {...pull} />}
        contentContainerStyle={[
          styles.page,
          { paddingBottom: me ? bottomBarRoom + spacing.lg : insets.bottom + 32 },
        ]}
        ListHeaderComponent={
          <>
            <PageTitle title="用户排行榜" />
            <Segments options={boards} selected={name} onSelect={setName} />
            <Text size="sm" tone="textSecondary" style={styles.period}>
              {board ? `${whose} · ${board.week}` : ' '}
            </Text>
            {name === 'health' && board ? <ScoringCard rule={board.rule} me={me} /> : null}
            {rows.length ? <Podium rows={rows.slice(0, 3)} unit={unit} /> : null}
          </>
        }
        ListEmptyComponent={
          rows.length ? null : (
            <BoardFallback
              loading={isFetching}
              error={error}
              onRetry={refetch}
              text={none}
              hint="完成记录后，排名会在这里更新"
              top={<PodiumBones />}
            />
          )
        }
        renderItem={({ item, index }) => (
          <UserRankRow row={item} unit={unit} first={index === 0} last={index === rows.length - 4} />
        )}
      />
      {me ? (
        <BottomBar>
          <View style={styles.me}>
            <Avatar picture={me.avatar} name={me.nickname} size={40} />
            <Text strong style={styles.grow}>
              我
            </Text>
            <Text strong>{`第${me.rank}名 · ${me.value}${unit}`}</Text>
          </View>
        </BottomBar>
      ) : null}
    </>
  );
}

function useFoodBoardLink() {
  const navigation = useNavigation<NativeStackNavigationProp<Routes, 'CheckinLeaderboard'>>();
  // A layout effect sets the header before the screen is painted, so the link doesn't pop in
  // afterwards.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderLink
          label="食物榜"
          // A page of its own, from which one comes back to this one.
          onPress={() => navigation.push('CheckinLeaderboard', { section: 'food' })}
        />
      ),
    });
  }, [navigation]);
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, width: '100%', maxWidth: 680, alignSelf: 'center' },
  period: { marginVertical: spacing.md, textAlign: 'center' },
  me: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  grow: { flex: 1 },
});

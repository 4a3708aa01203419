/*
 * Draws a row of four shortcuts around the community. Three of them navigate by themselves and
 * carry a count out of unread, while adding a friend is left to the parent through onAddFriend.
 * The friends screen opens on the received requests when some are waiting: with 2 it is given that
 * tab, with 0 no parameters at all.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { CountDot } from '../../shared/views/CountDot';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import type { TabNews } from './tabQueries';

interface QuickBarProps {
  unread: TabNews['unread'];
  onAddFriend: () => void;
}

export function QuickBar({ unread, onAddFriend }: QuickBarProps) {
  const navigation = useNavigation();
  return (
    <Card style={styles.bar}>
      <QuickEntry
        label="互动消息"
        icon="bell"
        badgeCount={unread.interactions}
        onPress={() => navigation.navigate('Notifications')}
      />
      <QuickEntry
        label="私信"
        icon="chat-dots"
        badgeCount={unread.messages}
        onPress={() => navigation.navigate('Conversations')}
      />
      <QuickEntry
        label="好友管理"
        icon="users"
        badgeCount={unread.friendRequests}
        onPress={() =>
          navigation.navigate('Friends', unread.friendRequests ? { initialTab: 'received' } : undefined)
        }
      />
      <QuickEntry label="添加好友" icon="user-plus" onPress={onAddFriend} />
    </Card>
  );
}

interface QuickEntryProps {
  label: string;
  icon: IconName;
  badgeCount?: number;
  onPress: () => void;
}

/**
 * An entry that passes no badgeCount is treated as having 0, and is then spoken by its label
 * alone.
 */
function QuickEntry({ label, icon, badgeCount = 0, onPress }: QuickEntryProps) {
  const { quietAction } = usePalette();
  // Only for the spoken label: 99 is still told exactly, 100 becomes "99 条以上". CountDot gets the
  // number uncut.
  const count = badgeCount > 99 ? '99 条以上' : `${badgeCount} 条`;
  return (
    <Touchable label={badgeCount ? `${label}，${count}未读` : label} onPress={onPress} style={styles.entry}>
      <View>
        <Icon name={icon} size={22} color={quietAction} />
        <View style={styles.badge}>
          <CountDot count={badgeCount} />
        </View>
      </View>
      <Text size="sm" numberOfLines={1}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The badge is taken out of the layout, so a count that comes or goes moves neither icon nor
 * label. Equal flex gives the entries the same width whatever their labels.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  entry: { flex: 1, minHeight: 72, alignItems: 'center', justifyContent: 'center', gap: 7 },
  badge: { position: 'absolute', left: 12, top: -8 },
});

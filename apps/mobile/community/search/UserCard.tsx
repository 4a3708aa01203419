/*
 * Draws one found person as a row that can be pressed, with picture, name, a badge for oneself or
 * a friend, and an arrow. Where the press leads is up to the caller.
 */
import type { CommunitySearchUserHit } from '@velmora/client';
import { StyleSheet } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

export function UserCard({ item, onPress }: { item: CommunitySearchUserHit; onPress: () => void }) {
  const { hint } = usePalette();
  // A missing or blank nickname is replaced here once, for the label, the picture and the text
  // alike.
  const name = item.nickname?.trim() || '用户';
  // Being oneself is tested first, so there is never more than one badge.
  return (
    <Card>
      <Touchable label={`查看${name}的主页`} onPress={onPress} style={styles.row}>
        <Avatar picture={item.avatar} name={name} size={40} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {item.is_self ? <Badge label="我" tone="green" /> : item.is_friend ? <Badge label="好友" /> : null}
        <Icon name="caret-right-bold" size={12} color={hint} />
      </Touchable>
    </Card>
  );
}

/**
 * The name takes all the room that is left and is cut off when too long, which keeps badge and
 * arrow at the right edge.
 */
const styles = StyleSheet.create({
  row: { minHeight: 64, padding: spacing.md, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  name: { flex: 1, minWidth: 0 },
});

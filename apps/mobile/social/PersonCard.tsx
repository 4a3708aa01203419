import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../shared/people/Avatar';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

interface PersonCardProps {
  userId: string;
  name: string;
  picture?: string;
  /** Below the name; words are set as such. */
  line: ReactNode;
  /** Beside the name. */
  sign?: ReactNode;
  spoken?: string;
  /** What can be done with this person, at the right end. */
  children?: ReactNode;
  /** An action that would leave a long name too little room. */
  footer?: ReactNode;
}

/** Somebody in a list. Whoever they are, a tap on them opens their page. */
export function PersonCard({
  userId,
  name,
  picture,
  line,
  sign,
  spoken = `查看${name}的主页`,
  children,
  footer,
}: PersonCardProps) {
  const navigation = useNavigation();
  const palette = usePalette();
  return (
    <Card>
      <View style={styles.row}>
        <Touchable
          label={spoken}
          disabled={!userId}
          onPress={() => navigation.navigate('ProfileSettings', { userId })}
          style={styles.person}
        >
          <Avatar picture={picture} name={name} size={48} />
          <View style={styles.words}>
            <View style={styles.name}>
              <Text strong numberOfLines={2} style={styles.shrink}>
                {name}
              </Text>
              {sign}
            </View>
            {typeof line === 'string' ? (
              <Text size="sm" tone="textSecondary" numberOfLines={1}>
                {line}
              </Text>
            ) : (
              line
            )}
          </View>
        </Touchable>
        {children}
      </View>
      {footer ? <View style={[styles.footer, { borderColor: palette.divider }]}>{footer}</View> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 74,
    paddingRight: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  person: {
    flex: 1,
    minWidth: 0,
    paddingVertical: spacing.md,
    paddingLeft: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  // Begins where the words do.
  footer: {
    marginLeft: 72,
    paddingRight: spacing.md,
    paddingVertical: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    alignItems: 'flex-start',
  },
  words: { flex: 1, minWidth: 0 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
});

/*
 * Lays out the top of a card in one row: a title kept to a single line, a help icon if there is a
 * topic for it, and after them whatever the caller puts inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { HelpIcon } from './HelpIcon';
import type { HelpTopic } from './helpTopics';

interface CardHeadProps {
  title: string;
  help?: HelpTopic;
  children?: ReactNode;
}

export function CardHead({ title, help, children }: CardHeadProps) {
  return (
    <View style={styles.row}>
      <Text strong role="heading" numberOfLines={1}>
        {title}
      </Text>
      {help ? <HelpIcon topic={help} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7, minHeight: 22 },
});

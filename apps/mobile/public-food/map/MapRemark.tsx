import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface MapRemarkProps {
  icon: IconName;
  color: string;
  title: string;
  text: string;
  action: { label: string; spoken: string; onPress: () => void };
}

/** Lies on the map while no place is chosen. Whatever it says, the button above it stays where it is. */
export const MapRemark = ({ icon, color, title, text, action }: MapRemarkProps) => (
  <>
    <View style={styles.row}>
      <Icon name={icon} size={24} color={color} />
      <View style={styles.words}>
        <Text strong>{title}</Text>
        <Text size="sm" tone="textSecondary">
          {text}
        </Text>
      </View>
    </View>
    <AppButton {...action} />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginBottom: spacing.md },
  words: { flex: 1 },
});

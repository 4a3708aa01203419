import { Text } from './Text';
import { Touchable } from './Touchable';

interface HeaderLinkProps {
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  onPress: () => void;
}

/** Words at the right end of a page's header. */
export function HeaderLink({ label, spoken = label, onPress }: HeaderLinkProps) {
  return (
    <Touchable label={spoken} onPress={onPress} style={styles.target}>
      <Text size="sm" tone="textSecondary">
        {label}
      </Text>
    </Touchable>
  );
}

const styles = { target: { height: 44, paddingHorizontal: 12, justifyContent: 'center' } } as const;

import { Text } from './Text';
import { Touchable } from './Touchable';

interface HeaderLinkProps {
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  /** What it stands for is open. */
  active?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Words at the right end of a page's header. */
export function HeaderLink({ label, spoken = label, active, disabled, onPress }: HeaderLinkProps) {
  return (
    <Touchable label={spoken} disabled={disabled} onPress={onPress} style={styles.target}>
      <Text size="sm" tone={active ? 'brandText' : 'textSecondary'}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = { target: { height: 44, paddingHorizontal: 12, justifyContent: 'center' } } as const;

import type { Role, StyleProp, ViewStyle } from 'react-native';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface TextLinkProps {
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  onPress: () => void;
  role?: Role;
  style?: StyleProp<ViewStyle>;
}

/** A green word to tap, 44 high to the finger. */
export function TextLink({ label, spoken = label, style, ...props }: TextLinkProps) {
  return (
    <Touchable label={spoken} {...props} style={[styles.target, style]}>
      <Text size="sm" tone="brandText">
        {label}
      </Text>
    </Touchable>
  );
}

const styles = { target: { height: 44, justifyContent: 'center' } } as const;

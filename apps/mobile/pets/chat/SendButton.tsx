/*
 * Draws one button in two roles, sending a question or, with `stops`, ending the answer. The role
 * picks the words, the colours and the small square, while the size stays the same, so the field
 * beside it doesn't move when the roles change.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';

interface SendButtonProps {
  /** Ends the answer that is being written. */
  stops?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function SendButton({ stops, disabled, onPress }: SendButtonProps) {
  const palette = usePalette();
  // Used for the square and the word alike, so the two can't differ in colour.
  const color = stops ? palette.dangerText : '#ffffff';
  return (
    <Touchable
      label={stops ? '停止生成' : '发送消息'}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { backgroundColor: stops ? palette.dangerSoft : palette.brand }]}
    >
      {stops ? <View style={[styles.square, { backgroundColor: color }]} /> : null}
      <Text strong style={{ color }}>
        {stops ? '停止' : '发送'}
      </Text>
    </Touchable>
  );
}

/**
 * A radius of 22 is half the height of 44, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    width: 72,
    height: 44,
    borderRadius: 22,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  square: { width: 10, height: 10, borderRadius: 2 },
});

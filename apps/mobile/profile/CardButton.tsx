/*
 * A card that acts as a button, with a spinner in place of its label while busy.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Text, type TextTone } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';

interface CardButtonProps {
  label: string;
  /**
   * Used both as a text tone and as a palette key, so the spinner has the label's colour.
   */
  tone?: Extract<TextTone, 'text' | 'dangerText' | 'brandText'>;
  /**
   * Also disables the button, which keeps a second press from starting the work again.
   */
  busy?: boolean;
  onPress: () => void;
}

/** As wide as the cards above it. */
export function CardButton({ label, tone = 'text', busy, onPress }: CardButtonProps) {
  const palette = usePalette();
  return (
    <Touchable label={label} onPress={onPress} disabled={busy} aria-busy={busy}>
      <Card style={styles.button}>
        {busy ? (
          <ActivityIndicator size="small" color={palette[tone]} />
        ) : (
          <Text strong tone={tone}>
            {label}
          </Text>
        )}
      </Card>
    </Touchable>
  );
}

/**
 * The fixed height keeps the card from jumping when label and spinner change places.
 */
const styles = StyleSheet.create({ button: { height: 48, alignItems: 'center', justifyContent: 'center' } });

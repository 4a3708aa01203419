/*
 * A card that keeps in its own state whether its body is shown. It starts open, and the parent
 * neither sees nor sets this. All props but the children go on to CardTitle.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface FoldingCardProps {
  icon: IconName;
  title: string;
  hint: string;
  children: ReactNode;
}

/** A tap on its title closes it, and opens it again. */
export function FoldingCard({ children, ...title }: FoldingCardProps) {
  const palette = usePalette();
  // Closing unmounts the children, so state inside them is lost, while state in the component that
  // renders this card survives.
  const [open, setOpen] = useState(true);
  return (
    <Card style={[styles.card, open && styles.open]}>
      <Touchable label={title.title} aria-expanded={open} onPress={() => setOpen(!open)} style={styles.title}>
        <CardTitle {...title}>
          <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={14} color={palette.hint} />
        </CardTitle>
      </Touchable>
      {open ? children : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.xl },
  open: { paddingBottom: spacing.xl },
  title: { paddingTop: spacing.xl, paddingBottom: spacing.xs },
});

import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { AlwaysLight } from '../../shared/views/ColorScheme';
import { palettes, spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';

interface LightSheetProps extends Pick<ComponentProps<typeof Sheet>, 'visible' | 'onClose' | 'children'> {
  title: string;
  hint: string;
}

/** Sheets are drawn outside of their page, so one of a page that stays light has to say so itself. */
export const LightSheet = ({ title, hint, children, ...sheet }: LightSheetProps) => (
  <Sheet {...sheet} label={title} surface={palettes.light.sheet}>
    <AlwaysLight>
      <View style={styles.head}>
        <TitleAndHint title={title} hint={hint} />
      </View>
      {children}
    </AlwaysLight>
  </Sheet>
);

const styles = StyleSheet.create({ head: { marginTop: spacing.xs, marginBottom: spacing.lg } });

import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';
import { colors } from '../shared/views/theme';
import type { RouteEntry } from './routeTable';

export const HEADER_HEIGHT = 44;

interface StackHeaderProps extends NativeStackHeaderProps {
  look?: RouteEntry<'About'>['header'];
}

export function StackHeader({ navigation, options, back, look }: StackHeaderProps) {
  const insets = useSafeAreaInsets();
  const { surface, title, arrow, edge } = useHeaderColors(look, options);
  return (
    <View
      style={[
        styles.header,
        { paddingTop: insets.top, height: HEADER_HEIGHT + insets.top },
        { backgroundColor: surface, borderBottomColor: edge },
      ]}
      role="banner"
    >
      <View style={styles.side}>
        {back ? (
          <Touchable label="返回" onPress={navigation.goBack} style={styles.back}>
            <Icon name="caret-left-bold" size={22} color={arrow} />
          </Touchable>
        ) : null}
      </View>
      <View style={styles.title}>
        {typeof options.headerTitle === 'function' ? (
          options.headerTitle({ children: options.title ?? '' })
        ) : (
          <Text size="lg" role="heading" numberOfLines={1} style={{ color: title }}>
            {options.title}
          </Text>
        )}
      </View>
      <View style={[styles.side, styles.end]}>{options.headerRight?.({ canGoBack: Boolean(back) })}</View>
    </View>
  );
}

function useHeaderColors(
  look: StackHeaderProps['look'],
  { headerStyle, headerTintColor }: StackHeaderProps['options'],
) {
  const palette = usePalette();
  // A page whose own colour begins behind its header.
  const wash = StyleSheet.flatten(headerStyle)?.backgroundColor;
  if (wash) return { surface: wash, title: headerTintColor, arrow: headerTintColor, edge: wash };
  if (look === 'green')
    return { surface: colors.tabSelected, title: '#ffffff', arrow: '#ffffff', edge: colors.tabSelected };
  return {
    surface: palette.header,
    title: palette.text,
    arrow: palette.headerArrow,
    edge: palette.divider,
  };
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: StyleSheet.hairlineWidth },
  side: { width: 88, height: 44, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end', paddingRight: 4 },
  back: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, alignItems: 'center' },
});

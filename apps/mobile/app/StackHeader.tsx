/*
 * Draws the header of the stack's pages: a back button, a centred title and an optional part on
 * the right. The outer component only sets the page's look around the inner one. They have to be
 * two, because the inner one reads the palette through a hook and sees a forced light scheme only
 * from inside `InLook`.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { colors } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { InLook, type PageLook } from './PageFrame';

/**
 * The height without the status bar. The top inset is added both as height and as padding, so an
 * inset of 47 makes a header of 91 with 44 left for its content.
 */
const HEADER_HEIGHT = 44;

interface StackHeaderProps extends NativeStackHeaderProps {
  look: PageLook;
}

export function StackHeader({ look, ...props }: StackHeaderProps) {
  return (
    <InLook look={look}>
      <Header {...props} green={look.header === 'green'} />
    </InLook>
  );
}

/**
 * A title given as a function replaces the whole heading, its role included; a `headerTitle` that
 * is a string is not used, and `title` is shown instead.
 */
function Header({ navigation, options, back, green }: NativeStackHeaderProps & { green: boolean }) {
  const insets = useSafeAreaInsets();
  const palette = usePalette();
  const surface = green ? colors.tabSelected : palette.header;
  return (
    <View
      style={[
        styles.header,
        { paddingTop: insets.top, height: HEADER_HEIGHT + insets.top, backgroundColor: surface },
      ]}
      role="banner"
    >
      <View style={styles.side}>
        {back ? (
          <Touchable label="返回" onPress={navigation.goBack} style={styles.back}>
            <Icon name="caret-left-bold" size={22} color={green ? '#ffffff' : palette.headerArrow} />
          </Touchable>
        ) : null}
      </View>
      <View style={styles.title}>
        {typeof options.headerTitle === 'function' ? (
          options.headerTitle({ children: options.title ?? '' })
        ) : (
          <Text size="lg" role="heading" level={1} numberOfLines={1} style={green && styles.onGreen}>
            {options.title}
          </Text>
        )}
      </View>
      <View style={[styles.side, styles.end]}>{options.headerRight?.({ canGoBack: Boolean(back) })}</View>
    </View>
  );
}

/**
 * Both sides keep at least 88 even when empty, which holds the title in the middle: a width of 390
 * leaves it 214. Something wider on the right would push it off centre.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  side: { minWidth: 88, height: 44, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end', paddingRight: 4 },
  back: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, alignItems: 'center' },
  onGreen: { color: '#ffffff' },
});

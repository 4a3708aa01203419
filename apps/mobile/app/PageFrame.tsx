import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlwaysLight, useColorScheme, usePalette } from '../shared/views/ColorScheme';
import { KeyboardRoom } from './KeyboardRoom';

interface Shades {
  light: string;
  dark: string;
}

/** Where a page differs from the others, known before its code has arrived. */
export interface PageLook {
  header?: 'green';
  /** What the header's white melts into, and what lies below. */
  wash?: Shades;
  ground?: Shades;
  alwaysLight?: boolean;
}

const mint: Shades = { light: '#eaf7f0', dark: '#141d1a' };

interface LookProps {
  look: PageLook;
  children: ReactNode;
}

/** What surrounds a page; one without a header has no `look`. */
export const PageFrame = ({ look, children }: Partial<LookProps>) => (
  <KeyboardRoom>{look ? <UnderHeader look={look}>{children}</UnderHeader> : children}</KeyboardRoom>
);

/** What lies behind a page with a header, and behind its placeholders: it begins white and melts into a colour. */
function UnderHeader({ look, children }: LookProps) {
  return (
    <InLook look={look}>
      <View style={styles.page}>
        {look.alwaysLight ? <DarkSigns /> : null}
        <Wash look={look} />
        {children}
        {look.header === 'green' ? null : <Fade />}
      </View>
    </InLook>
  );
}

export const InLook = ({ look, children }: LookProps) =>
  look.alwaysLight ? <AlwaysLight>{children}</AlwaysLight> : children;

/** The system's clock and signs on a light header. */
const DarkSigns = () => (useIsFocused() ? <StatusBar style="dark" /> : null);

function Wash({ look }: { look: PageLook }) {
  const { header, background } = usePalette();
  const scheme = useColorScheme().isDark ? 'dark' : 'light';
  const { wash = mint, ground = { light: background, dark: background } } = look;
  return (
    <View style={[StyleSheet.absoluteFill, styles.behind, { backgroundColor: ground[scheme] }]}>
      <LinearGradient
        colors={[header, wash[scheme], ground[scheme]]}
        locations={[0, 0.3, 1]}
        style={styles.wash}
      />
    </View>
  );
}

/** What scrolls fades under the header instead of being cut by a line. */
function Fade() {
  const { header } = usePalette();
  return <LinearGradient colors={[header, `${header}00`]} style={styles.fade} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  behind: { pointerEvents: 'none' },
  wash: { height: 360 },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: 12, pointerEvents: 'none' },
});

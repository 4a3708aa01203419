/*
 * Draws the bottom bar as a filled outline with four tabs and a raised button in the middle, laid
 * absolutely over the foot of its parent. The navigator's state decides the order of the tabs and
 * which one is lit; the selected index also goes to the hooks that choose the colours and the
 * badge. Taps don't go through the navigator's props but through the shared `openTab`. The outline
 * and the styles both measure from `BAR_TOP`, so the button stays inside its rim only as long as
 * they change together.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { requestHomeRecordMenu } from '../shared/food/recordMenu';
import { openTab } from '../shared/navigation/navigation';
import type { TabName } from '../shared/navigation/routes';
import { useColorScheme, usePalette } from '../shared/views/ColorScheme';
import { Path, Svg } from '../shared/views/drawing';
import { IconfontText } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { colors } from '../shared/views/theme';
import { barOutline, BAR_TOP } from './barOutline';
import { useHomeMode } from './useHomeMode';
import { useProfileBadge } from './useProfileBadge';

/**
 * Typed as a `Record` over `TabName`, so a tab added to the routes doesn't compile until it has a
 * label and an icon here.
 */
const tabs: Record<TabName, { label: string; icon: string }> = {
  HomeTab: { label: '首页', icon: 'iconfont icon-shouye' },
  StatsTab: { label: '分析', icon: 'iconfont icon-weibiaoti1' },
  CommunityTab: { label: '圈子', icon: 'iconfont icon-quanzi' },
  ProfileTab: { label: '我的', icon: 'iconfont icon-user' },
};

export function CustomTabBar({ state }: BottomTabBarProps) {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const look = useBarColors(state.index);
  const badge = useProfileBadge(state.index);
  // Room for the rim, 66 for the tabs, and at least 8 below them on phones without a bottom inset:
  // an inset of 34 gives 34 + 66 + 34 = 134, an inset of 0 gives 108.
  const height = BAR_TOP + 66 + Math.max(insets.bottom, 8);
  // The cast is unchecked: a route whose name is missing from `tabs` would throw when `tab` takes
  // its entry apart.
  const names = state.routes.map(({ name }) => name as TabName);

  // A plain function rather than a component, handed straight to `map`, so it may read the state
  // and colours around it but must not call hooks itself.
  const tab = (name: TabName) => {
    const { label, icon } = tabs[name];
    const selected = names[state.index] === name;
    const color = selected ? look.selected : look.idle;
    return (
      <Pressable
        key={name}
        role="tab"
        aria-label={name === 'ProfileTab' && badge > 0 ? `${label}，有新消息` : label}
        aria-selected={selected}
        onPress={() => openTab(name)}
        style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
      >
        <View>
          <IconfontText className={icon} size={21} color={color} />
          {name === 'ProfileTab' && badge > 0 ? <View style={styles.dot} /> : null}
        </View>
        <Text numberOfLines={1} style={[styles.label, { color }, selected && styles.selected]}>
          {label}
        </Text>
      </Pressable>
    );
  };

  // The bar is as high as its raised button: what stands out of its parent gets no taps on Android.
  return (
    <View style={[styles.bar, { height }]} pointerEvents="box-none">
      <Svg width={width} height={height} style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
        <Path d={barOutline(width, height)} fill={look.surface} stroke={look.line} strokeWidth={0.5} />
      </Svg>
      <View style={styles.tabs} role="tablist">
        {names.slice(0, 2).map(tab)}
        <View style={styles.middle} />
        {names.slice(2).map(tab)}
      </View>
      <Pressable
        role="button"
        aria-label="记录一餐"
        onPress={() => {
          // The button can be pressed on any tab, so the home tab is opened first and its menu
          // asked for within the same press.
          openTab('HomeTab');
          requestHomeRecordMenu();
        }}
        style={({ pressed }) => [styles.record, look.record, pressed && styles.pressed]}
      >
        <IconfontText className="iconfont icon-paizhao-xianxing" size={29} color={look.recordIcon} />
      </Pressable>
    </View>
  );
}

/**
 * The wellness colours win over the dark scheme: they are the same in light and dark, while the
 * usual set below follows `isDark`.
 */
function useBarColors(selectedTab: number) {
  const { isDark } = useColorScheme();
  const palette = usePalette();
  // This hook stands in the condition but still runs at every render, as hooks must; keep it ahead
  // of any early return.
  if (useHomeMode(selectedTab) === 'wellness') {
    return {
      surface: '#15382a',
      line: 'transparent',
      selected: '#eed6a2',
      idle: '#b7c6b8',
      record: { backgroundColor: '#f4ead4', borderWidth: 0.5, borderColor: 'rgba(216, 189, 130, 0.52)' },
      recordIcon: '#285c40',
    };
  }
  return {
    surface: isDark ? '#1a2220' : colors.surface,
    line: palette.line,
    selected: colors.tabSelected,
    idle: isDark ? '#6b7280' : '#9ca3af',
    record: { backgroundColor: colors.brand },
    recordIcon: '#ffffff',
  };
}

/**
 * The button's centre lies on the bar's edge: its top is 34 - 28 = 6, and half of 56 further down
 * is 34, which is `BAR_TOP`. The rim has a radius of 33.5 around the same point, so 5.5 of it
 * shows around the button.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  tabs: { marginTop: BAR_TOP, height: 66, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', paddingTop: 13 },
  dot: {
    position: 'absolute',
    top: -3,
    right: -6,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: '#ef4444',
  },
  label: { marginTop: 4, fontSize: 11, lineHeight: 14 },
  selected: { fontWeight: '700' },
  middle: { width: 78 },
  record: {
    position: 'absolute',
    top: BAR_TOP - 28,
    left: '50%',
    marginLeft: -28,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.86 },
});

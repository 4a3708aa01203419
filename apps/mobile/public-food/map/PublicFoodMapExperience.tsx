/*
 * Lays out the scrolling map page from the spots, the choice and the load state its parent passes
 * in, and reports taps back through callbacks; of its own it keeps just the measured size of the
 * map area. placeSpots gives each spot a relative position, which is turned into pixels once, in
 * `markers`. That one array feeds both the lights drawn in the ground and the touchable pins above
 * them, so the two stay together. The card at the bottom shows the chosen spot, or the discovery
 * sheet while there is none, and is hidden and inert during loading.
 */
import type { PublicFoodItem } from '@velmora/client';
import { useState, type ReactElement } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { G } from 'react-native-svg';
import { useSpoken } from '../../shared/device/useSpoken';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { usePull } from '../../shared/views/usePull';
import { AddButton } from '../AddButton';
import { placeSpots, type FoodMapSpot } from '../foodMap';
import { DiscoverySheet } from './DiscoverySheet';
import { MapGround } from './MapGround';
import { SpotLights } from './SpotLights';
import { MARKER_WIDTH, pinHeight, SpotMarker } from './SpotMarker';
import { SpotSheet } from './SpotSheet';
import { useMapLinks } from './useMapLinks';

/**
 * With y between 0 and 1 the markers start 18 to 283 down this box, which leaves its lower part to
 * the sheet that grows up from the bottom.
 */
const CANVAS_HEIGHT = 480;
/** The summary floats there. */
const ABOVE_CANVAS = 68;
/**
 * 68 + 480 = 548. It is the height drawn before the first layout and, with the bottom inset added,
 * the least the map area may shrink to.
 */
const LEAST_HEIGHT = ABOVE_CANVAS + CANVAS_HEIGHT;

interface MapProps {
  /** What stands above the map and scrolls with it. */
  head: ReactElement;
  spots: FoodMapSpot[];
  /**
   * Must be the very object that stands in `spots`: pins compare by identity, so an equal copy
   * would open its sheet but leave its pin unselected.
   */
  selected?: FoodMapSpot;
  loading: boolean;
  /** Nothing is known of any place. */
  error: unknown;
  pull: ReturnType<typeof usePull>;
  onRefresh: () => void;
  /**
   * Called without a spot when the first one is asked for and the list is empty.
   */
  onSelect: (spot?: FoodMapSpot) => void;
  onOpen: (food: PublicFoodItem) => void;
  onLight: () => void;
}

/** A drawn map on which every place is lit where somebody has shared food. */
export function PublicFoodMapExperience({
  head,
  spots,
  selected,
  loading,
  error,
  pull,
  ...actions
}: MapProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  const screen = useWindowDimensions().width;
  // Lights and pins both depend on this width, so a change to it has to reach the offset of the
  // lights as well as the canvas style. It never falls below 280.
  const width = Math.max(280, screen - 2 * spacing.lg);
  // A first guess, so that the ground can be drawn at once; onLayout replaces it with the real
  // size.
  const [town, setTown] = useState({ width: screen, height: LEAST_HEIGHT });
  // Nothing is lit before it is known what is.
  const empty = loading && !spots.length;
  // Dashes stand for an unknown count, during the first load or after an error. A reload with
  // spots in view keeps their number, and a finished load without any shows 0.
  const known = error || empty ? '--' : spots.length;
  const reading = '正在读取美食地图';
  // Gets the text during the first load alone; a refresh over spots already shown passes
  // undefined.
  useSpoken(empty ? reading : undefined);
  const links = useMapLinks();
  const focusFirst = () => actions.onSelect(spots[0]);
  // x runs over the width less one marker, so that a marker at x = 1 still ends at the right edge.
  // On a width of 328, x = 0.5 gives 0.5 * 276 = 138 as the left edge and 138 + 26 = 164, the
  // middle, as the centre of pin and light. For y = 0.5 the top is 18 + 132.5 = 150.5.
  const markers = placeSpots(spots).map(({ x, y }, index) => {
    const spot = spots[index]!;
    // Pairs by index, so placeSpots has to return one position for each spot, in the same order.
    return { spot, selected: spot === selected, x: x * (width - MARKER_WIDTH), y: 18 + y * 265 };
  });
  // Later siblings lie on top: ground, summary, canvas, then the sheet. The lights are inside the
  // ground's drawing and can't use the canvas's centring, so their group is shifted by hand: with
  // a map area of 360 and a width of 328 it starts at 16, where the canvas starts too.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<Refresh {...pull} />}
      contentContainerStyle={styles.page}
    >
      <View style={styles.head}>{head}</View>
      <View
        style={[styles.town, { minHeight: LEAST_HEIGHT + insets.bottom }]}
        onLayout={({ nativeEvent }) => setTown(nativeEvent.layout)}
      >
        <MapGround {...town}>
          <G x={(town.width - width) / 2} y={ABOVE_CANVAS}>
            <SpotLights
              lights={markers.map(({ spot, selected: on, x, y }) => ({
                key: spot.key,
                x: x + MARKER_WIDTH / 2,
                y: y + pinHeight(on),
                foods: spot.items.length,
                selected: on,
              }))}
            />
          </G>
        </MapGround>
        <Card style={styles.summary}>
          <View style={styles.words}>
            <Text strong>{`已点亮 ${known} 个地点`}</Text>
            <Text size="sm" tone="textSecondary">{`全图共 ${known} 个 · 点击标记看美食`}</Text>
          </View>
          <AppButton
            small
            label={spots.length ? '我附近' : '刷新'}
            spoken={spots.length ? '查看已点亮地点' : '刷新美食地图'}
            variant="plain"
            icon={(color) =>
              loading ? (
                <ActivityIndicator size={16} color={palette.brand} />
              ) : (
                <Icon name="crosshair" size={16} color={color} />
              )
            }
            onPress={spots.length ? focusFirst : actions.onRefresh}
          />
        </Card>
        <View style={[styles.canvas, { width }]}>
          {markers.map(({ spot, ...marker }) => (
            <SpotMarker key={spot.key} spot={spot} {...marker} onPress={() => actions.onSelect(spot)} />
          ))}
          {empty ? (
            <View role="status" aria-label={reading} style={styles.mask}>
              <ActivityIndicator size="large" color={palette.brand} />
            </View>
          ) : null}
        </View>
        <View style={[styles.end, { bottom: insets.bottom + 12 }]}>
          <AddButton label="分享公共食物" onPress={actions.onLight} style={styles.add} />
          {/* Keeps its room meanwhile, or the button above it would leave the finger. */}
          <View {...{ inert: loading }} aria-hidden={loading} style={loading && styles.hidden}>
            <Card style={styles.sheet}>
              {selected ? (
                <SpotSheet
                  spot={selected}
                  onOpen={actions.onOpen}
                  onSearchDelivery={links.searchMapFoodDelivery}
                  onNavigate={links.navigateToMapFood}
                />
              ) : (
                <DiscoverySheet
                  empty={!loading && !spots.length}
                  error={error}
                  onRefresh={actions.onRefresh}
                  onFocusFirst={focusFirst}
                  onLight={actions.onLight}
                />
              )}
            </Card>
          </View>
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * `canvas` and `end` are absolute and add nothing to the height of `town`, hence its minHeight.
 * Without box-none on `end`, the empty room beside the add button would swallow taps meant for
 * pins beneath it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  head: { paddingHorizontal: spacing.lg },
  town: { flex: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  summary: {
    position: 'absolute',
    top: 12,
    left: 12,
    right: 12,
    height: 56,
    paddingLeft: spacing.lg,
    paddingRight: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  words: { flex: 1 },
  canvas: { position: 'absolute', top: ABOVE_CANVAS, height: CANVAS_HEIGHT, alignSelf: 'center' },
  mask: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  end: { position: 'absolute', left: 12, right: 12, pointerEvents: 'box-none' },
  add: { position: 'relative', right: 0, bottom: 0, alignSelf: 'flex-end', marginRight: 4, marginBottom: 16 },
  sheet: { padding: spacing.md },
  hidden: { opacity: 0, pointerEvents: 'none' },
});

import type { PublicFoodItem } from '@velmora/client';
import type { ReactElement } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { LoadFailed } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import type { usePull } from '../../shared/views/usePull';
import { placeSpots, type FoodMapSpot } from '../foodMap';
import { DiscoverySheet } from './DiscoverySheet';
import { MapGround } from './MapGround';
import { SpotLights } from './SpotLights';
import { MARKER_WIDTH, pinHeight, SpotMarker } from './SpotMarker';
import { SpotSheet } from './SpotSheet';
import { useMapLinks } from './useMapLinks';

const HEIGHT = 480;

interface MapProps {
  /** What stands above the map and scrolls with it. */
  head: ReactElement;
  spots: FoodMapSpot[];
  selected?: FoodMapSpot;
  loading: boolean;
  /** Nothing is known of any place. */
  error: unknown;
  pull: ReturnType<typeof usePull>;
  onRefresh: () => void;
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
  const width = Math.max(280, useWindowDimensions().width - 2 * spacing.lg);
  const known = error ? '--' : spots.length;
  const links = useMapLinks();
  const focusFirst = () => actions.onSelect(spots[0]);
  const markers = placeSpots(spots).map(({ x, y }, index) => {
    const spot = spots[index]!;
    return { spot, selected: spot === selected, x: x * (width - MARKER_WIDTH), y: 18 + y * 265 };
  });
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<Refresh {...pull} />}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 100 }]}
    >
      {head}
      <View style={styles.summary}>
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
          style={[styles.near, { backgroundColor: palette.card, borderColor: palette.line }]}
        />
      </View>
      <View style={[styles.canvas, { width }]}>
        <MapGround width={width} height={HEIGHT}>
          <SpotLights
            lights={markers.map(({ spot, selected: on, x, y }) => ({
              key: spot.key,
              x: x + MARKER_WIDTH / 2,
              y: y + pinHeight(on),
              foods: spot.items.length,
              selected: on,
            }))}
          />
        </MapGround>
        {markers.map(({ spot, ...marker }) => (
          <SpotMarker key={spot.key} spot={spot} {...marker} onPress={() => actions.onSelect(spot)} />
        ))}
        {loading && !spots.length ? (
          <View role="status" aria-label="正在读取美食地图" style={styles.mask}>
            <ActivityIndicator size="large" color={palette.brand} />
          </View>
        ) : null}
        {loading ? null : (
          <Card style={styles.sheet}>
            {error ? (
              <LoadFailed title="获取美食地图失败" error={error} onRetry={actions.onRefresh} />
            ) : selected ? (
              <SpotSheet
                spot={selected}
                onOpen={actions.onOpen}
                onSearchDelivery={links.searchMapFoodDelivery}
                onNavigate={links.navigateToMapFood}
              />
            ) : (
              <DiscoverySheet empty={!spots.length} onFocusFirst={focusFirst} onLight={actions.onLight} />
            )}
          </Card>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg },
  summary: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginBottom: spacing.md },
  words: { flex: 1 },
  near: { borderWidth: 1 },
  canvas: { height: HEIGHT, borderRadius: radius.lg, overflow: 'hidden' },
  mask: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sheet: { position: 'absolute', left: 12, right: 12, bottom: 12, padding: spacing.md },
});

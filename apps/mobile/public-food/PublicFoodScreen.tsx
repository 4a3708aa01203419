/*
 * Shows the library of shared foods to signed-in users, either as a map or as a list. The mode and
 * the display decide which of two queries is in use, and its result feeds the map or the list,
 * under the same head. Filters go to the list query, the selected spot belongs to the map, and
 * both views open foods through the same function. Guests get an invitation, and no query is
 * started for them.
 */
import type { PublicFoodItem } from '@velmora/client';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useFailureAlert } from '../shared/forms/useFailureAlert';
import { useFields } from '../shared/forms/useFields';
import type { ScreenProps } from '../shared/navigation/routes';
import { useAuth } from '../shared/session/AuthProvider';
import { GuestInvitation } from '../shared/session/GuestInvitation';
import { LoadFailed } from '../shared/views/LoadStates';
import { usePull } from '../shared/views/usePull';
import { AddButton } from './AddButton';
import { Floating } from './Floating';
import { buildFoodMapSpots } from './foodMap';
import { LibraryHead, type Display } from './LibraryHead';
import { LibrarySearch } from './LibrarySearch';
import { PUBLIC_FOOD_MODES, type PublicFoodMode } from './libraryTables';
import { PublicFoodMapExperience } from './map/PublicFoodMapExperience';
import { PublicFoodEmpty } from './PublicFoodEmpty';
import { PublicFoodList } from './PublicFoodList';
import { isCampusPublicFoodItem } from './publicFoodModel';
import { useMapFoods, usePublicFoods, type LibraryFilters } from './publicFoodQueries';
import { PublicFoodSkeletonList } from './PublicFoodSkeletonList';
import { useScrollingDown } from './useScrollingDown';

export default function PublicFoodScreen(props: ScreenProps<'PublicFood'>) {
  const { isAuthenticated } = useAuth();
  return isAuthenticated ? <Library {...props} /> : <GuestInvitation text="登录后看看大家吃到的好味道" />;
}

/**
 * The starting filters. The empty-state text treats a search or the fat-loss switch as a filter,
 * but not the sort order.
 */
const everything: LibraryFilters = { sort: 'latest', search: '', forFatLoss: false };

function Library({ navigation, route }: ScreenProps<'PublicFood'>) {
  // The route's mode is checked against the known ones, and a missing or unknown value becomes
  // `all`. This runs on mount, so a later change of the param doesn't switch the mode.
  const [mode, setMode] = useState<PublicFoodMode>(
    () => PUBLIC_FOOD_MODES.find(({ key }) => key === route.params?.mode)?.key ?? 'all',
  );
  // Kept when the mode changes: someone who leaves `all` with the map open finds the map again on
  // coming back.
  const [display, setDisplay] = useState<Display>('map');
  const [filters, changeFilters] = useFields(everything);
  const { scrollingDown, onScroll } = useScrollingDown();
  // A key is stored rather than the spot, because the spots are rebuilt on each render. If a
  // refresh drops the spot, the lookup finds nothing and the selection disappears.
  const [selectedKey, setSelectedKey] = useState<string>();

  // The map exists for `all` alone; the other modes are lists, whatever `display` says.
  const withMap = mode === 'all' && display === 'map';
  // Both hooks run on every render, as hooks must, and the last argument tells each whether its
  // view is the one shown.
  const list = usePublicFoods(mode, filters, !withMap);
  const map = useMapFoods(route.key, withMap);
  const shown = withMap ? map : list;
  const pull = usePull(shown.refetch);
  useFailureAlert('获取公共食物失败', list);
  useFailureAlert('获取美食地图失败', map);

  // The keyboard and the selected spot belong to the view being left, so both are cleared. The
  // filters stay.
  const openMode = (next: PublicFoodMode) => {
    Keyboard.dismiss();
    setMode(next);
    setSelectedKey(undefined);
  };
  const open = (food: PublicFoodItem) =>
    navigation.navigate('PublicFoodDetail', { itemId: food.id, isCampus: isCampusPublicFoodItem(food) });
  const share = () =>
    navigation.navigate('PublicFoodShare', { mode: mode === 'campus' ? 'campus' : 'public' });

  // A submitted value may equal the current one. Searching "rice" twice changes no filter, so the
  // second time the list is refetched explicitly; otherwise the tap would do nothing.
  function filter(changes: Partial<LibraryFilters>) {
    const isNew = Object.entries(changes).some(
      ([key, value]) => filters[key as keyof LibraryFilters] !== value,
    );
    if (isNew) changeFilters(changes);
    else list.refetch();
  }

  // Passed as an element to whichever view is shown. The search field is added for the list in
  // `all`, since the map query takes no filters.
  const head = (
    <LibraryHead mode={mode} onMode={openMode} display={display} onDisplay={setDisplay}>
      {mode === 'all' && !withMap ? <LibrarySearch filters={filters} onChange={filter} /> : null}
    </LibraryHead>
  );
  const spots = buildFoodMapSpots(map.data ?? []);
  // What is no longer collected leaves the collection at once.
  const foods = (list.data ?? []).filter((food) => mode !== 'collections' || food.collected !== false);
  // `key={mode}` remounts the list, so each mode starts at the top. The skeleton covers the first
  // load and also a refetch with nothing to show, so a retry replaces the failure text. The map
  // gets an error only while it has no data. The add button floats over the list alone; the map
  // has `onLight` for sharing.
  return (
    <View style={styles.screen}>
      {withMap ? (
        <PublicFoodMapExperience
          head={head}
          spots={spots}
          selected={spots.find(({ key }) => key === selectedKey)}
          loading={map.isFetching}
          error={map.data ? null : map.error}
          pull={pull}
          onRefresh={map.refetch}
          onSelect={(spot) => setSelectedKey(spot?.key)}
          onOpen={open}
          onLight={share}
        />
      ) : (
        <PublicFoodList
          key={mode}
          foods={foods}
          head={head}
          empty={
            list.isPending || (list.isFetching && !list.data?.length) ? (
              <PublicFoodSkeletonList />
            ) : list.error ? (
              <LoadFailed title="获取公共食物失败" error={list.error} onRetry={list.refetch} />
            ) : (
              <PublicFoodEmpty
                mode={mode}
                filtered={filters.search !== '' || filters.forFatLoss}
                onSeeAll={() => openMode('all')}
              />
            )
          }
          latestFirst={filters.sort === 'latest' && (mode === 'all' || mode === 'campus')}
          pull={pull}
          onScroll={onScroll}
          onOpen={open}
        />
      )}
      {withMap ? null : (
        <Floating away={scrollingDown}>
          <AddButton label={mode === 'campus' ? '补充校园餐' : '分享公共食物'} onPress={share} />
        </Floating>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

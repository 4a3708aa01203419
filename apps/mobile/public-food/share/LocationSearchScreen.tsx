/*
 * Lets the user search for a place by keyword, choose a result and hand it back. `search` stores
 * the answer, from which each render derives the list and the city hint; `choose` turns a result
 * into a selection, and `confirmLocation` sends it to the screen named in `returnTo`. A new answer
 * clears the selection, so the choice belongs to the list on view.
 */
import { useMutation } from '@tanstack/react-query';
import type { LocationPoi, LocationSearchResult } from '@velmora/client';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import type { LocationSelection } from '../../shared/food/foodSharing';
import { SearchField } from '../../shared/forms/SearchField';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { EmptyList } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { LocationMap } from './LocationMap';
import { locationPromptCityFromResult, locationSelectionFromItem, placesIn } from './locationModel';
import { LocationRow } from './LocationRow';

const NO_ANSWER = '位置服务暂时没有返回结果，请换个关键词后再试。';

export default function LocationSearchScreen({ navigation, route }: ScreenProps<'LocationSearch'>) {
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const [keyword, setKeyword] = useState('');
  // Undefined until a search has succeeded, which keeps the "no results" text away before that. A
  // failed search leaves the former result and selection in place.
  const [result, setResult] = useState<LocationSearchResult>();
  // Has both coordinates whenever it is set, since `choose` lets no other place through.
  const [selection, setSelection] = useState<LocationSelection>();
  const searching = useMutation({ mutationFn: apiClient.searchLocation });

  const places = placesIn(result);
  // The same hint goes into `choose` and into the comparison in the list, so both read a result in
  // the same way.
  const cityHint = locationPromptCityFromResult(result);

  // The trim serves only to catch a blank keyword; what is sent is the text as typed.
  function search() {
    if (!keyword.trim()) {
      alert('请输入关键词', '输入商家名、食堂或地点后再搜索。', 'warning');
      return;
    }
    Keyboard.dismiss();
    // Only the latest search is heard of again.
    searching.mutate(keyword, {
      onSuccess(found) {
        setResult(found);
        // The former choice came from the list that was just replaced. Clearing it also disables
        // the button until something is chosen again.
        setSelection(undefined);
      },
      onError: (error) => tellFailure('搜索位置失败', error, NO_ANSWER),
    });
  }
  function choose(poi: LocationPoi) {
    const place = locationSelectionFromItem(poi, cityHint);
    // A result without coordinates is refused with a message, and the earlier selection stands.
    if (place.latitude !== undefined && place.longitude !== undefined) setSelection(place);
    else alert('无法使用这个位置', '这个结果没有返回经纬度，请换一个结果或手动填写位置。', 'warning');
  }
  function confirmLocation() {
    // The button is disabled without a selection; this check also narrows the type for the lines
    // below.
    if (!selection) return;
    // `merge` keeps the params which the form's route already has. Without it they would be
    // replaced by `selectedLocation` alone, and an edit would lose its `editId`.
    if (route.params?.returnTo) {
      // The form lies open below, with all that was typed.
      navigation.popTo(route.params.returnTo, { selectedLocation: selection }, { merge: true });
    } else {
      // Opened without `returnTo`, the screen has nowhere to send the place, so it names it in a
      // dialog and stays open.
      alert('已选择位置', nameOf(selection, '\n') || '位置已选中', 'success');
    }
  }

  // A row is matched by `lonlat` and not by identity, because the selection is worked out anew for
  // each row on every render. Results without an id get a key from name and index, which keeps two
  // of the same name apart.
  return (
    <View style={styles.screen}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <LocationMap place={selection} />
        <SearchField
          withButton
          busy={searching.isPending}
          value={keyword}
          onChange={setKeyword}
          onSearch={search}
          placeholder="输入商家名 / 地名搜索"
        />
        <Chosen selection={selection} />
        {places.length ? (
          <View>
            <View style={styles.title}>
              <Text strong role="heading">{`搜索结果（共 ${places.length} 个，点击选择）`}</Text>
              {places.length > 3 ? (
                <Text size="xs" tone="textSecondary">
                  下滑查看更多
                </Text>
              ) : null}
            </View>
            <Card role="radiogroup" aria-label="搜索结果">
              {places.map((poi, index) => (
                <LocationRow
                  key={poi.id || `${poi.title || poi.name}-${index}`}
                  poi={poi}
                  number={index + 1}
                  selected={
                    selection !== undefined &&
                    selection.lonlat === locationSelectionFromItem(poi, cityHint).lonlat
                  }
                  onPress={() => choose(poi)}
                />
              ))}
            </Card>
          </View>
        ) : result ? (
          <EmptyList text="没有搜索结果" hint="换个商家名、食堂名或附近地标再试。" />
        ) : null}
      </ScrollView>
      <BottomBar>
        <AppButton
          tall
          label="使用该位置"
          disabled={!selection}
          onPress={confirmLocation}
          style={styles.grow}
        />
      </BottomBar>
    </View>
  );
}

/**
 * Shows the selection in words, with a fixed text for a place that has neither name nor address,
 * so the line is never blank.
 */
function Chosen({ selection }: { selection?: LocationSelection }) {
  const palette = usePalette();
  return (
    <View style={[styles.chosen, { backgroundColor: selection ? palette.selected : palette.soft }]}>
      <Icon name="map-pin" size={20} color={selection ? palette.brandText : palette.hint} />
      <View style={styles.grow}>
        <Text size="xs" tone="textSecondary">
          当前选中
        </Text>
        <Text size="sm" tone={selection ? 'text' : 'textSecondary'} numberOfLines={3}>
          {selection ? nameOf(selection, ' ') || '已选位置' : '点击搜索结果选择位置'}
        </Text>
      </View>
    </View>
  );
}

/**
 * Leaves out a missing part together with its separator: the name 'A' without an address gives
 * just 'A'. With both missing it gives '', which both callers replace through `||`.
 */
const nameOf = ({ name, address }: LocationSelection, between: string) =>
  [name, address].filter(Boolean).join(between);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  grow: { flex: 1 },
  chosen: { flexDirection: 'row', gap: spacing.md, padding: spacing.lg, borderRadius: radius.lg },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: spacing.sm,
  },
});

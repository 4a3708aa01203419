import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  use,
  useEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ContextType,
  type ReactNode,
} from 'react';
import { BackHandler, Platform, StyleSheet, View } from 'react-native';
import { useLayerFocus } from '../device/layerFocus';
import {
  allLayers,
  dismissTopLayer,
  nextLayerId,
  putLayer,
  removeLayer,
  watchLayers,
  type Layer,
} from './layers';
import { followTouch, TapShield } from './TapShield';

/** Draws every sheet and dialog over the app, as plain views in one order. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const layers = useSyncExternalStore(watchLayers, allLayers, allLayers);
  const top = layers.filter(({ hidden }) => !hidden).at(-1);
  const covered = top !== undefined;

  useEffect(() => {
    // A browser's back button is followed elsewhere.
    if (!covered || Platform.OS === 'web') return;
    const back = BackHandler.addEventListener('hardwareBackPress', dismissTopLayer);
    return () => back.remove();
  }, [covered]);

  return (
    <View style={styles.host} onStartShouldSetResponderCapture={followTouch}>
      <Covered by={covered}>{children}</Covered>
      {layers.map((layer) => (
        <LayerView key={layer.id} layer={layer} covered={layer !== top} />
      ))}
      {/* Over what a layer shows, and over what shows again once it has gone. */}
      <TapShield key={top?.id ?? 'page'} />
    </View>
  );
}

/** What lies under a layer can't be reached, neither by touch nor by a screen reader nor by keyboard. */
function Covered({ by: covered, children }: { by: boolean; children: ReactNode }) {
  const ref = useLayerFocus({ covered, isLayer: false });
  return (
    <View
      ref={ref}
      style={styles.host}
      aria-hidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}

function LayerView({ layer, covered }: { layer: Layer; covered: boolean }) {
  const ref = useLayerFocus({ covered, isLayer: true });
  return (
    <View
      ref={ref}
      style={[StyleSheet.absoluteFill, layer.hidden && styles.hidden]}
      aria-modal={!covered}
      role="dialog"
      // On phones a label would make one button of all that is inside.
      aria-label={Platform.OS === 'web' ? layer.label : undefined}
    >
      {layer.content}
    </View>
  );
}

interface OverlayProps extends Pick<Layer, 'kind' | 'label'> {
  onDismiss: () => void;
  children: ReactNode;
}

/** Its children are drawn by the host, while this lies in the tree of the screen that opened it. */
export function Overlay({ kind, label, onDismiss, children }: OverlayProps) {
  const [id] = useState(nextLayerId);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const hidden = !useOwnScreenShown(navigation);

  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    putLayer({ id, kind, label, content, hidden, dismiss: onDismiss });
  });
  useLayoutEffect(() => () => removeLayer(id), [id]);
  return null;
}

/** Always, for what no screen has opened. */
function useOwnScreenShown(navigation: ContextType<typeof NavigationContext>) {
  const follow = (listener: () => void) => {
    const unfollow = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
    return () => unfollow.forEach((stop) => stop?.());
  };
  const isShown = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(follow, isShown, isShown);
}

const styles = StyleSheet.create({ host: { flex: 1 }, hidden: { display: 'none' } });

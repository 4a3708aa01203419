import type { ReactNode } from 'react';

export interface Layer {
  id: number;
  /** Dialogs lie over sheets, whichever was opened first. */
  kind: 'sheet' | 'dialog';
  content: ReactNode;
  /** Asked by the back button, Escape and a tap beside the layer. */
  dismiss: () => void;
}

let layers: readonly Layer[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  for (const listener of listeners) listener();
}

export const nextLayerId = () => ++lastId;
export const shownLayers = () => layers;

export function watchLayers(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function putLayer(layer: Layer) {
  if (layers.some(({ id }) => id === layer.id)) {
    return change(layers.map((shown) => (shown.id === layer.id ? layer : shown)));
  }
  const sheets = layers.filter(({ kind }) => kind === 'sheet');
  const dialogs = layers.filter(({ kind }) => kind === 'dialog');
  change(layer.kind === 'sheet' ? [...sheets, layer, ...dialogs] : [...sheets, ...dialogs, layer]);
}

export function removeLayer(id: number) {
  if (layers.some((layer) => layer.id === id)) change(layers.filter((layer) => layer.id !== id));
}

/** Says whether there was a layer to ask. */
export function dismissTopLayer() {
  const top = layers.at(-1);
  top?.dismiss();
  return top !== undefined;
}

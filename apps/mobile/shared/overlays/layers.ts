import type { ReactNode } from 'react';
import { listeners } from '../listeners';

export interface Layer {
  id: number;
  /** Dialogs lie over sheets, whichever was opened first. */
  kind: 'sheet' | 'dialog';
  /** What a screen reader calls it. */
  label: string;
  content: ReactNode;
  /** The screen it belongs to lies under another one. It keeps what was typed and comes back with its screen. */
  hidden?: boolean;
  /** Asked by the back button, Escape and a tap beside the layer. */
  dismiss: () => void;
}

let layers: readonly Layer[] = [];
let shown: readonly Layer[] = [];
let lastId = 0;
const watchers = listeners();

function change(next: readonly Layer[]) {
  layers = next;
  shown = next.filter(({ hidden }) => !hidden);
  watchers.tell();
}

export const nextLayerId = () => ++lastId;
export const allLayers = () => layers;
export const shownLayers = () => shown;

export const watchLayers = watchers.add;

export function putLayer(layer: Layer) {
  if (layers.some(({ id }) => id === layer.id)) {
    return change(layers.map((known) => (known.id === layer.id ? layer : known)));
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
  const top = shown.at(-1);
  top?.dismiss();
  return top !== undefined;
}

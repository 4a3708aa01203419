/*
 * Drives the overlay list through its exported functions and checks its order, replacement by id
 * and who gets dismissed. The list belongs to the module, not to the test, so every layer put here
 * has to be removed again.
 */
import { dismissTopLayer, nextLayerId, putLayer, removeLayer, shownLayers, type Layer } from './layers';

test('dialogs lie over sheets, and the top one is asked first', () => {
  const dismissed: string[] = [];
  const open = (kind: Layer['kind'], content: string) => {
    const id = nextLayerId();
    putLayer({ id, kind, label: content, content, dismiss: () => dismissed.push(content) });
    return id;
  };
  const contents = () => shownLayers().map(({ content }) => content);

  const dialog = open('dialog', '对话框');
  const sheet = open('sheet', '弹层');
  expect(contents()).toEqual(['弹层', '对话框']);

  putLayer({
    id: sheet,
    kind: 'sheet',
    label: '弹层',
    content: '弹层，改过',
    dismiss: () => dismissed.push('弹层'),
  });
  expect(contents()).toEqual(['弹层，改过', '对话框']);

  expect(dismissTopLayer()).toBe(true);
  // Being asked to dismiss doesn't remove a layer: without this line the dialog would be asked
  // twice.
  removeLayer(dialog);
  expect(dismissTopLayer()).toBe(true);
  removeLayer(sheet);
  expect(dismissTopLayer()).toBe(false);
  expect(dismissed).toEqual(['对话框', '弹层']);
});

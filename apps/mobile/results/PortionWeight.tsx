/*
 * Changes the weight of a food by steps of 10 g or by typing. The weight itself lives in the item
 * of the parent; only the text being typed is kept here.
 */
import { decimalText } from '@velmora/domain';
import { useState } from 'react';
import { FigureField } from '../shared/forms/FigureField';
import { Stepper } from '../shared/forms/Stepper';
import { MOST_DIGITS } from './foodDraft';
import { weighedByHand } from './packageSizes';
import { canBeLess, heavier, weighing, type ResultItem } from './resultModel';

const STEP_GRAMS = 10;

interface PortionWeightProps {
  item: ResultItem;
  onChange: (change: (item: ResultItem) => ResultItem) => void;
}

/** What the portion weighs: in steps, or typed where steps would take long. */
export function PortionWeight({ item, onChange }: PortionWeightProps) {
  const { name, weight } = item;
  // Set from the first keystroke until blur or a step. Its text may be empty, which ?? keeps on
  // show, and before holds the weight from when typing began.
  const [typed, setTyped] = useState<{ text: string; before: number }>();

  const step = (grams: number) => {
    setTyped(undefined);
    // Works on the latest item, not the rendered one, so quick taps add up.
    onChange((latest) => weighedByHand(heavier(latest, grams)));
  };
  const type = (text: string) => {
    // Keeps the first before through all keystrokes. With 150 g, clearing the field puts 150 back
    // into the item while the field stays empty; typing 2 then makes it 2, and clearing again
    // still returns to 150.
    const next = { text: decimalText(text), before: typed?.before ?? weight };
    setTyped(next);
    const grams = Number(next.text);
    // An emptied field is on its way to another number.
    onChange((latest) => (grams ? weighedByHand(weighing(latest, grams)) : weighing(latest, next.before)));
  };
  return (
    <Stepper
      tall
      less={{
        label: `减少${name}重量${STEP_GRAMS}克`,
        onPress: () => step(-STEP_GRAMS),
        disabled: !canBeLess(item),
      }}
      more={{ label: `增加${name}重量${STEP_GRAMS}克`, onPress: () => step(STEP_GRAMS) }}
    >
      <FigureField
        label={`估算重量${weight}克`}
        value={typed?.text ?? String(weight)}
        unit="g"
        inputMode="decimal"
        maxLength={MOST_DIGITS}
        selectTextOnFocus
        onChangeText={type}
        onBlur={() => setTyped(undefined)}
      />
    </Stepper>
  );
}

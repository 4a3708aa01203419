import { decimalText } from '@velmora/domain';
import { useState } from 'react';
import { FigureField } from '../shared/FigureField';
import { Stepper } from '../shared/Stepper';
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
  const [typed, setTyped] = useState<{ text: string; before: number }>();

  const step = (grams: number) => {
    setTyped(undefined);
    onChange((latest) => heavier(latest, grams));
  };
  const type = (text: string) => {
    const next = { text: decimalText(text), before: typed?.before ?? weight };
    setTyped(next);
    // An emptied field is on its way to another number.
    onChange((latest) => weighing(latest, Number(next.text) || next.before));
  };
  const leave = () => {
    setTyped(undefined);
    // Only now: choosing a size stands above, and would pull the field away under the finger.
    if (Number(typed?.text) > 0) onChange(weighedByHand);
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
        onBlur={leave}
      />
    </Stepper>
  );
}

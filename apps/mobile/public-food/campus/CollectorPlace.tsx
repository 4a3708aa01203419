/*
 * Shows the fields for a collector's place and the one directory sheet they share. The choice
 * belongs to the parent; just the level being picked is kept here. A press first checks that the
 * level above has been chosen, and a pick then passes through choose and the caller's refusal
 * before it reaches onChange.
 */
import { useState } from 'react';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { choose, type DiningChoice, type DiningLevel } from './diningChoice';
import { DirectorySheet } from './DirectorySheet';
import { PickerField } from './PickerField';

const titles = { location: '选择学校', site: '选择校区', canteen: '选择食堂' };

/**
 * Each level names the one directly above it. A location has no entry and can therefore always be
 * opened.
 */
const needs: Partial<Record<DiningLevel, { level: 'location' | 'site'; refusal: string }>> = {
  site: { level: 'location', refusal: '请先选择学校' },
  canteen: { level: 'site', refusal: '请先选择校区' },
};

interface CollectorPlaceProps {
  choice: DiningChoice;
  onChange: (choice: DiningChoice) => void;
  fields: { level: keyof typeof titles; label: string; open?: string }[];
  /** Why somebody may not choose this. */
  refusalOf?: (choice: DiningChoice, level: DiningLevel) => string | undefined;
}

/** School, campus and canteen, each chosen inside the one before it. */
export function CollectorPlace({ choice, onChange, fields, refusalOf }: CollectorPlaceProps) {
  const { alert } = useAppDialog();
  // Undefined while no level is being picked.
  const [level, setLevel] = useState<DiningLevel>();

  function open(next: DiningLevel) {
    const need = needs[next];
    if (need && !choice[need.level]) alert(need.refusal, undefined, 'warning');
    else setLevel(next);
  }
  return (
    <>
      {fields.map((field) => (
        <PickerField
          key={field.level}
          label={field.label}
          open={field.open}
          value={choice[field.level]?.name}
          onPress={() => open(field.level)}
        />
      ))}
      <DirectorySheet
        level={level}
        choice={choice}
        titles={titles}
        failed="获取校园目录失败"
        onPick={(picked, entry) => {
          // The refusal judges the choice as it would become, not as it is. A refused pick changes
          // nothing and leaves the sheet's level set, so another entry can be picked at once.
          const next = choose(choice, picked, entry);
          const refusal = refusalOf?.(next, picked);
          if (refusal) {
            alert(refusal, undefined, 'warning');
            return;
          }
          setLevel(undefined);
          onChange(next);
        }}
        onClose={() => setLevel(undefined)}
      />
    </>
  );
}

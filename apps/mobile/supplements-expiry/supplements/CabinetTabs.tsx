/*
 * Lets the user switch between the cabinet and today's records. The palette is overridden around
 * `Segments` alone, so text elsewhere keeps its colour.
 */
import { PaletteProvider, usePalette } from '../../shared/views/ColorScheme';
import { Segments } from '../../shared/views/Segments';

const TABS = [
  { key: 'cabinet', label: '补剂柜' },
  { key: 'today', label: '今日记录' },
] as const;

/**
 * Derived from `TABS`, so a tab added there widens this type too.
 */
export type CabinetTab = (typeof TABS)[number]['key'];

interface CabinetTabsProps {
  selected: CabinetTab;
  onSelect: (tab: CabinetTab) => void;
}

/** The chosen one is green here, not only strong. */
export function CabinetTabs(props: CabinetTabsProps) {
  const palette = usePalette();
  return (
    <PaletteProvider value={{ ...palette, text: palette.brandText }}>
      <Segments options={TABS} {...props} />
    </PaletteProvider>
  );
}

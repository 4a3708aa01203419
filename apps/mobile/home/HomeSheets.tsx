/*
 * Keeps which sheet is open, loads its code and draws it. `openSheet` fetches the code first and
 * only then sets the state, from which `HomeSheets` picks the component. Closing merely turns
 * `visible` off, so the content stays for the way out.
 */
import { useNavigation } from '@react-navigation/native';
import type { HomeDashboard, HomeMeal } from '@velmora/client';
import { useEffect, useState } from 'react';
import { preloadWhenIdle } from '../shared/navigation/preloadWhenIdle';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { HomeMicrosSection, MealSheets, MonthCalendar, RecordActionSheet, TargetEditor } from './lazyParts';
import { useShownDay } from './shownDay';

/**
 * Keys are the kinds of `HomeSheet`; a new kind needs an entry here and a case in `HomeSheets`.
 */
const code = { record: RecordActionSheet, targets: TargetEditor, meal: MealSheets };

type HomeSheet =
  | { kind: 'record' }
  /** The day can change behind the sheet, while a link leads elsewhere; what was typed was for this one. */
  | { kind: 'targets'; date: string; day: HomeDashboard }
  | { kind: 'meal'; meal: HomeMeal };
/** Each opening starts anew; a closed sheet is still there while it slides away. */
type OpenedSheet = HomeSheet & { opening: number; visible: boolean };

/** One sheet at a time lies over the home. */
export function useHomeSheet() {
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  const [sheet, setSheet] = useState<OpenedSheet>();
  // Does nothing if no sheet was ever opened.
  const closeSheet = () => setSheet((last) => last && { ...last, visible: false });

  useEffect(() => {
    preloadWhenIdle([RecordActionSheet, MonthCalendar, TargetEditor, MealSheets, HomeMicrosSection]);
  }, []);

  const openSheet = async (next: HomeSheet) => {
    try {
      // On failure the state is left alone, so no sheet appears and the next tap tries again.
      await code[next.kind].preload();
    } catch {
      return void alert('暂时打不开', '请检查网络后重试', 'warning');
    }
    // Loading can take a while, and the user may have gone to another page by then.
    if (!navigation.isFocused()) return;
    // Decided on the newest state, as two taps may both have been waiting: the second finds a
    // visible sheet and is dropped. After a closed sheet with `opening` 1 the next gets 2, and as
    // the `key` this mounts it afresh.
    setSheet((last) =>
      last?.visible ? last : { ...next, opening: (last?.opening ?? 0) + 1, visible: true },
    );
  };
  return { sheet, openSheet, closeSheet };
}

interface HomeSheetsProps {
  sheet?: OpenedSheet;
  onClose: () => void;
  userId: string;
}

export function HomeSheets({ sheet, onClose, userId }: HomeSheetsProps) {
  const { picked, reload } = useShownDay();
  if (!sheet) return null;
  const { opening, visible } = sheet;
  const common = { visible, onClose };
  switch (sheet.kind) {
    case 'record':
      return <RecordActionSheet key={opening} {...common} date={picked} />;
    case 'meal':
      return <MealSheets key={opening} {...common} meal={sheet.meal} />;
    case 'targets':
      // Saves and reloads for the date the sheet was opened with, whereas the record sheet follows
      // `picked`.
      return (
        <TargetEditor
          key={opening}
          {...common}
          userId={userId}
          date={sheet.date}
          day={sheet.day}
          onSaved={() => reload(sheet.date)}
        />
      );
  }
}

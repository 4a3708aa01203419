/*
 * Shows the button that leads to the day's poster. A press runs `open` through `run`:
 * `preparePoster` has to finish first, and then the sheet is mounted and made visible.
 */
import type { FoodRecord } from '@velmora/client';
import { useState } from 'react';
import { useSaving } from '../shared/forms/useSaving';
import { AppButton } from '../shared/views/AppButton';
import { Icon } from '../shared/views/Icon';
import { DailySummaryPosterSheet, preparePoster } from './poster/posters';

/** The way to the poster of a day. */
export function DayShare({ date, records }: { date: string; records: FoodRecord[] }) {
  // Three states: undefined until the first opening, so the sheet isn't mounted before it is
  // wanted; later 'closed' just turns `visible` off and leaves the sheet mounted.
  const [opened, setOpened] = useState<'open' | 'closed'>();
  const { busy, run } = useSaving('暂时打不开');
  const open = async () => {
    // When this fails, `setOpened` isn't reached and no sheet appears.
    await preparePoster(DailySummaryPosterSheet);
    setOpened('open');
  };
  return (
    <>
      <AppButton
        small
        label="分享今日饮食"
        variant="secondary"
        icon={(color) => <Icon name="share" size={16} color={color} />}
        busy={busy}
        onPress={() => run(open)}
      />
      {opened ? (
        <DailySummaryPosterSheet
          visible={opened === 'open'}
          onClose={() => setOpened('closed')}
          date={date}
          records={records}
        />
      ) : null}
    </>
  );
}

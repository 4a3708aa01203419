/*
 * Fills the body page with water: total and entry above, the day's drinks below. The total waits
 * for the summary, while the entry can be used without it.
 */
import { waterOn } from './bodyDay';
import { BodyPage } from './BodyPage';
import { WaterEntry } from './WaterEntry';
import { WaterRecords } from './WaterRecords';
import { WaterTotal } from './WaterTotal';

export function WaterPage({ date }: { date: string }) {
  return (
    <BodyPage
      kind="water"
      date={date}
      entry={(summary) => (
        <>
          {summary ? <WaterTotal {...waterOn(date, summary)} /> : null}
          <WaterEntry date={date} />
        </>
      )}
    >
      {(summary, day) => <WaterRecords date={date} day={day} {...waterOn(date, summary)} />}
    </BodyPage>
  );
}

import type { FoodRecord } from '@velmora/client';
import { useState } from 'react';
import { useLast } from '../../shared/useLast';
import { FoodRecordPosterSheet, preparePoster } from '../poster/posters';
import { RecordShareSheet } from './RecordShareSheet';

interface RecordShareProps {
  /** The meal to share; nothing is open without one. */
  record?: FoodRecord;
  onClose: () => void;
}

/** The ways to share a meal, and the poster that one of them leads to. */
export function RecordShare({ record, onClose }: RecordShareProps) {
  const shared = useLast(record);
  const [onPoster, setOnPoster] = useState<FoodRecord>();
  const poster = useLast(onPoster);

  const openPoster = async (meal: FoodRecord) => {
    await preparePoster(FoodRecordPosterSheet);
    setOnPoster(meal);
  };
  return (
    <>
      {shared ? (
        <RecordShareSheet
          visible={record !== undefined}
          onClose={onClose}
          record={shared}
          onPoster={openPoster}
        />
      ) : null}
      {poster ? (
        <FoodRecordPosterSheet
          visible={onPoster !== undefined}
          onClose={() => setOnPoster(undefined)}
          record={poster}
        />
      ) : null}
    </>
  );
}

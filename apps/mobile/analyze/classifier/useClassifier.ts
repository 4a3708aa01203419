/*
 * Uploads a picture, has it classified, and keeps the answer for the screen. The judged ref ties
 * each run to its photo: show and unmounting clear it, and a run whose photo is no longer there
 * ends silently.
 */
import type { GooseDuckChickenResult } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import type { Photo } from '../../shared/device/picker';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { uploadPhoto } from '../../shared/photos/uploadPhoto';

/** One picture and what was found out about it. Whatever comes of a picture that is gone is dropped. */
export function useClassifier() {
  const tellFailure = useTellFailure();
  const [picture, setPicture] = useState<Photo>();
  const [answer, setAnswer] = useState<GooseDuckChickenResult>();
  const [judging, setJudging] = useState(false);
  /** Whose answer is waited for. */
  const judged = useRef<Photo>(undefined);

  useEffect(
    () => () => {
      judged.current = undefined;
    },
    [],
  );

  return {
    picture,
    answer,
    judging,

    show(next?: Photo) {
      // Makes a running judge drop its result, and lets the next picture be judged without waiting
      // for it.
      judged.current = undefined;
      setPicture(next);
      setAnswer(undefined);
      setJudging(false);
    },

    async judge(photo: Photo, clue: string) {
      // One run at a time: a second tap while an answer is awaited does nothing.
      if (judged.current) return;
      judged.current = photo;
      setJudging(true);
      const isShown = () => judged.current === photo;
      try {
        const found = await classify(photo, clue);
        if (isShown()) setAnswer(found);
      } catch (error) {
        if (isShown()) tellFailure('专线识别失败', error);
      }
      // An overtaken run must not touch the flags, which may by now belong to the run of another
      // picture.
      if (!isShown()) return;
      judged.current = undefined;
      setJudging(false);
    },
  };
}

async function classify(photo: Photo, clue: string) {
  const imageUrl = await uploadPhoto(photo, 'goose-duck-chicken.jpg');
  return apiClient.classifyGooseDuckChicken({ imageUrl, additionalContext: clue });
}

/*
 * Adds, rewrites and removes the health directions that people put in their own words. Adding and
 * refreshing share writeCard, which has the server generate a card, normalizes it and passes it on
 * to the summary. Adding and removing also change which directions are selected, through select.
 * Each of the three runs in its own useOneAtATime, and their failures end up as an error in told.
 * Server calls come before the local changes that rest on them, so a failed call leaves those
 * changes undone.
 */
import type { HealthRiskCard, StatsRange } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useOneAtATime } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useSummaryChange } from '../statsQueries';
import {
  DEFAULT_FOCUS_KEYS,
  focusIdOf,
  normalizeCustomRiskCard,
  ownKey,
  type FocusOption,
} from './focusCards';
import { cardWritten, focusesKnown, focusGone } from './focusChanges';
import type { useFocusSelection } from './useFocusSelection';

interface OwnFocusesOptions {
  range: StatsRange;
  hasEnoughData: boolean;
  select: ReturnType<typeof useFocusSelection>[1];
  /** A new card is shown at once. */
  onWritten: (key: string) => void;
}

/** Directions in the person's own words: added, given a card, and removed. */
export function useOwnFocuses({ range, hasEnoughData, select, onWritten }: OwnFocusesOptions) {
  const changeSummary = useSummaryChange();
  const { alert, confirm } = useAppDialog();
  const [label, setLabel] = useState('');
  const [told, setTold] = useState<{ error?: string; notice?: string }>({});
  const forgetTold = () => setTold({});

  // Returns the text as well as storing it, because a failed refresh shows the same words in a
  // dialog.
  const tell = (fallback: string) => (failure: unknown) => {
    const error = userFacingErrorMessage(failure, fallback);
    setTold({ error });
    return error;
  };
  const adding = useOneAtATime(tell('添加 AI 关注失败'));
  const removing = useOneAtATime<string>(tell('移除自定义关注失败'));
  const refreshing = useOneAtATime<string>((failure) =>
    alert('更新失败', tell('刷新 AI 卡片失败')(failure), 'danger'),
  );

  // isShown is what changeSummary answers for this write. A refresh calls onWritten only if it is
  // true; adding doesn't look at it.
  async function writeCard(key: string, title: string) {
    const answer = await apiClient.generateCustomFocusCard(range, focusIdOf(key));
    const card = normalizeCustomRiskCard(answer?.card, key, title);
    return { card, isShown: changeSummary(range, cardWritten(card, answer ?? {})) };
  }

  function add() {
    const wanted = label.trim();
    if (!wanted) return;
    if (!hasEnoughData) {
      setTold({ error: '连续记录两天后才能添加 AI 关注。' });
      return;
    }
    adding.run(async () => {
      forgetTold();
      const { focuses = [], focus_id, already_exists } = await apiClient.addHealthFocus(wanted);
      // The server knows the direction by now, so the summary gets it before the card is
      // generated. If generating fails, the direction stays and so does the typed label.
      changeSummary(range, focusesKnown(focuses));
      // Without a focus_id the direction is looked up by its label, which must equal the trimmed
      // input exactly.
      const id = focus_id || focuses.find((focus) => focus.label === wanted)?.id;
      if (!id) throw new Error('服务端没有返回关注项标识');
      const { card } = await writeCard(ownKey(id), wanted);
      // Adding a direction that is already selected must not list its key twice.
      select((selected) => (selected.includes(card.key) ? selected : [...selected, card.key]));
      setLabel('');
      setTold({ notice: already_exists ? '已有关注的 AI 卡片已更新。' : 'AI 关注已添加。' });
    });
  }

  function refresh({ key, title = '', focus_label }: HealthRiskCard) {
    if (!focusIdOf(key)) return;
    refreshing.run(async () => {
      forgetTold();
      const { card, isShown } = await writeCard(key, focus_label || title);
      if (isShown) onWritten(card.key);
      setTold({ notice: 'AI 卡片已更新。' });
    }, key);
  }

  async function remove({ key, title }: FocusOption) {
    const id = focusIdOf(key);
    if (!id || removing.busy) return;
    const agreed = await confirm({
      title: '移除自定义关注',
      message: `确定移除「${title}」吗？`,
      kind: 'danger',
      confirmText: '移除',
    });
    if (!agreed) return;
    await removing.run(async () => {
      forgetTold();
      await apiClient.removeHealthFocus(id);
      // Removing the last selected direction brings back the defaults: ['custom:7'] without
      // 'custom:7' would be empty.
      select((selected) => {
        const rest = selected.filter((known) => known !== key);
        return rest.length ? rest : DEFAULT_FOCUS_KEYS;
      });
      changeSummary(range, focusGone(key));
      setTold({ notice: '自定义关注已移除。' });
    }, key);
  }

  return {
    label,
    // Typing clears the message about the previous attempt.
    setLabel(text: string) {
      setLabel(text);
      forgetTold();
    },
    told,
    forgetTold,
    add,
    refresh,
    remove,
    adding: adding.busy,
    removingKey: removing.busyWith,
    refreshingKey: refreshing.busyWith,
  };
}

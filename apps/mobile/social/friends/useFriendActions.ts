/*
 * Carries out friend actions: sends one to the backend, then changes the cached lists and tells
 * the result. Accepting goes straight to `take`; the others are first stored by `ask` and reach
 * `take` through `confirm`. The step object made on the way is also the mutation's variables,
 * which ties a running or failed action to its row and its question.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useBlock } from '../../shared/people/useBlock';
import type { useFeedback } from '../useFeedback';
import { doneText, type FriendAction, listsAfter, subjectOf } from './friendActions';
import type { FriendRow } from './friendsModel';
import { useFriendListsChange } from './friendsQueries';

/**
 * Blocking is left out because useBlock supplies it. Each function gets what subjectOf returns: a
 * request's id for accept, reject and cancel, the person's id for delete and unblock.
 */
const send: Record<Exclude<FriendAction, 'block'>, (subject: string) => Promise<unknown>> = {
  accept: (requestId) => apiClient.respondFriendRequest(requestId, 'accept'),
  reject: (requestId) => apiClient.respondFriendRequest(requestId, 'reject'),
  cancel: apiClient.cancelSentFriendRequest,
  delete: apiClient.deleteFriend,
  unblock: apiClient.unblockUser,
};

interface Step<Action = FriendAction> {
  action: Action;
  row: FriendRow;
}
export type AskedStep = Step<Exclude<FriendAction, 'accept'>>;

/**
 * Every use of the hook on the same query client shares this key, so `take` also sees an action
 * started elsewhere.
 */
const ACTING = ['friends', 'action'];

/** One action at a time. All but accepting are asked about first; the question stays open when one fails. */
export function useFriendActions({ tell, tellFailure }: ReturnType<typeof useFeedback>) {
  const client = useQueryClient();
  const change = useFriendListsChange();
  const block = useBlock();
  const [asked, setAsked] = useState<AskedStep>();
  const { mutate, isPending, variables, error } = useMutation({
    mutationKey: ACTING,
    mutationFn: ({ action, row }: Step) => (action === 'block' ? block : send[action])(subjectOf(row)),
    // The lists are changed before the message appears, so it never announces something the rows
    // don't show yet. The question closes only if it is still the same step; one opened in the
    // meantime stays.
    onSuccess: async (_answer, step) => {
      await change((lists) => listsAfter(step.action, step.row, lists));
      tell(doneText[step.action](step.row.name));
      setAsked((open) => (open === step ? undefined : open));
    },
    onError: (failure, { action }) => tellFailure(action === 'accept' ? '接受失败' : '操作失败', failure),
  });
  // The client is asked directly because isPending only changes with the next render. A row
  // without an id is ignored.
  const take = (step: Step) => {
    // A second tap may come before the buttons are off.
    if (subjectOf(step.row) && !client.isMutating({ mutationKey: ACTING })) mutate(step);
  };

  return {
    busy: isPending,
    /** What is being done to this row. */
    busyWith: (row: FriendRow) => (isPending && variables.row.key === row.key ? variables.action : undefined),
    asked,
    /** Why what is asked about couldn't be done. */
    failure: asked && variables === asked ? error : null,
    // Each call makes a new object, so asking again about the same row no longer equals
    // `variables`, and the earlier failure disappears.
    ask: (action: AskedStep['action'], row: FriendRow) => setAsked({ action, row }),
    forget: () => setAsked(undefined),
    confirm: () => asked && take(asked),
    accept: (row: FriendRow) => take({ action: 'accept', row }),
  };
}

export type FriendActions = ReturnType<typeof useFriendActions>;

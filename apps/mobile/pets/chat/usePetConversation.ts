import { useRef, useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { conversationOf, NEW_CONVERSATION, type Conversation } from './petChatModel';
import { useLatestConversation } from './petChatQueries';

/** The conversation on the page: the latest one until something is asked or another one is opened. */
export function usePetConversation() {
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const latest = useLatestConversation();
  const [touched, setTouched] = useState<Conversation>();
  const [opening, setOpening] = useState(false);
  // An answer that arrives late must neither replace a question asked meanwhile nor a later choice.
  const wanted = useRef<string>(undefined);

  const untouched = latest.data ?? NEW_CONVERSATION;
  const change = (next: (before: Conversation) => Conversation) =>
    setTouched((before) => next(before ?? untouched));

  const turnTo = (id?: string) => {
    wanted.current = id;
    setOpening(id !== undefined);
  };

  /** Tells whether it is open now. */
  async function open(id: string) {
    turnTo(id);
    const isWanted = () => wanted.current === id;
    try {
      const found = conversationOf(await apiClient.getPetChatSession(id));
      if (!isWanted()) return false;
      turnTo();
      if (found) setTouched(found);
      else await alert('这条对话暂无内容', '可以新建一次对话，再让伙伴继续分析。');
      return found !== undefined;
    } catch (error) {
      if (isWanted()) {
        turnTo();
        tellFailure('打开对话失败', error);
      }
      return false;
    }
  }

  return {
    conversation: touched ?? untouched,
    loading: !touched && latest.isPending,
    opening,
    open,
    /** The range stays. */
    begin() {
      turnTo();
      change(({ range }) => ({ ...NEW_CONVERSATION, range }));
    },
    change,
    /** Whatever is still being opened no longer matters. */
    stay: () => turnTo(),
    reload: async () => {
      if (latest.isError && !touched) await latest.refetch();
    },
  };
}

export type PetConversation = ReturnType<typeof usePetConversation>;

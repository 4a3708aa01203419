/*
 * Puts the pet chat together: the companion on top, the messages, the question bar, and a sheet of
 * earlier conversations. The draft, the thinking switch and the sheet's visibility live here as
 * state, while the conversation comes from usePetConversation and is handed to usePetQuestion,
 * which asks within it. The id of the bubble being answered ties the parts together: it blocks a
 * second question, turns the send button into a stop button and marks the bubble that grows.
 * Pulling the list refetches the pet, the stats and the conversation side by side.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSpoken } from '../../shared/device/useSpoken';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useTodaysPet } from '../../shared/pet/petQueries';
import { useLast } from '../../shared/useLast';
import { ChatBubble } from './ChatBubble';
import { ConversationSheet } from './ConversationSheet';
import { sourceIdOf } from './dietCardModel';
import { DietRecommendationCards } from './DietRecommendationCards';
import { guidanceFor } from './guidance';
import { MessageList } from './MessageList';
import { buildIntroMessage, isAnswered, petName } from './petChatModel';
import { useChatStats, useUsualSchool } from './petChatQueries';
import { PetStage } from './PetStage';
import { QuestionBar } from './QuestionBar';
import { useChatHeader } from './useChatHeader';
import { usePetConversation } from './usePetConversation';
import { usePetQuestion } from './usePetQuestion';

export default function PetChatScreen({ navigation, route }: ScreenProps<'PetChat'>) {
  // The route's question is read on the first render only and waits in the field to be sent; later
  // changes of the params leave the draft alone.
  const [input, setInput] = useState(route.params?.starterQuestion?.trim() ?? '');
  // Neither sending nor beginning anew resets this, so the choice holds for the following
  // questions too.
  const [closely, setClosely] = useState(false);
  const [listOpen, setListOpen] = useState(false);

  const pet = useTodaysPet();
  useFailureAlert('获取伙伴对话失败', pet, { firstToo: true });
  // Whoever can't be asked for is still there, nameless.
  const summary = pet.data ?? (pet.isError ? {} : undefined);
  const name = petName(summary);
  const chat = usePetConversation();
  const { conversation } = chat;
  const stats = useChatStats(conversation.range);
  const { schoolId, saveSchool } = useUsualSchool();
  const { answering, ask, stop } = usePetQuestion(chat, name);
  const answered = isAnswered(conversation);

  // Checks for blanks and a running answer itself, because the keyboard can send as well as the
  // button. Clearing the field first loses nothing: `input` is still the text of this render when
  // it goes to ask. That text goes on untrimmed.
  const send = () => {
    if (!input.trim() || answering) return;
    setInput('');
    ask(input, closely);
  };
  // Shared by the header and the sheet, so it closes the sheet even where that wasn't open, and
  // drops the unsent draft.
  const begin = () => {
    setInput('');
    setListOpen(false);
    chat.begin();
  };
  useChatHeader({
    name,
    listOpen,
    answering: Boolean(answering),
    onList: () => setListOpen(true),
    onNew: begin,
  });
  // The sheet stays open when the conversation couldn't be opened, so that another can be picked.
  const open = async (id: string) => {
    if (await chat.open(id)) setListOpen(false);
  };

  // Outlives `answering` itself: once the answer has ended, this id still finds its bubble, both
  // for speaking and for isNew.
  const asked = useLast(answering);
  // Gets undefined while the answer is being written, so half sentences aren't handed on to be
  // spoken; the text follows when it has ended.
  useSpoken(answering ? undefined : conversation.bubbles.find(({ id }) => id === asked)?.text);
  // The greeting is made for display alone and isn't part of the conversation, so `answered` above
  // is worked out without it.
  const bubbles = conversation.bubbles.length ? conversation.bubbles : [buildIntroMessage(name)];
  return (
    <View style={styles.page}>
      <PetStage
        summary={summary}
        name={name}
        guidance={guidanceFor({ answered, stats: stats.data, pending: chat.loading || stats.isPending })}
      />
      <MessageList
        loading={chat.loading}
        bubbles={bubbles}
        reload={() => Promise.all([pet.refetch(), stats.refetch(), chat.reload()])}
      >
        {(bubble) => (
          <ChatBubble
            bubble={bubble}
            summary={summary}
            isNew={bubble.id === asked}
            growing={bubble.id === answering}
          >
            {bubble.recommendation ? (
              <DietRecommendationCards
                result={bubble.recommendation}
                schoolId={schoolId}
                onSaveSchool={saveSchool}
                onOpen={(option) => {
                  // Undefined for a dish from outside the public library or with a blank id;
                  // pressing such a card then leads nowhere.
                  const itemId = sourceIdOf(option);
                  // Turns a missing flag into false, so the route gets a plain boolean.
                  const isCampus = option.is_campus_food === true;
                  if (itemId) navigation.navigate('PublicFoodDetail', { itemId, isCampus });
                }}
              />
            ) : null}
          </ChatBubble>
        )}
      </MessageList>
      <QuestionBar
        value={input}
        onChange={setInput}
        closely={closely}
        onCloselyChange={setClosely}
        answered={answered}
        answering={Boolean(answering)}
        onSend={send}
        onStop={stop}
      />
      <ConversationSheet
        visible={listOpen}
        current={conversation.id}
        opening={chat.opening}
        onOpen={open}
        onNew={begin}
        onClose={() => setListOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

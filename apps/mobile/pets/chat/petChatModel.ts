import type {
  DietRecommendationResult,
  PetChatMessage,
  PetChatRange,
  PetChatSession,
  PetChatSessionDetail,
  PetSummary,
} from '@velmora/client';

/** One message as the chat shows it. */
export interface PetChatBubble {
  id: string;
  role: 'user' | 'pet';
  /** Empty while an answer hasn't begun. */
  text: string;
  /** What the answer rests on, line by line. */
  clues?: string[];
  /** Hints to read, not to tap. */
  actions?: string[];
  recommendation?: DietRecommendationResult;
}

export interface Conversation {
  /** Empty until its first question has been answered. */
  id: string;
  range: PetChatRange;
  bubbles: PetChatBubble[];
}

export const NEW_CONVERSATION: Conversation = { id: '', range: 'week', bubbles: [] };

export const petName = (summary?: PetSummary) => summary?.pet?.name?.trim() || '成长伙伴';

export const buildIntroMessage = (name: string): PetChatBubble => ({
  id: 'intro',
  role: 'pet',
  text: `我是${name}。你直接说最近哪里不对劲就行，比如训练没劲、总是饿、减脂卡住，或者想知道明天怎么吃。我只看你保存过的饮食文字和营养数据，不看图片，也不会替你下诊断。`,
  actions: ['先说一个最近的困惑', '也可以直接问训练和饥饿感'],
});

let ids = 0;
export const nextId = (prefix: string) => `${prefix}_${Date.now()}_${++ids}`;

export function mapHistoryMessage({ id, role, content, message_type, meta }: PetChatMessage): PetChatBubble {
  const texts = (value: unknown) => (Array.isArray(value) ? value.map(String) : undefined);
  return {
    id: id || nextId('history'),
    role: role === 'user' ? 'user' : 'pet',
    text: content ?? '',
    clues: texts(meta?.clues),
    actions: texts(meta?.actions),
    recommendation: message_type === 'diet_recommendation' ? meta?.diet_recommendation : undefined,
  };
}

/** Nothing when it has no words that could be read. */
export function conversationOf({ session, messages = [] }: PetChatSessionDetail): Conversation | undefined {
  const bubbles = messages.map(mapHistoryMessage).filter(({ text }) => text.trim());
  if (!bubbles.length) return undefined;
  return { id: session?.id ?? '', range: session?.range_type === 'month' ? 'month' : 'week', bubbles };
}

/** Whoever speaks of a month wants the days of a month to be read. */
export const rangeOf = (question: string, usual: PetChatRange): PetChatRange =>
  /30|月|长期/.test(question) ? 'month' : usual;

export const isAnswered = ({ bubbles }: Conversation) => bubbles.some(({ role }) => role === 'pet');

export const quickQuestions = (answered: boolean) =>
  answered
    ? [
        '今天吃什么',
        '能不能只看微量元素',
        '帮我安排训练日前一天怎么吃',
        '碳水是不是偏低',
        '给我一个明天能执行的小目标',
      ]
    : [
        '今天吃什么',
        '最近训练状态下滑了，帮我找原因',
        '帮我找最该优化的一点',
        '最近总饿，是不是吃法有问题',
        '看最近 30 天规律',
      ];

/** What is changed of one message; nothing when another conversation was opened since. */
export const withBubble =
  (id: string, change: (bubble: PetChatBubble) => Partial<PetChatBubble>) =>
  (conversation: Conversation): Conversation => ({
    ...conversation,
    bubbles: conversation.bubbles.map((bubble) =>
      bubble.id === id ? { ...bubble, ...change(bubble) } : bubble,
    ),
  });

export const failedAnswer = (name: string): Partial<PetChatBubble> => ({
  text: `${name}这次没能顺利读完记录。你可以稍后再试，或先换成最近 7 天的小范围分析。`,
  clues: undefined,
  actions: ['换最近 7 天', '稍后再试'],
});

export function stoppedAnswer({ text }: PetChatBubble, name: string): Partial<PetChatBubble> {
  return text.trim()
    ? { text: `${text.trim()}\n\n（已停止生成）`, actions: ['内容未生成完整，可重新提问'] }
    : { text: `${name}已停止生成。你可以调整问题后重新发送。`, actions: ['重新发送问题'] };
}

export const sessionTitle = ({ title, last_question }: PetChatSession) =>
  title || last_question || '未命名对话';

export const sessionLine = ({ last_question, last_answer }: PetChatSession) =>
  last_question || last_answer || '饮食分析对话';

/** '05-20 12:30' */
export function sessionTime({ last_message_at, updated_at }: PetChatSession) {
  const time = (last_message_at || updated_at || '').replace('T', ' ');
  return time.length >= 16 ? time.slice(5, 16) : time;
}

import type { DietRecommendationResult } from './dietRecommendation';

export interface PetChatSession {
  id: string;
  title?: string;
  range_type?: PetChatRange;
  last_question?: string;
  last_answer?: string;
  last_message_at?: string;
  updated_at?: string;
}

/** The days that the pet reads for its answer: the last 7 or 30. */
export type PetChatRange = 'week' | 'month';

export interface PetChatMessage {
  id?: string;
  /** All but 'user' are the pet. */
  role: 'user' | 'assistant' | 'pet';
  content?: string;
  /** 'diet_recommendation' when `meta` holds one. */
  message_type?: string;
  meta?: {
    clues?: string[];
    actions?: string[];
    diet_recommendation?: DietRecommendationResult;
  };
}

export interface PetChatSessionDetail {
  session?: PetChatSession;
  /** Oldest first. */
  messages?: PetChatMessage[];
}

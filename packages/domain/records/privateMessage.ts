export interface PrivateMessage {
  id?: string;
  sender_id?: string;
  created_at?: string;
  /** 'text' when missing. */
  content_type?: 'text' | 'image' | 'system';
  content?: string;
  image_url?: string;
}

/** The messages with one person, or those of the system. */
export interface Conversation {
  /** The other person. */
  user_id: string;
  nickname?: string;
  avatar?: string;
  unread_count?: number;
  last_message?: PrivateMessage;
}

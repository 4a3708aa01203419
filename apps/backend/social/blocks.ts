import { collection } from '../server/store';

/** Belongs to the one who blocks. */
export const blocks = collection<{ blocked_user_id: string; blocked_at: string }>('blocks');

import { run } from './programs.mjs';

/** Reads the companion's book once, which takes seconds when it has changed; whoever asks later finds it ready. */
export const prepareCompanion = () => run(['--import', 'tsx', 'apps/backend/pets/chat/prepare.ts']).ended;

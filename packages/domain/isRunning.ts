const RUNNING = ['pending', 'queued', 'processing', 'running'];

/** Somebody is still at work on what has this status, or will be. */
export const isRunning = (status?: string | null) => RUNNING.includes((status ?? '').trim().toLowerCase());

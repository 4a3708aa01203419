const FAILED = ['failed', 'timed_out', 'cancelled', 'violated'];

/** Nothing will come any more of what has this status. */
export const hasFailed = (status: string) => FAILED.includes(status);

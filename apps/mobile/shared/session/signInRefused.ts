import { VelmoraApiError } from '@velmora/client';

/** The backend no longer knows the sign-in that a request came with. */
export const isSignInRefused = (error: unknown) => error instanceof VelmoraApiError && error.status === 401;

/**
 * For requests that end the sign-in they come with. Browsers send a request again whose connection broke, and so do
 * people; if the first one had arrived, the next is refused as nobody's. Then this asks whether it was done.
 */
export async function orDoneBefore<Answer>(request: Promise<Answer>, wasDone: () => Promise<boolean>) {
  try {
    return await request;
  } catch (error) {
    if (isSignInRefused(error) && (await wasDone())) return undefined;
    throw error;
  }
}

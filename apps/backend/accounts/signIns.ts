import { createHash, randomBytes } from 'node:crypto';
import type { Context, PersonalContext } from '../server/context';
import { collection } from '../server/store';
import { accounts } from './accounts';

/** One for each access token, under its hash: whoever reads the store can't sign in with it. */
const signIns = collection<{ since: string }>('sign_ins');

export function signIn(context: PersonalContext) {
  const accessToken = newToken();
  context.own(signIns).put({ id: hash(accessToken), since: context.now.toISOString() });
  return tokensFor(context, accessToken);
}

export function userOfToken(context: Context, token: string | undefined) {
  const signedIn = token ? context.all(signIns).get(hash(token)) : undefined;
  return signedIn && context.all(accounts).get(signedIn.user_id);
}

export function endSignIns(context: PersonalContext) {
  context.own(signIns).removeAll({});
}

function tokensFor(context: PersonalContext, accessToken: string) {
  // The app keeps a refresh token but never sends it, so none is remembered here.
  return { access_token: accessToken, refresh_token: newToken(), user_id: context.user.id };
}

function newToken() {
  return randomBytes(32).toString('base64url');
}

function hash(token: string) {
  return createHash('sha256').update(token).digest('hex');
}

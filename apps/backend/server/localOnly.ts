import type { IncomingMessage } from 'node:http';

const THIS_MACHINE = /^(?:localhost|127\.0\.0\.1|\[::1\])(?::\d+)?$/;

/**
 * Whether a request comes from a program on this machine. A web page opened here doesn't count: it
 * may have pointed a name of its own at this address, or send without reading the answers.
 */
export function isLocal({ socket, headers }: Pick<IncomingMessage, 'socket' | 'headers'>) {
  const { host = '', origin } = headers;
  const localPeer = /^(?:(?:::ffff:)?127\.|::1$)/.test(socket.remoteAddress ?? '');
  const localPage = origin === undefined || THIS_MACHINE.test(origin.replace(/^https?:\/\//, ''));
  return localPeer && THIS_MACHINE.test(host) && localPage;
}

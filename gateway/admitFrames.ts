import { subscribe } from 'node:diagnostics_channel';
import type { IncomingMessage } from 'node:http';

import { isStandInPath } from './middleware';

/**
 * Sandboxed frames send "Origin: null", which the development server refuses before any middleware
 * of ours is asked. Requests for the stand-ins lose that header as they come in; all others keep it.
 */
export function admitFrames(): void {
  subscribe('http.server.request.start', (message) => {
    const { headers, url = '' } = (message as { request: IncomingMessage }).request;
    // Read as the server will read it, so that "/images/../" leads nowhere else.
    const { pathname } = new URL(`http://localhost/${url.slice(1)}`);
    const isForStandIns = isStandInPath(pathname) || pathname.startsWith('/standin/');
    if (isForStandIns && headers.origin === 'null') delete headers.origin;
  });
}

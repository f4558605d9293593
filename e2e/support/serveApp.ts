import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

import type { Gateway } from '../../gateway/createGateway';
import { middleware } from '../../gateway/middleware';

import { Hold } from './Hold';
import { serveFolder } from './serveFolder';

export interface ServedApp {
  address: string;
  server: Server;
  /** Holds back a built file. `page.route` can't: it never sees the requests of sandboxed frames. */
  hold: (path: string) => Hold;
}

/** Where `npm run build` writes the browser build. */
const BUILT = path.resolve(process.env.DIST ?? 'dist');

/** A built app, with the operator's servers under the same address. */
export async function serveApp(gateway: Gateway, folder = BUILT): Promise<ServedApp> {
  const standIns = middleware(gateway);
  const files = serveFolder(folder);
  const holds = new Map<string, Hold>();
  const server = createServer((request, response) =>
    standIns(request, response, () => {
      const send = () => files(request, response);
      const hold = holds.get(request.url?.split('?')[0] ?? '');
      if (hold) hold.keep(send);
      else send();
    }),
  );
  // On a connection that it has used before, a browser would repeat a dropped request by itself.
  server.maxRequestsPerSocket = 1;
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const hold = (file: string) => holds.set(file, new Hold()).get(file)!;
  return { address: `http://localhost:${(server.address() as AddressInfo).port}`, server, hold };
}

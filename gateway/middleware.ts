import type { IncomingMessage, ServerResponse } from 'node:http';

import type { Gateway } from './createGateway';
import { Dropped, readAddress, type Request } from './exchange';

const OWN_PATHS = /^\/(gateway|activity|mall|map|chat|charter|images|pages)\//;

export const isStandInPath = (path: string): boolean => OWN_PATHS.test(path);

async function read(request: IncomingMessage): Promise<Request> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  const bytes = Buffer.concat(parts);
  return {
    ...readAddress(request.url ?? ''),
    method: request.method ?? '',
    headers: request.headers as Record<string, string>,
    body: bytes.toString(),
    bytes,
  };
}

async function respond(gateway: Gateway, request: IncomingMessage, response: ServerResponse) {
  const { status, type, body } = await gateway.handle(await read(request));
  // The captcha page reads the pixels of its picture from a frame without an origin.
  response.writeHead(status, { 'Content-Type': type, 'Access-Control-Allow-Origin': '*' });
  response.end(body);
}

/** Answers the paths of the operator's servers, and leaves all others to `next`. */
export const middleware =
  (gateway: Gateway) =>
  (request: IncomingMessage, response: ServerResponse, next: () => void): void => {
    if (!isStandInPath(request.url ?? '')) return next();
    respond(gateway, request, response).catch((error: unknown) => {
      if (!(error instanceof Dropped)) console.error(error);
      request.socket.destroy();
    });
  };

import type { ResponseEnvelope } from './envelope';
import { apiRequest, type CallOptions } from './request';

/** `options` are this call's own, and go before the endpoint's. */
export type Endpoint<Body, Data> = (
  body: Body,
  options?: CallOptions,
) => Promise<ResponseEnvelope<Data>>;

type Send = typeof apiRequest.post;

/** Declares the endpoints of one back-end service. Without a body an endpoint sends an empty record. */
export const service =
  (base: string, send: Send = apiRequest.post) =>
  <Body = void, Data = unknown>(path: string, usual?: CallOptions): Endpoint<Body, Data> =>
  (body, options) =>
    send<Data>(base + path, body ?? {}, { ...usual, ...options });

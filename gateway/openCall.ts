import { NOT_LOGGED_IN, Refusal, UNKNOWN_SESSION } from './refusal';
import type { Call, Fields, World } from './service';

/** A call as its endpoint gets it. A token that opens no session is refused at once. */
export function openCall(
  data: unknown,
  headers: Record<string, string>,
  { riders, payments, uploads, now }: World,
): Call {
  const token = headers.authtoken;
  const rider = token ? riders.bySession(token) : undefined;
  if (token && !rider) throw new Refusal(UNKNOWN_SESSION, '登录已过期，请重新登录');
  return {
    data: (data ?? {}) as Fields,
    headers,
    get rider() {
      if (!rider) throw new Refusal(NOT_LOGGED_IN, '请先登录');
      return rider;
    },
    riders,
    payments,
    uploads,
    now,
  };
}

import { store } from '@/app/store';
import { AppSystemId } from '@/utils/enums';

/** Headers that a call adds. One without a value is not sent. */
export type OwnHeaders = Record<string, string | number | null | undefined>;

/** The headers of a call. A token of its own takes the place of the session's. */
export async function sessionHeaders(own: OwnHeaders = {}): Promise<Record<string, string>> {
  const headers = own.authToken ? own : { ...own, ...(await session()) };
  const sent = Object.entries(headers).filter(([, value]) => value != null && value !== '');
  return Object.fromEntries(sent.map(([name, value]) => [name, String(value)]));
}

async function session(): Promise<OwnHeaders> {
  const authToken = await store.get('token');
  return { authToken, systemId: authToken && AppSystemId.cgbusappNew };
}

import { RequestFailure, SUCCESS, type ResponseEnvelope } from './envelope';

/** What a call gives: anything but a success counts as a failure. */
export async function dataOf<Data>(
  call: Promise<ResponseEnvelope<Data>>,
): Promise<Data | null | undefined> {
  const { code, message, data } = await call;
  if (code !== SUCCESS) throw new RequestFailure(message ?? '', code, data);
  return data;
}

import type { Gateway } from './createGateway';

const envelope = {
  version: '1.0.0',
  cityCode: '3000',
  appCode: 'hc-bus',
  actionId: '26-01-01_08-00-00__0010010000',
};

/** Calls a path of the gateway, and answers the data. */
export type Ask = <Data>(path: string, data?: object) => Promise<Data>;

/** For a test: asks the gateway what the app would, in a rider's session. A refusal is thrown. */
export const askAs =
  (gateway: Gateway, authToken: string): Ask =>
  async <Data>(path: string, data = {}) => {
    const response = await gateway.fetch(`http://localhost/gateway${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', authToken, systemId: '100002' },
      body: JSON.stringify({ ...envelope, data }),
    });
    const answer = (await response.json()) as { code: string; message: string; data: Data };
    if (answer.code !== '9000') throw new Error(`${path}: ${answer.message}`);
    return answer.data;
  };

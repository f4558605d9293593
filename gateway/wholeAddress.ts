const HOST = '{host}';

/** An address on this server that the app opens: data can't know under which host it is asked. */
export const wholeAddress = (path: string): string => HOST + path;

/** For the JSON text of an answer: fills in the host, also that of every prize's page. */
export const withHost = (host?: string) => (key: string, value: unknown) => {
  if (typeof value !== 'string') return value;
  const text = key === 'viewUrl' && value.startsWith('/') ? wholeAddress(value) : value;
  return text.replaceAll(HOST, host ? `http://${host}` : '');
};

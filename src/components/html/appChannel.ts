import { parseRecord } from '@/utils/parseRecord';

/** For the scripts of the app's own pages: their line to the screen that shows them. */

/** What to do for each action that a screen may ask for. */
export type Handlers<Message extends { action: string }> = {
  [Action in Message['action']]: (message: Extract<Message, { action: Action }>) => void;
};

interface PhoneWindow {
  ReactNativeWebView?: { postMessage(text: string): void };
}

export const tellApp = (action: string, data: unknown): void => sendToApp({ action, data });

export function sendToApp(message: object): void {
  const text = JSON.stringify(message);
  const phone = (window as PhoneWindow).ReactNativeWebView;
  if (phone) phone.postMessage(text);
  else parent.postMessage(text, '*');
}

/** A message that can't be read or carried out is dropped, and the page goes on. */
export function onAppMessage<Message extends { action: string }>(
  handlers: Handlers<Message>,
): void {
  const known: Record<string, ((message: never) => void) | undefined> = handlers;
  const receive = ({ data }: MessageEvent) => {
    const message = parseRecord<Message>(String(data));
    try {
      known[message.action ?? '']?.(message as never);
    } catch (error) {
      console.warn(`The page failed at ${message.action}`, error);
    }
  };
  // Android phones tell the document. What is on its way there passes the window first.
  window.addEventListener('message', receive, { capture: true });
}

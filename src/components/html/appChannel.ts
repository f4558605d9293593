/** For the scripts of the app's own pages: their line to the screen that shows them. */

interface PageMessage<Data = unknown> {
  action: string;
  data: Data;
}

interface PhoneWindow {
  ReactNativeWebView?: { postMessage(text: string): void };
}

export function tellApp(action: string, data: unknown): void {
  const text = JSON.stringify({ action, data });
  const phone = (window as PhoneWindow).ReactNativeWebView;
  if (phone) phone.postMessage(text);
  else parent.postMessage(text, '*');
}

/** Android phones tell the document, all others the window. */
export function onAppMessage<Data>(action: string, listener: (data: Data) => void): void {
  const receive = ({ data: text }: MessageEvent) => {
    const message = JSON.parse(String(text)) as PageMessage<Data>;
    if (message.action === action) listener(message.data);
  };
  window.addEventListener('message', receive);
  document.addEventListener('message', receive as EventListener);
}

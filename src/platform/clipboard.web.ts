import { callPhone } from './standIn/phone';

let held = '';

/** The stand-in phone has a clipboard of its own; the browser's gets the text too, if it lets us. */
function hold(text: string): boolean {
  held = text;
  navigator.clipboard?.writeText(text).catch(() => {});
  return true;
}

export const clipboard = {
  write: (text: string): Promise<boolean> =>
    callPhone<boolean>('Clipboard', 'setString', [text], hold).catch(() => false),
  read: (): Promise<string> =>
    callPhone<string>('Clipboard', 'getString', [], () => held).catch(() => ''),
};

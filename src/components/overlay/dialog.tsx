import type { ReactNode } from 'react';

import { onBackKey } from '@/platform/backKey';

import { DialogBox } from './DialogBox';
import { addLayer } from './layers';

export interface DialogButton {
  text: string;
  /** Runs once the dialog has closed. */
  onPress?: () => void | Promise<void>;
  /** The accepting one, in the brand colour. */
  primary?: boolean;
  /** The dialog stays up after a tap. */
  staysOpen?: boolean;
}

export interface Dialog {
  title?: string;
  /** A text, or whatever the box shall hold. */
  content?: ReactNode;
  /** The refusing button first. */
  buttons: DialogButton[];
  /** The back key closes it. Otherwise only its buttons do. */
  dismissible?: boolean;
}

export interface DialogHandle {
  close(): void;
}

/** Asks or tells the rider something, over whatever is on screen. */
export function showDialog({ buttons, dismissible = false, ...box }: Dialog): DialogHandle {
  const press = (button: DialogButton) => {
    if (!button.staysOpen) close();
    return button.onPress?.();
  };
  const layer = addLayer(<DialogBox {...box} buttons={buttons} onPress={press} />, { modal: true });
  const backKey = onBackKey(() => {
    if (dismissible) close();
    return true;
  });
  function close() {
    backKey.remove();
    layer.close();
  }
  return { close };
}

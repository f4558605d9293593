import type { ReactNode } from 'react';

import { DialogBox } from './DialogBox';
import { addLayer, type LayerHandle } from './layers';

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
  /** What a blind rider hears of a content that is not a text. */
  spoken?: string;
  /** The refusing button first. */
  buttons: DialogButton[];
  /** The back key closes it. Otherwise only its buttons do. */
  dismissible?: boolean;
  /** A mark in the corner closes it, too. */
  closeMark?: boolean;
  /** A tap on the dimmed screen around it. */
  onPressBeside?: () => void;
  /** Colour of the title and the accepting button, in place of the brand's. */
  accent?: string;
}

export type DialogHandle = Omit<LayerHandle, 'update'>;

/** Title and text in one: what a blind rider hears when the dialog opens. */
const spokenOf = ({ title, content, spoken }: Dialog) =>
  [title, typeof content === 'string' ? content : spoken].filter(Boolean).join('，') || '提示';

/** Asks or tells the rider something, over whatever is on screen. */
export function showDialog(dialog: Dialog): DialogHandle {
  const press = (button: DialogButton) => {
    if (!button.staysOpen) layer.close();
    return button.onPress?.();
  };
  const close = () => layer.close();
  const layer = addLayer(<DialogBox {...dialog} onPress={press} onClose={close} />, {
    label: spokenOf(dialog),
    onBack: () => dialog.dismissible && layer.close(),
  });
  return layer;
}

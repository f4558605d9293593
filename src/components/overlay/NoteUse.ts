import { createContext, type RefObject } from 'react';
import type { HostInstance } from 'react-native';

export type Control = RefObject<HostInstance | null>;

/** Each control tells its level of being used, so that a screen reader can be sent back to it. */
export const NoteUse = createContext<(control: Control) => void>(() => {});

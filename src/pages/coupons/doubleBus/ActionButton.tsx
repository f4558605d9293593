/*
 * Draws a mission's button, if it has one, and passes its action and entry to `act` when pressed.
 */
import { PillButton } from '@/components/Pill';

import type { MissionButton } from './missionButtons';
import type { Act, MissionEntry } from './useMissionActions';

interface Props {
  button?: MissionButton;
  /** What it belongs to: several buttons have the same text. */
  of?: string | null;
  entry?: MissionEntry;
  act: Act;
}

export function ActionButton({ button, of, entry, act }: Props) {
  if (!button) return null;
  const { text, tone, action } = button;
  // Without an action there is no press handler, so the button only shows its text.
  return (
    <PillButton
      text={text}
      tone={tone}
      label={of ? `${text}，${of}` : text}
      onPress={action && (() => act(action, entry))}
    />
  );
}

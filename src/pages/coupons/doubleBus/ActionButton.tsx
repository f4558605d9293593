import { PillButton } from '@/components/Pill';

import type { MissionButton } from './missionButtons';
import type { Act, Standing } from './useMissionActions';

interface Props {
  button?: MissionButton;
  /** What it belongs to: several buttons have the same text. */
  of?: string | null;
  standing?: Standing;
  act: Act;
}

export function ActionButton({ button, of, standing, act }: Props) {
  if (!button) return null;
  const { text, tone, action } = button;
  return (
    <PillButton
      text={text}
      tone={tone}
      label={of ? `${text}，${of}` : text}
      onPress={action && (() => act(action, standing))}
    />
  );
}

import { useState, type ComponentProps } from 'react';

import { TextField } from '@/components/TextField';

interface Props extends ComponentProps<typeof TextField> {
  /** Shown until the rider types something else. */
  stored?: string | null;
  onChangeText: (text: string) => void;
}

/** A field over a text of the server's. What the rider has typed outlives a reload. */
export function EditedText({ stored, onChangeText, ...props }: Props) {
  const [typed, setTyped] = useState<string>();
  const type = (text: string) => {
    setTyped(text);
    onChangeText(text);
  };
  return <TextField {...props} value={typed ?? stored ?? ''} onChangeText={type} />;
}

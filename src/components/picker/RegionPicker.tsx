import { useState } from 'react';

import { ColumnPicker } from './ColumnPicker';
import { regionTree } from './regionTree';

export type Region = [province: string, city: string, district: string];

interface Props {
  visible: boolean;
  /** The names that it opens at. For one that it does not know it stands at the first. */
  value?: readonly string[];
  /** The owner closes it. */
  onConfirm: (region: Region) => void;
  onCancel: () => void;
}

const LEVELS = ['省份', '城市', '区县'];

/** Province, city and district. The large table behind it is read when it first opens. */
export function RegionPicker({ onConfirm, ...props }: Props) {
  const [hasOpened, setHasOpened] = useState(false);
  if (props.visible && !hasOpened) setHasOpened(true);
  return (
    <ColumnPicker
      {...props}
      title="所在地区"
      names={LEVELS}
      options={hasOpened ? regionTree() : []}
      onConfirm={(chosen) => onConfirm(chosen.map(({ value }) => value) as Region)}
    />
  );
}

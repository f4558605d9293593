/*
 * Shows a boolean in words and opens a sheet to change it. The sheet works with strings, so the
 * value goes in as `true` or `false` in text and is turned back on confirmation; cancelling
 * reports nothing.
 */
import { useState } from 'react';

import { ListRow } from '@/components/ListRow';
import { ColumnPicker } from '@/components/picker/ColumnPicker';

interface Props {
  label: string;
  /**
   * Needs one option for each boolean; a `value` without a match leaves the row without words.
   */
  options: { label: string; means: boolean }[];
  value: boolean;
  onChange: (value: boolean) => void;
}

/** A row whose value is one of two, chosen on a sheet. */
export function EitherRow({ label, options, value, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ListRow
        label={label}
        value={options.find(({ means }) => means === value)?.label}
        onPress={() => setOpen(true)}
      />
      <ColumnPicker
        visible={isOpen}
        title={label}
        names={[label]}
        options={options.map((option) => ({ label: option.label, value: String(option.means) }))}
        value={[String(value)]}
        onConfirm={([chosen]) => {
          setOpen(false);
          // A confirmation that brings no choice counts as false.
          onChange(chosen?.value === String(true));
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}

export interface PickerOption {
  label: string;
  value: string;
  /** What the next column offers while this one is chosen. */
  children?: readonly PickerOption[];
}

export interface PickerColumn {
  options: readonly PickerOption[];
  /** Missing only where the column is empty. */
  chosen: PickerOption | undefined;
}

/** The columns from left to right. Each stands at its wanted value if it has it, else at its first. */
export function columnsOf(
  options: readonly PickerOption[],
  wanted: readonly (string | undefined)[],
  count: number,
): PickerColumn[] {
  if (count === 0) return [];
  const chosen = options.find(({ value }) => value === wanted[0]) ?? options[0];
  return [{ options, chosen }, ...columnsOf(chosen?.children ?? [], wanted.slice(1), count - 1)];
}

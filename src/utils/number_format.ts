const finite = (value: unknown) => (Number.isFinite(Number(value)) ? Number(value) : 0);

/** Decimals are rounded up, whole numbers to the nearest. What is no number counts as 0. */
function round(value: number, decimals: number): number {
  const unit = 10 ** decimals;
  return decimals > 0 ? Math.ceil(value * unit) / unit : Math.round(value);
}

/** 1234.5 with two decimals is 1,234.50. */
export function number_format(
  value: number | string,
  decimals: number,
  point = '.',
  separator = ',',
): string {
  const digits = Math.abs(finite(decimals));
  const [whole = '', fraction = ''] = String(round(finite(value), digits)).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, separator);
  return digits > 0 ? grouped + point + fraction.padEnd(digits, '0') : grouped;
}

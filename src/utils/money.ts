type Amount = number | string;

const fractionLength = (amount: Amount) => String(amount).split('.')[1]?.length ?? 0;

/** The digits without the point, as a whole number of units of 10^-`decimals`. */
const toUnits = (amount: Amount, decimals: number) =>
  Number(String(amount).replace('.', '')) * 10 ** (decimals - fractionLength(amount));

/** Adds amounts of money without the errors of binary fractions: 0.1 + 0.2 is 0.3. */
export function accAdd(a: Amount, b: Amount): number {
  const decimals = Math.max(fractionLength(a), fractionLength(b));
  return (toUnits(a, decimals) + toUnits(b, decimals)) / 10 ** decimals;
}

/** The difference as a text with as many decimals as the longer amount. */
export function accSub(a: Amount, b: Amount): string {
  const decimals = Math.max(fractionLength(a), fractionLength(b));
  const unit = 10 ** decimals;
  return ((Number(a) * unit - Number(b) * unit) / unit).toFixed(decimals);
}

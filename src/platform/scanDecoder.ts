/** Phones read codes by themselves. */
export function prepareScanDecoder(): void {}

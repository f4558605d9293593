/** The phone is there already. */
export function startPhone(): void {}

/** A browser keeps pictures in memory. */
export function deleteCapture(): void {}

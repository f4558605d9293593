/** Runs once, when the app's root mounts. */
export function startApp(): void {}

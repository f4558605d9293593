/** Runs a step of start-up. One that fails counts as done: an SDK must not keep the app from starting. */
export async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.warn('A step of start-up failed', error);
  }
}

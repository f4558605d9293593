/** Riders call a share off as often as not: nobody hears how it ended. */
export async function share(send: () => unknown): Promise<void> {
  try {
    await send();
  } catch {
    console.warn('Nothing was shared');
  }
}

const IN_A_ROW_MS = 1000;

/**
 * What the back key does on the app's first screen: one press only warns. The press that follows it
 * at once is left to the phone, which closes the app.
 */
export function exitOnSecondBack(isFirstScreen: () => boolean, warn: () => void): () => boolean {
  let warnedAt = -Infinity;
  return () => {
    if (!isFirstScreen()) return false;
    const elapsed = Date.now() - warnedAt;
    if (elapsed >= 0 && elapsed <= IN_A_ROW_MS) return false;
    warnedAt = Date.now();
    warn();
    return true;
  };
}

/** The record in a JSON text from outside. One that is missing or unreadable counts as empty. */
export function parseRecord<T extends object>(text: string | null | undefined): Partial<T> {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}

/*
 * Reads a packaged file's text by fetching its address.
 */
import { Asset } from 'expo-asset';

export async function assetText(module: number): Promise<string> {
  const answer = await fetch(Asset.fromModule(module).uri);
  // `fetch` resolves even for a 404, whose page would otherwise pass as the text.
  if (!answer.ok) throw new Error(`No file: ${answer.status}`);
  return answer.text();
}

import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** The text of a file that is packaged with the app. */
export async function assetText(module: number): Promise<string> {
  const { localUri, uri } = await Asset.fromModule(module).downloadAsync();
  return new File(localUri ?? uri).text();
}

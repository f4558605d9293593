import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** "refused": the album would not take it. "failed": it never became a file. */
export type SaveOutcome = 'saved' | 'refused' | 'failed';

export interface Album {
  save(base64: string, format: 'png' | 'jpeg'): Promise<SaveOutcome>;
}

const ADD_ONLY = true;

async function add(file: File): Promise<SaveOutcome> {
  if (!(await requestPermissionsAsync(ADD_ONLY, [])).granted) return 'refused';
  await Asset.create(file.uri);
  return 'saved';
}

/** The rider's photos. The app adds to them and never reads them. */
export const album: Album = {
  async save(base64, format) {
    const file = new File(Paths.cache, `${Math.floor(Math.random() * 10_000_000)}.${format}`);
    try {
      file.write(base64, { encoding: 'base64' });
    } catch (error) {
      console.warn('A picture could not be written', error);
      return 'failed';
    }
    const outcome = await add(file).catch((): SaveOutcome => 'refused');
    if (file.exists) file.delete();
    return outcome;
  },
};

import { Asset } from 'expo-asset';
import decoder from 'zxing-wasm/reader/zxing_reader.wasm';

/** Has the browser's reader of codes take its decoder from this build, not from a public server. */
export async function prepareScanDecoder(): Promise<void> {
  const { prepareZXingModule } = await import('barcode-detector');
  const { uri } = Asset.fromModule(decoder);
  prepareZXingModule({ overrides: { locateFile: () => uri } });
}

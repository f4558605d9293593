import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

import { deleteCapture } from './captures';

export type PhotoSource = 'camera' | 'library';

export interface PhotoLimits {
  /** Of the compression, from 0 to 1. */
  quality: number;
  /** Pixels. A larger photo is scaled down. */
  longestSide?: number;
}

/** A copy of the app's own, to be deleted once it has served. */
export interface Photo {
  uri: string;
  name: string;
}

export const requestCameraPermission = async (): Promise<boolean> =>
  (await ImagePicker.requestCameraPermissionsAsync()).granted;

const photoAt = (uri: string): Photo => ({ uri, name: uri.slice(uri.lastIndexOf('/') + 1) });

/** The picker can't scale. */
async function fit(asset: ImagePicker.ImagePickerAsset, limits: PhotoLimits): Promise<Photo> {
  const { uri, width, height } = asset;
  const { quality, longestSide = Infinity } = limits;
  if (Math.max(width, height) <= longestSide) return photoAt(uri);
  const size = width >= height ? { width: longestSide } : { height: longestSide };
  try {
    const scaled = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
    return photoAt((await scaled.saveAsync({ compress: quality, format: SaveFormat.JPEG })).uri);
  } finally {
    deleteCapture(uri);
  }
}

/** One photo; nothing where the rider thinks better of it. The camera needs its permission first. */
export async function pickPhoto(
  source: PhotoSource,
  limits: PhotoLimits,
): Promise<Photo | undefined> {
  const launch =
    source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: 'images',
    quality: limits.quality,
    cameraType: ImagePicker.CameraType.front,
  });
  return assets?.[0] && fit(assets[0], limits);
}

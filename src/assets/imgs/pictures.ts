import type { ImageRequireSource } from 'react-native';

import { settings } from '@/app/settings/settings';

/** The pictures that are packaged with the app. */
export const packaged = <Key extends string>(pictures: Record<Key, ImageRequireSource>) => pictures;

/** The address of a picture on the operator's image server. */
export const remote = (path: string): string => `${settings.imageServer}/img/cg_bus_app/${path}`;

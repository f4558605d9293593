/*
 * Measures the window once, at import: a later rotation or resize leaves these numbers as they
 * were.
 */
import { Dimensions, PixelRatio } from 'react-native';

const { width, height } = Dimensions.get('window');

export const screenSize = { width, height, pixelRatio: PixelRatio.get() };

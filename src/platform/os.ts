import { Platform } from 'react-native';

/**
 * Anything that is not iOS counts as Android, so callers handle two cases only.
 */
export const OS: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

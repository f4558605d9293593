import { createContext } from 'react';
import { View, type ViewProps } from 'react-native';

/** Whether a part of the screen is kept from blind riders. */
export const IsUnspoken = createContext(false);

/** Adverts and the like: screen readers and the keyboard pass them by. */
export const Unspoken = (props: ViewProps) => (
  <IsUnspoken value>
    <View {...props} aria-hidden />
  </IsUnspoken>
);

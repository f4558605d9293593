import { createContext, type PropsWithChildren } from 'react';
import { View } from 'react-native';

/** Whether a part of the screen is kept from blind riders. */
export const IsUnspoken = createContext(false);

/** Adverts and the like: screen readers and the keyboard pass them by. */
export const Unspoken = ({ children }: PropsWithChildren) => (
  <IsUnspoken value>
    <View aria-hidden>{children}</View>
  </IsUnspoken>
);

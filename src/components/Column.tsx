import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** Many things below each other, of which single ones change often. */
export const Column = ({ children }: PropsWithChildren) => <View>{children}</View>;

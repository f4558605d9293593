import type { PropsWithChildren } from 'react';

/** When one child of a flexible column changes, browsers lay out all of them anew; not so in a block. */
export const Column = ({ children }: PropsWithChildren) => <div>{children}</div>;

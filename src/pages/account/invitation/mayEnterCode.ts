import type { Binding } from '@/api/invitations';

const MAY_ENTER = 2;

/** New riders may enter the code of the friend who brought them, once. */
export const mayEnterCode = ({ invFlag }: Binding): boolean => invFlag === MAY_ENTER;

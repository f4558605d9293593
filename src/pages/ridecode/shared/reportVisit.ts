import { buryingPoint } from '@/app/buryingPoint';

/** Tells the operator that a code was shown. All ride codes count as one page. */
export const reportVisit = (): void => void buryingPoint('澈港公交拉码页面', 1);

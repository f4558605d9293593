import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { s } from '@/utils/scaleSize';

/** Marks a time as live. The picture moves by itself, so that many of them cost no work. */
export const MySignalGIF = () => <Mark source={imgs.common.signal} width={s(6)} />;

import { Gradient } from '@/components/Gradient';

/** Fills what it lies in with red that pales towards the bottom. */
export const GradientGround = () => <Gradient from="#FF4343" to="#FEDCDC" />;

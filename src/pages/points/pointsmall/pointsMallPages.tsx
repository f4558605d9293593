/*
 * Binds the shared mall screens to pointsMall, so that each can stand in the route table as a
 * component of its own.
 */
import { OrderFormScreen } from '../mall/form/OrderFormScreen';
import { MallHome } from '../mall/home/MallHome';
import type { MallScreenProps } from '../mall/Mall';
import { PaidScreen } from '../mall/pay/PaidScreen';
import { PayScreen } from '../mall/pay/PayScreen';
import { pointsMall } from './pointsMall';

// The screens that are the same in every mall.

export const PointsMall = () => <MallHome mall={pointsMall} />;

/**
 * The route's parameters become props. They are spread after mall, so a parameter of that name
 * would replace it.
 */
export const OrderForm = ({ route }: MallScreenProps<'orderForm'>) => (
  <OrderFormScreen mall={pointsMall} {...route.params} />
);

export const PayPage = ({ route }: MallScreenProps<'pay'>) => (
  <PayScreen mall={pointsMall} {...route.params} />
);

export const PaySuccess = ({ route }: MallScreenProps<'paid'>) => (
  <PaidScreen mall={pointsMall} {...route.params} />
);

import { OrderFormScreen } from '@/pages/points/mall/form/OrderFormScreen';
import { MallHome } from '@/pages/points/mall/home/MallHome';
import type { MallScreenProps } from '@/pages/points/mall/Mall';
import { OrderScreen } from '@/pages/points/mall/orders/OrderScreen';
import { useOrder } from '@/pages/points/mall/orders/useOrder';
import { PaidScreen } from '@/pages/points/mall/pay/PaidScreen';
import { PayScreen } from '@/pages/points/mall/pay/PayScreen';
import { OpeningAdvert } from '@/pages/points/parts/OpeningAdvert';
import { AdvertisingSpaceID } from '@/utils/enums';

import { staffMall } from './staffMall';

// The screens that are the same in every mall.

export const PointsMallSA = () => (
  <>
    <MallHome mall={staffMall} plainTiles />
    <OpeningAdvert locationId={AdvertisingSpaceID.staffMallModel} />
  </>
);

export const OrderFormSA = ({ route }: MallScreenProps<'orderForm'>) => (
  <OrderFormScreen mall={staffMall} {...route.params} />
);

export const PayPageSA = ({ route }: MallScreenProps<'pay'>) => (
  <PayScreen mall={staffMall} {...route.params} />
);

export const PaySuccessSA = ({ route }: MallScreenProps<'paid'>) => (
  <PaidScreen mall={staffMall} {...route.params} />
);

export const OrderDetailsSA = ({ route }: MallScreenProps<'order'>) => (
  <OrderScreen mall={staffMall} load={useOrder(route.params?.orderId)} />
);

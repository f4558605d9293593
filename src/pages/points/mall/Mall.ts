import type { ResponseEnvelope } from '@/api/envelope';
import type { orderBuild } from '@/api/mall';
import type {
  CartEntry,
  DeliveryAddress,
  MallCategory,
  MallGoods,
  MallGoodsDetail,
  MallOrder,
  MallOrderPay,
} from '@/api/mallRecords';
import type { Numeric } from '@/api/numeric';
import type { Page, PageRequest } from '@/api/page';
import { routerHelper, type RouteName, type Target } from '@/app/navigation/routerHelper';
import type { Routes, ScreenProps } from '@/app/navigation/routeTable';

/** The screens that every mall has, with their params. */
export interface MallParams {
  /** `type` 1 opens the confirmation by itself. */
  goods: { goodsId: Numeric; type?: Numeric };
  /** Where a mall has its orders under two tabs, the one to open. `waiting`: that with something to do. */
  orders: { tab: 'waiting' | 'posted' } | undefined;
  order: { orderId: Numeric };
  orderForm: { cartInfo: CartEntry[] };
  addAddress: undefined;
  editAddress: { address: DeliveryAddress };
  pay: { dataAll: MallOrder; orderPayItem: MallOrderPay };
  /** `isDefault`: it was paid with Alipay. */
  paid: { dataAll: MallOrder; orderPayItem?: MallOrderPay; isDefault?: boolean };
}

export type MallScreen = keyof MallParams;

/** An advert can open any screen, and without its params. */
export type MallScreenProps<Screen extends MallScreen> = ScreenProps<
  Partial<MallParams[Screen]> | undefined
>;

type RouteTaking<Params> = {
  [Name in RouteName]: Params extends Routes[Name] ? Name : never;
}[RouteName];

type Answer<Data> = Promise<ResponseEnvelope<Data>>;

export interface GoodsQuery {
  categoryCode: string | null;
  isRecommend: null;
  page: PageRequest;
}

/** What tells one mall from another. The shared screens name no route and no call of either. */
export interface Mall {
  title: string;
  routes: { [Screen in MallScreen]: RouteTaking<MallParams[Screen]> };
  /** Sent with the count and the list of orders. */
  section: { categoryFirst?: string };
  calls: {
    categories: () => Answer<MallCategory[]>;
    goodsList: (query: GoodsQuery) => Answer<Page<MallGoods>>;
    goods: (goodsId: Numeric) => Answer<MallGoodsDetail>;
    build: typeof orderBuild;
  };
  /** Of the home screen; the height in design units. */
  banner: { locationId: string; height: number };
}

type Go = <Screen extends MallScreen>(
  mall: Mall,
  screen: Screen,
  params: MallParams[Screen],
) => void;

/** `Mall` has made sure that the route takes these params. */
const targetOf = ({ routes }: Mall, screen: MallScreen, params: unknown) =>
  ({ name: routes[screen], params }) as Target;

export const openIn: Go = (mall, screen, params) =>
  routerHelper.navigate(targetOf(mall, screen, params));

/** For what follows an order: no way back ends at a screen that would order again. */
export const replaceIn: Go = (mall, screen, params) =>
  routerHelper.replace(targetOf(mall, screen, params));

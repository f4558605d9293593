import type { Numeric } from './numeric';

/** What the charter server answers. A `code` of 500 is a refusal, and `msg` says why. */
export interface CharterAnswer<Data = unknown> {
  code?: Numeric | null;
  msg?: string | null;
  data?: Data | null;
}

/** A way of hiring a car. Each car has its own price for it. */
export interface CharterPackage {
  id: Numeric;
  title: string;
  desc?: string | null;
  tips?: string | null;
  /** 0 within six hours, 1 longer. */
  shichang?: Numeric | null;
  /** 0 within 80 km, 1 farther. */
  licheng?: Numeric | null;
  /** Set on the phone, in the stored list. */
  selected?: '0' | '1';
}

export interface CharterCar {
  id?: Numeric;
  /** Its id towards the server. */
  car_id: Numeric;
  car_name?: string | null;
  car_type?: string | null;
  /** How many passengers, and how many pieces of luggage. */
  seats_desc?: Numeric | null;
  xinglishu?: Numeric | null;
  /** File ids of its picture and of its provider's logo. */
  imags?: Numeric | null;
  providerimage?: Numeric | null;
  provider?: string | null;
  /** Its score. */
  fenshu?: Numeric | null;
  /** 1: booked by telephone only. */
  ordertype?: Numeric | null;
  /** Package ids with their prices in yuan, as in "3-500,5-900". */
  money?: string | null;
  /** Set on the phone: the list price that a screen chose for it. */
  discount?: string;
}

export interface CharterCarGroup {
  type: string;
  ctype?: string | null;
  price?: Numeric | null;
  cars?: CharterCar[] | null;
}

export interface CharterAddress {
  /** Of a place that the search found. One picked on the map has none. */
  id?: string;
  name: string;
  /** GCJ-02: longitude, a comma, latitude. */
  location: string;
}

/** Days are YYYY-MM-DD, times HH:mm. These and the places' names read "请选择" until chosen. */
export interface CharterTrip {
  startAddress: CharterAddress;
  endAddress: CharterAddress;
  dayValue: string;
  dayTimeValue: string;
  edayValue: string;
  edayTimeValue: string;
}

export interface CharterQuestion {
  title: string;
  details?: string | null;
}

export interface CharterPassenger {
  id: Numeric;
  name?: string | null;
  phone?: string | null;
}

/** A company that invoices are made out to, and who receives them. */
export interface CharterInvoice {
  id: Numeric;
  custname?: string | null;
  custtaxno?: string | null;
  invoice_name?: string | null;
  invoice_tel?: string | null;
  invoice_addres?: string | null;
  invoice_email?: string | null;
}

export interface CharterCoupon {
  id: Numeric;
  name?: string | null;
  /** Yuan taken off. */
  discount?: Numeric | null;
  describe?: string | null;
}

/** A cost that arose on the way, such as a toll. */
export interface CharterOrderFee {
  id: Numeric;
  info?: string | null;
  money?: Numeric | null;
  /** 0 while unpaid. */
  pay_status?: Numeric | null;
}

export interface CharterOrder {
  order_id: Numeric;
  /** 0 to 7 */
  orderstatus?: Numeric | null;
  startname?: string | null;
  startxys?: string | null;
  endname?: string | null;
  endxys?: string | null;
  day?: string | null;
  eday?: string | null;
  /** The waypoints, as JSON text. */
  middlenode?: string | null;
  cars?: CharterCar | null;
  carid?: Numeric | null;
  carnum?: Numeric | null;
  /** Plate and colour of the vehicle that serves the order. */
  carname?: string | null;
  carcolor?: string | null;
  /** Id of the package. */
  baotype?: Numeric | null;
  add_time?: string | null;
  passenger?: string | null;
  remarks?: string | null;
  drivername?: string | null;
  driverremarks?: string | null;
  /** Whether the rider accepts motorway tolls: "是" or "否". */
  ishs_fee?: string | null;
  total_amount?: Numeric | null;
  pay_amount?: Numeric | null;
  order_details?: CharterOrderFee[] | null;
}

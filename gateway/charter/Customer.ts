/*
 * Defines what is kept for a customer of the charter server, and makes the two kinds of starting
 * state: an empty one, and one with a history. The history is dated back from `now`, so that one
 * trip is under way and another is finished. Its amounts and cars are written out by hand and have
 * to agree with the catalogue.
 */
import dayjs from 'dayjs';

import type {
  CharterCoupon,
  CharterInvoice,
  CharterOrder,
  CharterPassenger,
} from '../../src/api/charterRecords';

import type { Rider } from '../Riders';

import { cars } from './catalogue';

/** What the charter server keeps under a rider's id. */
export interface Customer {
  /**
   * Missing when the id on a request belongs to no known rider.
   */
  rider?: Rider;
  passengers: CharterPassenger[];
  invoices: CharterInvoice[];
  coupons: CharterCoupon[];
  /** The newest first. */
  orders: CharterOrder[];
}

/**
 * Orders keep their times as text in this form, and `expireUnpaid` reads `add_time` back from it.
 */
export const TIME = 'YYYY-MM-DD HH:mm:ss';

export const newCustomer = (rider?: Rider): Customer => ({
  rider,
  passengers: [],
  invoices: [],
  coupons: [],
  orders: [],
});

/** One who is on a trip right now, and has made another. Their ids are like nobody else's. */
export function regularCustomer(rider: Rider, now: number, place: number): Customer {
  // The trip lasts four hours and was ordered 30 hours before the moment `hoursAgo` stands for.
  // With `hoursAgo` 1 at 10:20, it runs from 09:00 to 13:00, so `now` falls inside it.
  const trip = (hoursAgo: number) => ({
    day: dayjs(now).subtract(hoursAgo, 'hour').startOf('hour').format(TIME),
    eday: dayjs(now)
      .subtract(hoursAgo - 4, 'hour')
      .startOf('hour')
      .format(TIME),
    add_time: dayjs(now)
      .subtract(hoursAgo + 30, 'hour')
      .format(TIME),
    carnum: 1,
    passenger: '林晓',
    ishs_fee: '是',
    startname: '市民中心',
    startxys: '120.001865,29.999461',
  });
  // Order and fee ids are looked up among all customers, so `place` keeps them apart: the first
  // customer gets 9002, 501 and 502, the second 9012, 511 and 512. New ids start above 10000 and
  // do not meet them.
  const underWay: CharterOrder = {
    ...trip(1),
    order_id: 9002 + 10 * place,
    orderstatus: '3',
    endname: '会展中心北馆',
    endxys: '120.019484,30.005570',
    carid: 101,
    cars: cars[0],
    baotype: 1,
    total_amount: 280,
    pay_amount: 280,
    carname: '澈A·D2068',
    carcolor: '白色',
    drivername: '周师傅',
    driverremarks: '车停在南门',
    order_details: [
      { id: 501 + 10 * place, info: '高速通行费', money: 35, pay_status: '0' },
      { id: 502 + 10 * place, info: '停车费', money: 10, pay_status: 1 },
    ],
  };
  // `carid` and `cars` must name the same car: `cars[3]` has the `car_id` 104, and its entry
  // "3-900" gives the amount for package 3.
  const finished: CharterOrder = {
    ...trip(24 * 9),
    order_id: 9001 + 10 * place,
    orderstatus: 5,
    endname: '澈港大学南门',
    endxys: '120.006218,30.013475',
    middlenode: JSON.stringify([
      { id: -1, name: '澈港博物馆', xys: '120.004456,30.000719' },
      { id: 1, name: '澈港第一中学', xys: '120.002695,30.006288' },
    ]),
    carid: '104',
    cars: cars[3],
    baotype: 3,
    total_amount: 900,
    pay_amount: 900,
    remarks: '有两件大行李',
    drivername: '陈师傅',
    order_details: null,
  };
  return {
    rider,
    passengers: [{ id: 1, name: '林晓', phone: rider.phone }],
    invoices: [
      {
        id: 3,
        custname: '澈港图书馆',
        custtaxno: '91110000MA0000000X',
        invoice_name: '林晓',
        invoice_tel: rider.phone,
        invoice_addres: '文化路8号',
        invoice_email: 'library@example.com',
      },
    ],
    coupons: [{ id: 2, name: '包车立减券', discount: 50, describe: '所有车型与套餐均可使用' }],
    orders: [underWay, finished],
  };
}

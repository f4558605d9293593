/*
 * Describes passengers, invoices and coupons as data, so that one picker and one add dialog can
 * serve them all. Each kind turns the rider's id into the parameter its operations know,
 * relation_id for passengers and userid for the others, and emits its own event with the chosen
 * record. complaintOf decides whether a typed form may be sent.
 */
import type {
  CharterAnswer,
  CharterCoupon,
  CharterInvoice,
  CharterPassenger,
} from '@/api/charterRecords';
import type { Numeric } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';

import { isEmpty } from '../server/isEmpty';
import {
  addDZInvoiceApi,
  addDZPassengerApi,
  delDZInvoiceApi,
  delDZPassengerApi,
  getCouponApi,
  getDZInvoiceApi,
  getDZPassengerApi,
  type InvoiceField,
} from '../server/operations';

export type Texts<Field extends string> = Record<Field, string>;

/** How a new record is typed in. */
export interface RecordForm<Field extends string> {
  title: string;
  /**
   * Shown in this order, which need not be the order of the checks.
   */
  inputs: { field: Field; label: string; placeholder: string; numeric?: boolean }[];
  /** In the order in which they are made. Each tells its text unless the field passes. */
  checks: [field: Field, passes: (text: string) => boolean, otherwise: string][];
  add: (rider: Numeric, texts: Texts<Field>) => Promise<CharterAnswer>;
}

/** A list of the rider's on the charter server, of which the order form needs one record. */
export interface RecordKind<Item, Field extends string = never> {
  title: string;
  load: (rider: Numeric) => Promise<CharterAnswer<Item[]>>;
  /**
   * The picker sets the first line in bold, as the heading of the row.
   */
  lines: (item: Item) => string[];
  report: (item: Item) => void;
  /**
   * Without a form the list has no add button, and without `remove` its rows can't be deleted.
   */
  form?: RecordForm<Field>;
  remove?: (rider: Numeric, ids: string) => Promise<CharterAnswer>;
}

/**
 * Eleven digits starting with 1. Nothing is trimmed, so "13800000001 " fails for its trailing
 * blank.
 */
const isTelphone = (text: string): boolean => /^1\d{10}$/.test(text);

/**
 * Stops at the first check that fails and gives its text, or undefined when all pass. A field may
 * be checked twice: an empty phone fails isFilled first, so the rider is asked to fill it in and
 * not told that its format is wrong.
 */
export const complaintOf = <Field extends string>(
  { checks }: RecordForm<Field>,
  texts: Texts<Field>,
): string | undefined => checks.find(([field, passes]) => !passes(texts[field]))?.[2];

const isFilled = (text: string) => !isEmpty(text);
/**
 * Only null and undefined leave the label bare; a 0 is printed.
 */
const line = (label: string, value?: Numeric | null) => `${label}${value ?? ''}`;

export const passengers: RecordKind<CharterPassenger, 'name' | 'phone'> = {
  title: '乘车人信息',
  load: (relation_id) => getDZPassengerApi({ relation_id }),
  lines: ({ name, phone }) => [line('姓名：', name), line('电话：', phone)],
  report: (passenger) => eventBus.emit('dzPassenger', { passenger }),
  remove: (relation_id, ids) => delDZPassengerApi({ relation_id, ids }),
  form: {
    title: '添加乘车人',
    inputs: [
      { field: 'name', label: '乘车人', placeholder: '请填写真实姓名' },
      { field: 'phone', label: '联系方式', placeholder: '请填写有效手机号', numeric: true },
    ],
    checks: [
      ['name', isFilled, '请填写乘车人！'],
      ['phone', isFilled, '请填写乘车人联系方式！'],
      ['phone', isTelphone, '联系方式格式错误！'],
    ],
    // The texts are spread in as they are, so a field's name is also the name of its request
    // parameter. Renaming one changes the request.
    add: (relation_id, texts) => addDZPassengerApi({ relation_id, ...texts }),
  },
};

/**
 * The phone is checked before the address, although its input stands below it.
 */
export const invoices: RecordKind<CharterInvoice, InvoiceField> = {
  title: '开票信息',
  load: (userid) => getDZInvoiceApi({ userid }),
  lines: (invoice) => [
    line('姓名：', invoice.invoice_name),
    line('联系电话：', invoice.invoice_tel),
    line('邮寄地址：', invoice.invoice_addres),
    line('EMAIL：', invoice.invoice_email),
    line('开票抬头：', invoice.custname),
    line('开票税号：', invoice.custtaxno),
  ],
  report: (invoice) => eventBus.emit('dzInvoice', { invoice }),
  remove: (userid, ids) => delDZInvoiceApi({ userid, ids }),
  form: {
    title: '添加开票信息',
    inputs: [
      { field: 'name', label: '姓名', placeholder: '收件人姓名' },
      { field: 'address', label: '收件地址', placeholder: '寄送发票收件人地址' },
      { field: 'tel', label: '联系方式', placeholder: '寄送发票收件人电话', numeric: true },
      { field: 'email', label: 'Email', placeholder: '电子发票收件邮箱EMAIL' },
      { field: 'custName', label: '单位名称', placeholder: '开票单位名称' },
      { field: 'custTaxNo', label: '开票税号', placeholder: '开票单位税号' },
    ],
    checks: [
      ['name', isFilled, '请填写联系人！'],
      ['tel', isFilled, '请填写联系方式！'],
      ['tel', isTelphone, '联系方式格式错误！'],
      ['address', isFilled, '请填写地址！'],
      ['email', isFilled, '请填写电子邮箱！'],
      ['custName', isFilled, '请填写开票抬头！'],
      ['custTaxNo', isFilled, '请填写开票税号！'],
    ],
    add: (userid, texts) => addDZInvoiceApi({ userid, ...texts }),
  },
};

export const coupons: RecordKind<CharterCoupon> = {
  title: '优惠券信息',
  load: (userid) => getCouponApi({ userid }),
  // A coupon named "A" with a discount of 20 reads "A 金额：20". Without a description the second
  // line is an empty text.
  lines: ({ name, discount, describe }) => [line(`${name ?? ''} 金额：`, discount), describe ?? ''],
  report: (coupon) => eventBus.emit('dzCoupon', { coupon }),
};

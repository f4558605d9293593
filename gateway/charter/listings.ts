/*
 * Serves the catalogue, the search for places, and each customer's passengers, invoices and
 * coupons. The operations work on the arrays of the customer in the call, so additions and
 * removals are there for later requests. An empty result stands for plain success, and the server
 * fills in the code and the message.
 */
import { landmarks } from '../city/landmarks';
import { toDegrees } from '../city/places';
import { stops } from '../city/plan';
import { Refusal } from '../refusal';

import { billingRules, groups, packages, questions } from './catalogue';
import type { CharterCall, Operations } from './CharterCall';

/**
 * The ids come from the position in the joined list, landmarks first, starting at B1000.
 * `location` is longitude, then latitude, with six decimals.
 */
const places = [...landmarks, ...stops].map((place, index) => {
  const { gCJ02Lng, gCJ02Lat } = toDegrees(place);
  const location = `${gCJ02Lng.toFixed(6)},${gCJ02Lat.toFixed(6)}`;
  return { id: `B${1000 + index}`, name: place.name, location, cityname: '澈港市' };
});

function searchPlaces({ fields: { keywords = '' } }: CharterCall) {
  // Every name includes the empty text, so a search without keywords gives all places.
  const pois = places.filter(({ name }) => name.includes(keywords.trim()));
  return { data: { count: String(pois.length), pois } };
}

function addPassenger({ customer, fields: { name, phone }, newId }: CharterCall) {
  // Both must match for a refusal: the same name with another phone is a new passenger.
  if (customer.passengers.some((known) => known.name === name && known.phone === phone))
    throw new Refusal('500', '该乘车人已存在');
  customer.passengers.push({ id: newId(), name, phone });
  return {};
}

function addInvoice({ customer, fields, newId }: CharterCall) {
  // The form's field names differ from those of the stored record, so they are mapped one by one.
  customer.invoices.push({
    id: newId(),
    custname: fields.custName,
    custtaxno: fields.custTaxNo,
    invoice_name: fields.name,
    invoice_tel: fields.tel,
    invoice_addres: fields.address,
    invoice_email: fields.email,
  });
  return {};
}

function remove(records: { id: unknown }[], ids = '') {
  // `ids` is expected with a comma on both sides of an id, as in ",12,". The commas keep id 1 from
  // matching there. Only the first record that matches is removed, and an absent `ids` ends in a
  // refusal.
  const index = records.findIndex(({ id }) => ids.includes(`,${id},`));
  if (index < 0) throw new Refusal('500', '记录不存在');
  records.splice(index, 1);
  return { msg: '删除成功' };
}

/** What is on offer, and the lists that a customer chooses from. */
export const listings: Operations = {
  'api/ywsj': () => ({ data: { ywflsj: packages } }),
  'api/queryInitcharterbus': () => ({ data: groups }),
  'api/jifeiguize': () => ({ data: billingRules }),
  'api/queryInitfaq': () => ({ data: questions }),
  'api/amapsearch': searchPlaces,
  'api/queryCoupon': ({ customer }) => ({ data: customer.coupons }),
  'api/querypassenger': ({ customer }) => ({ data: customer.passengers }),
  'api/addpassenger': addPassenger,
  'api/delpassenger': ({ customer, fields }) => remove(customer.passengers, fields.ids),
  'api/queryinvoice4user': ({ customer }) => ({ data: customer.invoices }),
  'api/addinvoice4user': addInvoice,
  'api/delinvoice': ({ customer, fields }) => remove(customer.invoices, fields.ids),
};

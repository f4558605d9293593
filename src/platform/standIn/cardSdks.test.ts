import { store } from '@/app/store';

import { districtCardAndroid } from '../districtCard/districtCardAndroid';
import { districtCardIos } from '../districtCard/districtCardIos';
import type { DistrictList } from '../districtCard/DistrictCardSdk';
import { metroAndroid } from '../metro/metroAndroid';
import { metroIos } from '../metro/metroIos';
import type { MetroAnswer, MetroTrip } from '../metro/MetroSdk';

import { standInModule } from './standInModule';

/** The answer of an operation that calls back. */
const of = <Answer>(operation: (done: (answer: Answer) => void) => void) => new Promise(operation);

it.each([
  ['Android', metroAndroid(standInModule('CGDTMoudle'))],
  ['iOS', metroIos(standInModule('CGMetroManager'))],
])('the metro asks for its rider, then gives code and trips on %s', async (_, metro) => {
  // Tells the metro its rider whenever it asks. The test never calls this itself: both expected
  // calls come from the SDK's side.
  const ask = jest.fn(() => metro.requestUserInfo('M1', 'm-1001', () => {}));
  metro.registerUpdateUserInfoCallBack(ask);
  expect(await of(metro.getQrCode)).toEqual({ code: '9000', data: expect.any(String) });
  expect(ask).toHaveBeenCalledTimes(2);
  const { data } = await of<MetroAnswer<MetroTrip[]>>((done) =>
    metro.getTripRecordList(2, 12, done),
  );
  expect(data).toHaveLength(1);
  // Without this the rider would still be there when the next row starts.
  metro.cleanUserInfo();
});

// The second argument shapes a failure as the platform's module does: `status` on Android,
// `errorCode` on iOS.
it.each([
  ['Android', districtCardAndroid(standInModule('XiwanBusModule', (status) => ({ status })))],
  ['iOS', districtCardIos(standInModule('XiwanBusManager', (errorCode) => ({ errorCode })))],
])('the district card wants a session, then gives code and rides on %s', async (_, card) => {
  await store.save('xiwanTkInfo', { token: 'x-1001', xiwanUserId: 'X9' });
  // No session is open yet, so `forHolder` fails with `40003`, which both adapters have to tell as
  // `status`.
  expect(await of(card.getQRBitmap)).toEqual({ status: '40003' });
  await of((done) => card.setUserInfo('x-1001', done));
  expect(await of(card.getQRBitmap)).toEqual({ status: '0', qrInfo: expect.any(String) });
  const { list } = await of<DistrictList>((done) => card.getByBusData('1', '999', done));
  // One ride for each of the four `stories` in `districtAccount`, which only a rider who has
  // ridden gets.
  expect(JSON.parse(list!)).toHaveLength(4);
  card.clearUserInfo();
});

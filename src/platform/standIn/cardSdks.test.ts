import type { DistrictCode, DistrictList } from '../districtCard/DistrictCardSdk';
import type { MetroAnswer, MetroTrip } from '../metro/MetroSdk';

let mockOS = '';
jest.mock('../os', () => ({
  get OS() {
    return mockOS;
  },
}));

/** The answer of an operation that calls back. */
const of = <Answer>(operation: (done: (answer: Answer) => void) => void) => new Promise(operation);

describe.each(['android', 'ios'])('without the real SDK, on %s', (os) => {
  beforeEach(() => {
    mockOS = os;
    jest.resetModules();
  });

  it('the metro asks for its rider, then gives a code and takes a payment', async () => {
    const { CGDTHelper } = await import('../CGDTHelper');
    CGDTHelper.registerUpdateUserInfoCallBack(() =>
      CGDTHelper.requestUserInfo('M1', 'm-1', () => {}),
    );
    const states = async () => {
      const { data } = await of<MetroAnswer<MetroTrip[]>>((done) =>
        CGDTHelper.getTripRecordList(1, 2, done),
      );
      return data?.map(({ state }) => state);
    };
    expect(await states()).toEqual([5, 2]);
    await of((done) => CGDTHelper.tripPay('M3', done));
    expect(await states()).toEqual([2, 2]);
    expect(await of(CGDTHelper.getQrCode)).toEqual({ code: '9000', data: expect.any(String) });
  });

  it('the district card wants a session, then gives a code and the rides', async () => {
    const { XiwanBusHandle } = await import('../XiwanBusHandle');
    const { store } = await import('@/app/store');
    const code = () => of<DistrictCode>(XiwanBusHandle.getQRBitmap);
    expect(await code()).toMatchObject({ status: '40003' });

    await store.save('xiwanTkInfo', { token: 'd-1', xiwanUserId: 'X9' });
    await of((done) => XiwanBusHandle.setUserInfo('d-1', done));
    expect(await code()).toEqual({ status: '0', qrInfo: expect.any(String) });
    const { list } = await of<DistrictList>((done) => XiwanBusHandle.getByBusData('1', '9', done));
    expect(JSON.parse(list!)).toHaveLength(2);
  });
});

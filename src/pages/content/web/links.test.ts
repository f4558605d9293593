/*
 * Checks which links leave the web view, in what form, and which return address is taken from a
 * pay page. The rules receive the platform as an argument, so one run covers both; the expected
 * rewrites rest on the values in settings.
 */
import { mallLinks, pageLinks, returnAddressOf, shopLinks } from './links';

/**
 * The host stands here twice to show that only its first occurrence is rewritten on iOS.
 */
const WECHAT = 'weixin://wap/pay?back=shop.example&again=shop.example';
const ALIPAY = 'alipays://start?from=alipays';
const BUSINESS = 'weixin://dl/business/?t=1';
const MAP = 'iosamap://path?dname=1';

it.each([
  [WECHAT, { opens: WECHAT }],
  [BUSINESS, { opens: BUSINESS }],
  [ALIPAY, { opens: ALIPAY }],
  [MAP, { opens: MAP, failure: '未找到高德app' }],
  ['https://www.amap.example/alipay', undefined],
  ['tel:123', undefined],
])('a page’s link %s', (address, outside) => {
  expect(pageLinks(address, 'android')).toEqual(outside);
  expect(pageLinks(address, 'ios')).toEqual(outside);
});

it('rewrites the shops’ pay links on iOS only, where the mall opens none of WeChat’s', () => {
  for (const rule of [shopLinks, mallLinks]) {
    expect(rule(WECHAT, 'android')).toEqual({ opens: WECHAT });
    expect(rule(ALIPAY, 'android')).toEqual({ opens: ALIPAY });
    expect(rule(ALIPAY, 'ios')).toEqual({ opens: 'chegangxingpay://start?from=alipays' });
    // Undefined means that the web view loads the link itself.
    expect([rule(BUSINESS, 'ios'), rule(MAP, 'android')]).toEqual([undefined, undefined]);
  }
  expect(shopLinks(WECHAT, 'ios')).toEqual({
    opens: 'weixin://wap/pay?back=app.shop.example://&again=shop.example',
  });
  // An empty object differs from undefined: the web view does not load the link, and nothing is
  // opened for it either.
  expect(mallLinks(WECHAT, 'ios')).toEqual({});
});

// The second row is split at each 'orig_url=', and only the piece after the first is used, so '=b'
// is lost. The lone % makes the decoding throw, which also ends in undefined.
it.each([
  ['https://city.example/pay?orig_url=https%3A%2F%2Fm.example%2Fa', 'https://m.example/a'],
  ['https://city.example/pay?orig_url=https://a.example/orig_url=b', 'https://a.example/'],
  ['https://city.example.evil.test/pay?orig_url=https://a.example/', undefined],
  ['https://city.example/pay?orig_url=https://a.example/%', undefined],
  ['https://city.example/pay?orig_url=javascript:alert(1)', undefined],
  ['https://city.example/pay', undefined],
])('the return address in %s', (address, back) => expect(returnAddressOf(address)).toBe(back));

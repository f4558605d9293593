import { test } from './support/test';

const session = {
  token: 't-1001-1',
  userId: 1001,
  userInfo: { id: 1001, loginName: '13800000001' },
  userOnceOpen: { time: '2025-01-01T08:00:00', agree: '1' },
} as const;

const lines = [
  ['12', '市民广场-澈港东站'],
  ['8', '澈港西站（长途客运中心）-澈港大学(东校区北门)'],
  ['24', '轮渡码头-科技园'],
  ['K1(区间)', '澈港西站-澈港东站'],
  ['31', '南街口-图书馆'],
  ['55', '湖滨公园-会展中心'],
  ['56', '湖滨公园-会展中心'],
  ['57', '湖滨公园-会展中心'],
  ['58', '湖滨公园-会展中心'],
  ['59', '湖滨公园-会展中心'],
];
const lineStatInfo = Object.fromEntries(
  lines.map(([s2eNum, s2eName], i) => [
    `${i}_0`,
    JSON.stringify({ lineUuid: `${i}_0`, s2eNum, s2eName }),
  ]),
);

for (const large of [0, 2] as const) {
  test(`shots ${large}`, async ({ page, preset, gateway }) => {
    await preset({ ...session, ADD_FONT_SISE: large, lineOutage: [{ lineUuid: '2_0' }] });
    gateway.always('/nextbus/nextbus/v2/getSideBar', {
      data: ['1-99路', '100-199路', '200-299路', '快速公交', '夜间线', '旅游专线', '社区微循环', '定制', '机场巴士', 'K线'].map(
        (lineNum) => ({ lineNum }),
      ),
    });
    gateway.always('/nextbus/nextbus/v2/getLineSideBar', { data: { lineStatInfo } });
    gateway.riders.owner.favourites.push({ objKind: '2', objId: '8_0', lineUuid: '8_0', objName: '' });
    const shot = (name: string) =>
      page.screenshot({ path: `/tmp/catalogue/${name}-${large}.png` });
    await page.goto('/');
    await page.getByRole('tab', { name: '路线' }).click();
    await page.getByText('市民广场 - 澈港东站').waitFor();
    await page.waitForTimeout(600);
    await shot('bus');
    await page.getByRole('tab', { name: '地铁' }).click();
    await page.getByText('体育中心').waitFor();
    await page.waitForTimeout(600);
    await shot('metro');
    await page.getByRole('tab', { name: '收藏' }).click();
    await page.getByRole('button', { name: '12' }).waitFor();
    await page.waitForTimeout(600);
    await shot('favourites');
  });
}

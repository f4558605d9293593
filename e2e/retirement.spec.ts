/*
 * Fills in the retirement form without a login, reads the result and then looks through the
 * tables. Along the way it leaves fields empty, lets one request fail and resets the form. The
 * gateway's list of requests shows what was really asked.
 */
import { button, goTo, says, session } from './support/rider';
import { expect, test } from './support/test';

const TIME = '/auth/retire/v1/time';

test('a rider without a login works out the retirement and looks it up', async ({
  page,
  gateway,
  preset,
}) => {
  await preset({ userOnceOpen: session.userOnceOpen });
  await page.goto('/');
  await goTo(page, '退休计算');

  await button(page, '查询').click();
  await says(page, '出生年月不能为空');
  await button(page, '出生年月，请选择').click();
  await page.getByRole('combobox', { name: '年' }).selectOption('1965年');
  await page.getByRole('combobox', { name: '月' }).selectOption('1月');
  await button(page, '确定').click();
  await button(page, '查询').click();
  await says(page, '性别及人员类型不能为空');
  await button(page, '性别及人员类型，请选择').click();
  await page.getByRole('radio', { name: '男职工' }).click();

  await button(page, '查询').click();
  const result = page.getByRole('status');
  await expect(result).toContainText(/年龄为60岁1个月.*时间为2025年02月.*月数为1个月/);
  await expect(result).toBeInViewport({ ratio: 1 });
  // Read before the failing request below. The two taps on 查询 with a field missing must have sent
  // nothing, so a single request is expected.
  const asked = gateway.requests.filter(({ path }) => path === TIME).map(({ data }) => data);
  expect(asked).toEqual([{ type: '1', year: '1965-01' }]);

  gateway.next(TIME, { code: '4001', message: '系统繁忙' });
  await button(page, '查询').click();
  await says(page, '系统繁忙');
  // A failed request leaves the earlier result standing.
  await expect(result).toContainText('60岁1个月');

  await button(page, '重置').click();
  await expect(result).toBeHidden();
  await expect(page.getByRole('button', { name: '请选择' })).toHaveCount(2);

  await goTo(page, '附表对照关系', 'link');
  const rows = page.getByRole('listitem');
  // Count and step belong together: 144 rows at a month of delay per 4 make 36 months, and 120
  // rows at one per 2 make 60.
  for (const [tab, count, step, first] of [
    ['男职工', 144, 4, '1965年01月出生，60岁1个月退休，退休时间2025年02月，延迟1个月'],
    ['55周岁', 144, 4, '1970年01月出生，55岁1个月退休，退休时间2025年02月，延迟1个月'],
    ['50周岁', 120, 2, '1975年01月出生，50岁1个月退休，退休时间2025年02月，延迟1个月'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(rows.first()).toHaveAccessibleName(first);
    await expect(rows).toHaveCount(count);
    await expect(page.getByText(`每 ${step}个月延迟1个月`)).toBeInViewport();
    await rows.last().scrollIntoViewIfNeeded();
    // The heading must still be in view with the list scrolled to its last row.
    await expect(page.getByText('延迟月数', { exact: true })).toBeInViewport();
  }
});

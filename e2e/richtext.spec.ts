/*
 * Checks texts that come from outside and are shown in a frame titled 正文. One test puts a script
 * between two links and looks at which addresses the phone was asked to open; the other drops a
 * request and loads the text again.
 */
import { openScreen } from './support/openScreen';
import { expect, test } from './support/test';
import { session } from './support/rider';

/** Tries a click of its own, and a message with whatever seal it can find. */
const SCRIPT = `<script>
document.querySelector('a').click();
const seal = /seal: '([0-9a-z.]+)'/.exec(document.head.innerHTML)?.[1];
parent.postMessage(JSON.stringify({ link: 'tel:2', seal }), '*');
</script>`;

test("only a rider's tap opens a link of a rich text", async ({ page, gateway, preset }) => {
  await preset(session);
  // The script comes after the first link, so its querySelector finds tel:1. Its message asks for
  // tel:2, and the rider taps tel:3, so each number tells who opened it.
  const content = `<p><a href="tel:1">陷阱</a></p>${SCRIPT}<p><a href="tel:3">热线</a></p>`;
  const params = { pageTitle: '通知', article: { title: '', time: '', content } };
  await openScreen(page, gateway, { name: 'ArticleDetailPage', params });
  await page.frameLocator('iframe[title="正文"]').getByRole('link', { name: '热线' }).click();

  const opened = () =>
    page.evaluate(() =>
      window.phone.calls.flatMap(({ operation, args }) =>
        operation === 'openAddress' ? args : [],
      ),
    );
  await expect.poll(opened).toEqual(['tel:3']);
});

test("an operator's text that fails to load can be asked for again", async ({
  page,
  gateway,
  preset,
}) => {
  await preset(session);
  await openScreen(page, gateway, { name: 'NursingModePage' });
  // Set after the screen has opened, so that the drop meets the text requested by the tap on 充值.
  gateway.next('/universal/richText/v1/getInfo', { dropped: true });
  await page.getByRole('button', { name: '充值' }).click();
  await expect(page.getByText('加载失败')).toBeVisible();
  await page.getByRole('button', { name: '重新加载' }).click();
  await expect(page.frameLocator('iframe[title="正文"]').getByText('钱包余额可用于')).toBeVisible();
});

/*
 * Covers both ways an opening can end: the article page, or a toast with the reason. The request
 * is mocked and the navigation is a spy, so no page really opens.
 */
import { RequestFailure } from '@/api/envelope';
import { richTextV1GetInfo } from '@/api/universal';
import { toastUtil } from '@/components/overlay/toast';

import { routerHelper } from '../navigation/routerHelper';

import { openRichText } from './openRichText';

jest.mock('@/api/universal', () => ({ richTextV1GetInfo: jest.fn() }));

const key = { name: '服务协议', module: '钱包充值', page: '服务协议' };
const open = jest.spyOn(routerHelper, 'navigateForAPI').mockReturnValue();
const toast = jest.spyOn(toastUtil, 'fail').mockReturnValue();
const beforeOpening = jest.fn();

it('opens the text as an article', async () => {
  // The time of day is dropped on the way: 08:00 on 2 January 2025 becomes 2025年01月02日.
  const data = { name: '服务协议', content: '<p>…</p>', createDate: '2025-01-02 08:00:00' };
  jest.mocked(richTextV1GetInfo).mockResolvedValue({ code: '9000', data });
  await openRichText(key, beforeOpening);
  expect(beforeOpening).toHaveBeenCalled();
  expect(open).toHaveBeenCalledWith({
    name: 'ArticleDetailPage',
    params: {
      pageTitle: '服务协议',
      article: { title: '', time: '2025年01月02日', content: '<p>…</p>' },
    },
  });
});

it('says why there is none, and stays', async () => {
  // Forgets the calls of the test above, which would otherwise fail the `not.toHaveBeenCalled`
  // checks below.
  jest.clearAllMocks();
  jest.mocked(richTextV1GetInfo).mockRejectedValue(new RequestFailure('文章不存在', '2001'));
  await openRichText(key, beforeOpening);
  expect(toast).toHaveBeenCalledWith('文章不存在');
  // A caller may close something in `beforeOpening`, so it must not run when no article follows.
  expect(beforeOpening).not.toHaveBeenCalled();
  expect(open).not.toHaveBeenCalled();
});

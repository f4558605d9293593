/*
 * Serves each rider's inbox of messages and the public notices. `message` makes the inbox entries
 * from their index, `inbox` hands them out by rider, and the read calls change `isRead` on those
 * entries, which the unread check then looks at. The notices are one fixed list for all riders.
 */
import dayjs from 'dayjs';

import type { Message, NewsEntry } from '../../src/api/universal';
import { kept } from '../kept';
import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Service } from '../service';

const MESSAGES = 23;

/** So many of the newest have not been read. */
const UNREAD = 4;

const kinds = [
  ['乘车扣款通知', '您乘坐的12路已扣款2.00元。'],
  ['充值到账通知', '您充值的50.00元已到账，祝您出行愉快。'],
  ['优惠券到期提醒', '您有一张乘车优惠券即将到期，请尽快使用。'],
] as const;

function message(_: unknown, index: number): Message {
  // The three kinds take turns. Index 4 gives the second kind, as 4 % 3 is 1, with `msgId` M5, the
  // date 2025-02-25 08:30:00 and `isRead` '1', since only indexes 0 to 3 start unread.
  const [title, content] = kinds[index % kinds.length]!;
  const createDate = dayjs('2025-03-01 08:30').subtract(index, 'day').format('YYYY-MM-DD HH:mm:ss');
  const isRead = index < UNREAD ? '0' : '1';
  return { id: index + 1, msgId: `M${index + 1}`, title, content, createDate, isRead };
}

const inbox = kept<Rider, Message[]>(() => Array.from({ length: MESSAGES }, message));

/**
 * Writes to the entries themselves, so marking a filtered list also marks the same messages in the
 * inbox.
 */
const markRead = (read: Message[]) => read.forEach((one) => (one.isRead = '1'));

const notices: NewsEntry[] = [
  {
    id: 1,
    title: '线路调整',
    content: '<p>因道路施工，12路会展中心站临时迁移50米。</p>',
    imageUrl: '',
    time: '2025-01-01 09:00:00',
    type: '运营公告',
  },
  {
    id: 2,
    title: '湖滨观光线春季开行',
    content:
      '<p>3月1日起，观光线每逢周末开行，途经<b>湖滨公园</b>、文化宫和轮渡码头。</p><p>首班&nbsp;9:00，末班&nbsp;17:30，票价2元，欢迎乘坐。</p>',
    imageUrl: 'view-1.png,view-2.png,view-3.png',
    time: '2024-12-20 15:30:00',
    type: '便民信息',
  },
];

function notice({ data }: Call): NewsEntry {
  // Compared strictly with a number: an id sent as the text "1" finds no notice and is refused.
  const found = notices.find(({ id }) => id === data.contentId);
  if (!found) throw new Refusal('4004', '公告不存在');
  return found;
}

export const messages: Service = {
  '/user/v1/getUserMsg': ({ rider, data }) =>
    pageOf(inbox(rider), { current: data.page, size: data.pageSize }),
  '/user/v1/getMsgNoRead': ({ rider }) => inbox(rider).some(({ isRead }) => isRead === '0'),
  '/user/v1/readMsg': ({ rider, data }) =>
    markRead(inbox(rider).filter(({ msgId }) => msgId === data.msgId)),
  '/user/v1/allRead': ({ rider }) => markRead(inbox(rider)),
  '/user/v2/getNewsList': () => notices,
  '/user/v2/getOneNews': notice,
};

/*
 * Takes riders' feedback and shows it back with its answers. Each rider has a history, newest
 * first, which starts with one answered entry. The list sends just the records, and the texts
 * follow when the detail of one is asked for.
 */
import dayjs from 'dayjs';

import type { FeedbackRecord, FeedbackText, FeedbackType } from '../../src/api/universal';
import { kept } from '../kept';
import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Service } from '../service';

/**
 * Ids follow the position, 1 to 6, so putting a new type anywhere but at the end renumbers those
 * after it.
 */
const types: FeedbackType[] = [
  '功能建议',
  '乘车问题',
  '支付问题',
  '线路站点',
  '服务态度',
  '其他',
].map((feedBackName, index) => ({ id: index + 1, feedBackName }));

interface Feedback {
  record: FeedbackRecord;
  /** The rider's, then the operator's. */
  texts: FeedbackText[];
}

function answered({ phone }: Rider): Feedback {
  const createTime = '2025-01-06 18:20:00';
  return {
    record: { id: 1, createTime, phone, filesUrl: '' },
    texts: [
      { createTime, feedBackName: '线路站点', content: '希望12路末班车能再晚半小时。' },
      {
        createTime: '2025-01-08 10:00:00',
        content: '<p>感谢您的建议，我们已转交线网部门研究。</p>',
      },
    ],
  };
}

/**
 * submit adds to the array it gets from here, so this must give the same array each time for the
 * same rider.
 */
const historyOf = kept((rider: Rider) => [answered(rider)]);

function submit(call: Call): void {
  const { advice, phone, filesUrl, feedBackId } = call.data;
  // The comparison is strict: feedBackId has to be a number, and "1" finds no type.
  const type = types.find(({ id }) => id === feedBackId);
  if (!type) throw new Refusal('4001', '反馈类型不存在');
  const history = historyOf(call.rider);
  const createTime = dayjs(call.now).format('YYYY-MM-DD HH:mm:ss');
  // The id is worked out before the entry goes in. With the answered entry in place, the first
  // submission gets 2.
  history.unshift({
    record: {
      id: history.length + 1,
      createTime,
      phone: String(phone),
      filesUrl: String(filesUrl),
    },
    texts: [{ createTime, feedBackName: type.feedBackName, content: String(advice) }],
  });
}

/**
 * Translates the call's page and pageSize into the names that pageOf reads.
 */
function list(call: Call) {
  const records = historyOf(call.rider).map(({ record }) => record);
  return pageOf(records, { current: call.data.page, size: call.data.pageSize });
}

export const feedback: Service = {
  '/user/v1/getFeedBackData': () => types,
  '/user/v1/submitAdvice': submit,
  '/user/v1/getUserAdvice': list,
  '/user/v1/getUserAdviceDetail': (call) =>
    historyOf(call.rider).find(({ record }) => record.id === call.data.adviceNo)?.texts,
};

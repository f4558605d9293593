/*
 * Answers a traveller's question by patterns and keywords, keeping nothing between questions. chat
 * parses the body and leaves all but thanks to answerTo, which tries a route, a line number, a
 * feature and the fares before it falls back to the help text. That order decides when a question
 * fits several of them.
 */
import type { ChatAnswer } from '../../src/api/chat';
import { lines } from '../city/plan';
import { json, text, type Answer, type Request } from '../exchange';

/** The features that a question may name, each after the other words that mean it. */
const jumps = [
  '乘车码|扫码|刷码',
  '乘车记录',
  '免密|支付管理',
  '优惠券',
  '电子客票',
  '签到|积分|vuv',
  '公交市集',
  '定制公交',
  '语音站牌',
  '畅游澈港',
  '丢了|失物招领',
  '线路收集',
  '周边优惠',
  '公交众筹',
  '数字典藏馆',
  '投诉|建议|意见反馈',
  '设置',
  '充值',
].map((words) => words.split('|'));

const FARES = `### 票价说明
- 普通线路 **2元**，一票制
- 一小时内换乘可享优惠

详见[乘车指南](https://bus.example/guide)。`;

const HELP = `您好，我可以帮您：

1. 查车，如 **12路车到哪了**
2. 规划行程，如 **去澈港东站怎么走**
3. 打开功能，如 **乘车码**、**充值**`;

function aboutLine(number: string): ChatAnswer {
  if (lines.some(({ id }) => id === number)) {
    return { type: 'bus_line', bus_line: { 公交线路: `${number}路` } };
  }
  // An unknown number is answered with the lines that do exist, as suggestions.
  const known = lines.map(({ id }) => `${id}路`).join('、');
  return { type: 'bus_line', error: `没有找到 **${number}路**，可以试试：${known}。` };
}

function answerTo(question: string): ChatAnswer {
  // 去澈港东站怎么走 names no start, so from takes its default, the current position. Without a match the
  // empty array leaves to undefined, and the next checks run.
  const [, from = '当前位置', to] = /^(?:从(.+))?[到去](.+)怎么走/.exec(question) ?? [];
  if (to) return { type: 'plan_bus_line', plan_bus_line: { 出发地点: from, 目的地: to } };
  // 12路车到哪了 gives 12; one capital letter before the digits is kept.
  const number = /([A-Z]?\d+)路/.exec(question)?.[1];
  if (number) return aboutLine(number);
  // The first row with a word in the question wins, and its last word is the answer: 丢了 leads to
  // 失物招领.
  const jump = jumps.find((words) => words.some((word) => question.includes(word)))?.at(-1);
  if (jump) return { type: 'function_jump', function_jump: { jump } };
  if (/票价|多少钱/.test(question)) return { type: 'app_question', response: FARES };
  return { type: 'general_chat', response: HELP };
}

/** The travel assistant's server, which goes by keywords. */
export function chat({ body }: Request): Answer {
  const { question } = JSON.parse(body) as { question: string };
  return question.includes('谢谢') ? text('不客气，祝您一路顺风！') : json(answerTo(question));
}

/*
 * Serves the help questions in two forms: by category, and as a tree that the bot walks from
 * parent to child. Both draw on `categories`, so a text changed there changes in both. The tree
 * starts at parent 0 with all the questions, and further branches hang on the ids given to them.
 */
import type { QuestionAiRecord } from '../../src/api/universal';
import { pageOf } from '../pageOf';
import { Fault, MALFORMED } from '../refusal';
import type { Call, Service } from '../service';

/** Questions with their answers, by category. */
const categories: Record<string, Record<string, string>> = {
  扫码乘车: {
    '如何使用乘车码？': '<p>点击首页底部的<b>乘车码</b>，上车时对准扫码口即可。</p>',
    '乘车码扫不上怎么办？':
      '<ol><li>调高屏幕亮度</li><li>刷新乘车码</li><li>距扫码口约5厘米再试</li></ol>',
    '可以帮同行的人扫码吗？': '<p>可以，请刷新乘车码后再扫一次。</p>',
    '换乘有优惠吗？': '<p>带“换乘”标记的线路，一小时内换乘可享优惠。</p>',
  },
  充值支付: {
    '如何给钱包充值？': '<p>在钱包页面点击<b>充值</b>，支持支付宝、微信和抖音支付。</p>',
    '如何开通免密支付？': '<p>进入“我的 - 支付管理”，选择支付方式并签约。</p>',
    '重复扣款了怎么办？': '<p>请在“智能助手 - 退款申请”中提交，我们会尽快核实。</p>',
    '钱包余额可以退吗？': '<p>可以，审核通过后原路退回。</p>',
  },
  账号服务: {
    '为什么需要实名认证？': '<p>根据相关规定，使用乘车码前需完成实名认证。</p>',
    '如何更换手机号？': '<p>进入“我的 - 设置”，验证后即可更换。</p>',
    '东西落在车上了怎么办？': '<p>请在首页的<b>失物招领</b>中登记。</p>',
    '如何设置到站提醒？': '<p>在线路详情中选择车站，点击<b>提醒</b>。</p>',
  },
};

/**
 * An unknown category gives an empty list and no error.
 */
const questionsOf = (category: string) =>
  Object.entries(categories[category] ?? {}).map(([title, content]) => ({ title, content }));

/**
 * The ids run through all categories in the order written, so the fifth question, the first on
 * payment, has id 5. The tree refers to these positions: a question put in before them moves its
 * branches to other questions, and the ids must stay clear of 101 and 102.
 */
const top: QuestionAiRecord[] = Object.keys(categories)
  .flatMap(questionsOf)
  .map((question, index) => ({ id: index + 1, ...question }));

/** The bot's tree, by the id of each parent. */
const tree: Record<string, QuestionAiRecord[]> = {
  0: top,
  1: [
    { id: 101, title: '没有网络能扫码吗？', content: '乘车码需要联网刷新，请在上车前打开。' },
    { id: 102, title: '其他乘车问题', content: '' },
  ],
  102: top.slice(1, 4),
};

function branch({ data: { parentId, current, size } }: Call) {
  // All three must come as text. A number, or a field left out, is answered with a `Fault` and not
  // with an empty page.
  if ([parentId, current, size].some((value) => typeof value !== 'string')) {
    throw new Fault(MALFORMED, '请求格式错误：参数须为文本');
  }
  // A question without a branch gives an empty page, as does an unknown parent.
  return pageOf(tree[String(parentId)] ?? [], { current: Number(current), size: Number(size) });
}

export const questions: Service = {
  '/user/v1/getQuestionType': () =>
    Object.keys(categories).map((name, index) => ({ id: index + 1, name })),
  '/user/v1/getQuestion': ({ data }) =>
    pageOf(questionsOf(String(data.type)), { current: data.pageNum, size: data.pageSize }).records,
  '/questionAi/v1/getQuestion': branch,
};

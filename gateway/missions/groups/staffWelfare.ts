/*
 * Offers staff five care packages as missions, of which each person can order one. The rows of
 * sets are mapped into missions, and the group's hooks do the rest: they refuse a further order,
 * mark an accepted one as taken at once, and change the status given for untouched packages after
 * an order.
 */
import type { GroupData, MissionData } from '../GroupData';
import { RUN } from '../Ledger';
import { Refusal } from '../../refusal';

const NOT_OPEN = -1;

const sets: [name: string, picture: string, price: number, contents: Record<string, string>][] = [
  ['清凉一夏套装', 'cup', 168, { 水杯: '双层隔热随行杯，500毫升', 茶饮: '菊花决明子茶，20包' }],
  ['风雨同行套装', 'umbrella', 158, { 雨具: '晴雨两用自动伞', 防晒: '冰丝防晒袖套，两副' }],
  ['轻松通勤套装', 'bag', 188, { 背包: '防泼水通勤包，可放14英寸电脑', 卡套: '真皮工牌卡套' }],
  ['书香生活套装', 'book', 138, { 图书: '《澈港公交七十年》', 文具: '线路图笔记本与签字笔' }],
  ['阖家安康套装', 'gift', 198, { 粮油: '五常大米5千克，菜籽油1.8升', 干果: '每日坚果，15袋' }],
];

/**
 * Ids follow the order of the rows, so moving a row changes which package an id means. Each
 * picture name gives three files: cup becomes cup.svg, cup-2.svg and cup-5.svg.
 */
const missions = sets.map(([missionName, picture, price, contents], at): MissionData => ({
  missionId: 7601 + at,
  missionCode: 'baseMis',
  missionName,
  pictures: ['', '-2', '-5'].map((colour) => `/images/things/${picture}${colour}.svg`),
  codeDicJs: {
    price,
    detailList: Object.entries(contents).map(([pType, desc]) => ({ pType, desc })),
  },
  reachDesc: `<p>${missionName}由集团工会统一采购，免费发放给在职员工。</p>`,
}));

/** Its white list is the staff mall's, too. */
export const staffWelfare: GroupData = {
  groupCode: 76,
  groupName: '员工关怀',
  groupRoleDesc:
    '<p>1. 每位在职员工可免费预订一份爱心包。</p><p>2. 预订后不可更改；逾期未预订的，由系统自动分配。</p>',
  settings: {
    tital: '感谢每一位公交人的坚守。集团为大家准备了五款爱心包，请选择您最喜欢的一款。',
    dayDesc: '预订时间：即日起至本月底',
    overDay: '预订截止后统一发放',
  },
  whiteList: {
    13800000003: {
      operator: '周安',
      phone: '13800000003',
      companyOne: '公交一公司',
      companyTwo: '第三车队',
    },
  },
  missions,

  judge({ records }) {
    // One record is enough to refuse, whichever package it was for.
    if (records.length > 0) throw new Refusal('3107', '每人只能预定一份');
  },
  // These missions carry no prizes to take, so the record skips that step.
  onDone: (record) => void (record.runStatus = RUN.taken),
  // Once an order exists, this gives -1 instead of the open status.
  untouchedStatus: (records) => (records.length > 0 ? NOT_OPEN : RUN.open),
};

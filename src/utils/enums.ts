/** Code → label. A code without a row has no label: each caller decides what it shows instead. */
type Labels = Readonly<Record<string, string>>;

/** How a ride or a purchase was paid. */
export const payMethodobj: Labels = {
  1: '一元车票',
  2: '两元车票',
  3: '三元车票',
  10: '钱包',
  11: '支付宝',
  12: '微信',
  13: '公交体验券',
  14: '学生次票',
  15: '爱心次票',
  16: '敬老次票',
  17: '职工次票',
  19: '双层巴士次票',
  20: '抖音支付',
  21: '公交周卡',
};

export const payTypeobj: Labels = {
  1: '钱包',
  3: '免密支付',
  4: '地铁乘车',
  5: '微信小程序',
  6: '电子客票',
};

/** Filter choices of the ride records; 0 means no filter. */
export const payTypeobjSearch: Labels = {
  0: '全部',
  1: '钱包',
  3: '免密支付',
  4: '地铁乘车',
  5: '微信小程序',
};

/** States of a custom-bus ticket order. */
export const PayStates: Labels = {
  1: '未付款',
  2: '未付款',
  3: '已购票',
  4: '已购票',
  5: '已核销',
  6: '已取消',
  7: '退款中',
  8: '退款完成',
};

/** States of a metro trip. */
export const PayStatesDT: Labels = {
  0: '未知状态',
  1: '进行中',
  2: '已完成',
  3: '已更新',
  4: '支付中',
  5: '待支付',
  6: '超时更新',
  7: '单边出站',
  8: '已退款',
};

/** Progress of a balance refund. */
export const RefundEnum: Labels = {
  0: '发起申请',
  10: '客服通过',
  20: '财务通过',
  30: '企业主管通过',
  40: '退款完成',
  80: '用户取消退款申请',
  90: '请求驳回',
};

/** Kinds of a coupon activity. */
export const ActivityTypeEnum: Labels = { 1: '满减券', 2: '折扣券', 3: '无门槛券' };

/** States of one coupon. */
export const CouponsCardTypeEnum: Labels = { 0: '待生效', 1: '待使用', 2: '已使用', 3: '已过期' };

/** Speeds of the voice broadcast. */
export const speakspeedEnum: Labels = { 5: '正常', 10: '快', 15: '最快' };

/** States of an account cancellation. */
export const LoginOutTypeEnum: Labels = {
  1: '申请注销',
  2: '注销完成',
  3: '您的申请被驳回',
  4: '您取消了申请',
};

/** Line direction → the other id under which the real-time service may answer for it. */
export const errLineObj: Readonly<Record<string, string>> = {
  '48_0': '48_1',
  '47_1': '48_1',
  '48_1': '47_0',
  '47_0': '47_0',
  '8921_1': '8921_0',
  '8921_0': '8921 0',
};

/** Ids of the operator's applications. */
export const AppSystemId = {
  chengyiapp: '100001',
  cgbusappNew: '100002',
  巡游出租车乘客端: '100003',
  定制公交: '100004',
  公交租车: '100005',
  公交包车: '100006',
  cgbusminiprogram: '100008',
} as const;

/** Places for adverts → the id by which the server knows them. */
export const AdvertisingSpaceID = {
  appOpen: '66',
  homeTop: '67',
  homeMiddle: '68',
  homeModel: '69',
  rideCodeModel: '70',
  signModel: '71',
  purseBanner: '72',
  myBanner: '73',
  cxbReward: '74',
  qrCodeBanner: '75',
  clockBanner: '76',
  cxbModel: '77',
  cxbBanner: '78',
  smBanner: '79',
  smBannerTwo: '80',
  pointsMallBanner: '81',
  couponBanner: '82',
  staffMallModel: '83',
  staffMallBanner: '84',
  homeBanner: '86',
} as const;

/** Login names of the operator's own test accounts. */
export const WhiteList = ['13800000001', '13800000002'] as const;

export const RefreshPagesWhiteList = [
  'FirstFFFBg',
  'MainTabPage',
  'LoginPage',
  'WebViewPage',
  'PayManagePage',
  'OpenSaasPage',
  'RechargePage',
  'FeatureSuggestPage',
] as const;

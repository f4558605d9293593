/*
 * Decides whether a draft may be filed and, if not, what the rider is told. `variant.fields` names
 * the fields to check and their order, `faultOf` judges one of them, and `firstFault` gives the
 * first message found. Fields outside that list are not looked at.
 */
import type { FormVariant, RequiredName } from './formVariant';
import type { RefundDraft } from './RefundDraft';

export const OVER_CAP = '退款金额不能大于支付金额';
/**
 * Limits the input in `RideFields` as well as the check below.
 */
export const LONGEST_CARD_NO = 20;

/**
 * The `Record` type demands a message for each required field. The photo is left out because its
 * message depends on the variant.
 */
const requests: Record<Exclude<RequiredName, 'fileUrl'>, string> = {
  tradeType: '请选择线路类型',
  terminal: '请选择使用APP',
  cardNo: '请输入卡号',
  lineName: '请输入乘车线路',
  ridingTimeDate: '请输入乘车日期',
  ridingTimeTime: '请输入乘车时间',
  startStationName: '请输入上车地点',
  endStationName: '请输入下车地点',
  refundPayMoney: '请输入退款金额',
  applyUserName: '请输入申请人姓名',
  applyUserPhone: '请输入联系方式',
  selectedReason: '请选择退款原因',
  refundPayAccount: '请输入支付宝账号',
};

/** A number above 0 with at most two decimals. */
const isAmount = (text: string) => /^\d*\.?\d{1,2}$/.test(text) && Number(text) > 0;

/**
 * An amount equal to the cap passes: with a cap of 16, '16' is fine and '16.01' is over. Text that
 * is no number becomes NaN and is never over, so `faultOf` tests `isAmount` first.
 */
export const isOverCap = ({ refundPayMoney }: RefundDraft, { cap }: FormVariant) =>
  Number(refundPayMoney) > Number(cap);

function faultOf(name: RequiredName, draft: RefundDraft, variant: FormVariant) {
  if (!draft[name]) return name === 'fileUrl' ? `请上传${variant.photo}` : requests[name];
  if (name === 'cardNo' && draft.cardNo.length > LONGEST_CARD_NO) return '卡号最多20位';
  if (name !== 'refundPayMoney') return undefined;
  if (!isAmount(draft.refundPayMoney)) return requests.refundPayMoney;
  return isOverCap(draft, variant) ? OVER_CAP : undefined;
}

/** What the rider is told of the first field that keeps the application from being filed. */
export const firstFault = (draft: RefundDraft, variant: FormVariant): string | undefined =>
  variant.fields.map((name) => faultOf(name, draft, variant)).find(Boolean);

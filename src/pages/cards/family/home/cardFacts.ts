/*
 * Builds the rows of label and value from the card, its deciphered holder and the server's detail.
 * The kind decides which rows there are and how the state is read: from isTakeBus for an elderly
 * card, otherwise from two status fields.
 */
import type { FamilyCard, FamilyCardDetail } from '@/api/familyCard';
import { sameCode } from '@/api/numeric';
import type { Fact } from '@/components/Facts';
import { formatTime } from '@/utils/formatTime';
import { maskHolderId, maskHolderPhone } from '@/utils/masks';

import { kindOf } from '../familyCardKind';

/** In the clear. */
export interface Holder {
  name: string;
  idCard: string;
}

const BEING_UNLINKED = 2;
const schoolStates: Record<string, string> = { 1: '可用', 2: '余额不足' };

const elderlyState = ({ isTakeBus }: FamilyCardDetail) => (isTakeBus ? '可用' : '已过期');

/**
 * The status in homeCard comes first: 2 there gives 解绑中 even if the other status is 1. A status
 * outside the table, or none, reads 退款中.
 */
const schoolState = ({ homeCard, status }: FamilyCardDetail) =>
  sameCode(homeCard?.status, BEING_UNLINKED)
    ? '解绑中'
    : (schoolStates[String(status)] ?? '退款中');

/** The rows of a card. What its detail tells stays empty until that has come. */
export function cardFacts(card: FamilyCard, holder: Holder, detail: FamilyCardDetail | null) {
  const isElderly = kindOf(card.homeType) === 'elderly';
  const rows: (Fact | false)[] = [
    { label: '卡号', value: card.cardNo },
    { label: '姓名', value: holder.name },
    !isElderly && { label: '学号', value: detail?.homeCard?.studentNo },
    { label: '身份证', value: maskHolderId(holder.idCard) },
    isElderly && { label: '手机号', value: maskHolderPhone(detail?.loginName ?? '') },
    { label: '账户类型', value: card.homeType.homeTypeName },
    isElderly && { label: '年检日期', value: formatTime(detail?.checkDate, 'YYYY.MM.DD') },
    { label: '状态', value: detail && (isElderly ? elderlyState : schoolState)(detail) },
  ];
  // Drops the places left false for the other kind, keeping the order.
  return rows.filter((row) => row !== false);
}

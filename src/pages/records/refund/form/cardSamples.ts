/*
 * Fetches the card samples and gives them sorted, or throws an error with a message for the rider.
 */
import { queryRefundCardDemo } from '@/api/card';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { CardSample } from '@/api/rideRefund';

/**
 * Returning `never` keeps the type of the awaited answer free of an extra case.
 */
function failOffline(): never {
  throw new Error('网络异常，请稍后重试');
}

/** In the order in which they are shown. */
export async function askCardSamples(): Promise<CardSample[]> {
  const { code, message, data } = await queryRefundCardDemo().catch(failOffline);
  if (!sameCode(code, SUCCESS)) throw new Error(message || '加载失败');
  // Copied because `sort` works in place and would reorder the answer's own array.
  const samples = Array.isArray(data) ? [...data] : [];
  return samples.sort((one, other) => (one.sort ?? 0) - (other.sort ?? 0));
}

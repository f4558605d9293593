import { queryRefundCardDemo } from '@/api/card';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { CardSample } from '@/api/rideRefund';

interface Samples {
  samples: CardSample[];
  /** Why there are none, where something went wrong. */
  trouble?: string;
}

/** In the order in which they are shown. */
export async function askCardSamples(): Promise<Samples> {
  try {
    const { code, message, data } = await queryRefundCardDemo();
    if (!sameCode(code, SUCCESS)) return { samples: [], trouble: message || '加载失败' };
    const samples = Array.isArray(data) ? [...data] : [];
    return { samples: samples.sort((one, other) => (one.sort ?? 0) - (other.sort ?? 0)) };
  } catch {
    return { samples: [], trouble: '网络异常，请稍后重试' };
  }
}

import type { CharterAddress } from '@/api/charterRecords';
import type { Numeric } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';

export interface AddressRequest {
  /** 0 the start, 1 the end, else the id of a waypoint. */
  searchType: Numeric;
  /** Who asks: "order" or "home". */
  backType: string;
}

/** Tells the screen that asked, if one did. */
export function reportAddress(request: AddressRequest | undefined, address: CharterAddress): void {
  if (!request) return;
  const { searchType, backType } = request;
  if (backType === 'order') eventBus.emit('dzOrder', { searchType, address });
  if (backType === 'home') eventBus.emit('dzHome', { searchType, address });
}

/*
 * Turns the server's skipType, number or string alike, into one of two kinds, and builds the key
 * that names a card in requests.
 */
import type { FamilyCard, FamilyCardKey, FamilyCardType } from '@/api/familyCard';

export type FamilyCardKind = 'elderly' | 'school';

const kinds: Record<string, FamilyCardKind> = { 1: 'elderly', 2: 'school' };

/** Nothing for a kind that this app doesn't know. */
export const kindOf = (type?: Partial<FamilyCardType> | null): FamilyCardKind | undefined =>
  kinds[String(type?.skipType)];

export const keyOf = ({ homeType, cardNo }: FamilyCard): FamilyCardKey => ({
  skipType: homeType?.skipType,
  cardNo: cardNo ?? '',
});

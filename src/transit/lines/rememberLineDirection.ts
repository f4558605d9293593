import { store } from '@/app/store';

const lineOf = (lineUuid: string) => lineUuid.split('_')[0];

/** Remembers the direction in which the rider last looked at a line. */
export async function rememberLineDirection(lineUuid: string): Promise<void> {
  const directions = (await store.get('userLineDirection')) ?? [];
  const others = directions.filter((known) => lineOf(known) !== lineOf(lineUuid));
  await store.save('userLineDirection', [...others, lineUuid]);
}

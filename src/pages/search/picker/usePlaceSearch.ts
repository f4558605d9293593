import { useEffect, useRef, useState } from 'react';

import { NETWORK_FAILURE } from '@/api/http';
import { GetInputtipsNew, type Place } from '@/api/mapService';
import { toastUtil } from '@/components/overlay/toast';
import { usePages } from '@/components/paging/usePages';
import type { MapPoint } from '@/maps/MapMessage';
import { useLatest } from '@/utils/latest';
import { TypingPause } from '@/utils/TypingPause';

const PAGE_SIZE = 10;
/** Any other answer is a refusal, as beyond the service's limit, or somebody else's page. */
const FOUND = '1';

interface PlaceQuery {
  text: string;
  centre: MapPoint;
}

/** Places whose names have the text, the nearest first; without a text all. Nothing on a failure. */
async function findPlaces({ text, centre: { lng, lat } }: PlaceQuery, page: number) {
  try {
    const { status, pois } = await GetInputtipsNew({
      keywords: text || ' ',
      page_num: page,
      page_size: PAGE_SIZE,
      location: `${lng},${lat}`,
    });
    return String(status) === FOUND ? (pois ?? []) : undefined;
  } catch {
    return undefined;
  }
}

/** What the rider looks for around a point, which is asked for at each reload. */
export function usePlaceSearch(getCentre: () => MapPoint | undefined) {
  const [text, setText] = useState('');
  const newest = useRef('');
  /** What the rows answer. Their next page does too, though text or centre have changed since. */
  const answered = useRef<PlaceQuery>(undefined);
  /** Counts the searches that were answered: each begins at its first row. */
  const [question, setQuestion] = useState(0);
  const latest = useLatest();
  const [typing] = useState(() => new TypingPause());
  const pages = usePages<Place>(
    async (page) => {
      const isCurrent = latest.begin();
      const centre = getCentre();
      const query = page === 1 ? centre && { text: newest.current, centre } : answered.current;
      if (!query) return undefined;
      const places = await findPlaces(query, page);
      if (!isCurrent()) return undefined;
      if (places) answered.current = query;
      else toastUtil.message(NETWORK_FAILURE);
      if (places && page === 1) setQuestion((count) => count + 1);
      return places;
    },
    { pageSize: PAGE_SIZE },
  );
  const { reload } = pages;

  const change = (typed: string) => {
    typing.cancel();
    newest.current = typed;
    setText(typed);
  };
  useEffect(() => typing.cancel, [typing]);

  return {
    text,
    pages: { ...pages, question },
    /** Searches as soon as the typing rests. */
    type: (typed: string) => {
      change(typed);
      typing.start(() => void reload());
    },
    /** Searches at once. */
    search: (name: string) => {
      change(name);
      void reload();
    },
  };
}

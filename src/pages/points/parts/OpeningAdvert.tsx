import { useState } from 'react';

import { ModelAd } from '@/components/adverts/ModelAd';

/** An advert over the screen, once each time that the screen opens. */
export function OpeningAdvert({ locationId }: { locationId: string }) {
  const [isOver, setIsOver] = useState(false);
  const end = () => setIsOver(true);
  return !isOver && <ModelAd locationId={locationId} onSuccess={end} onError={end} />;
}

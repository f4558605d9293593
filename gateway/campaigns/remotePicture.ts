import type { Answer, Request } from '../exchange';
import { picture } from '../plain/pictures';

import { campaigns } from './campaigns';
import { svgOf } from './drawn';

/** A picture whose address the app knows by itself. */
export function remotePicture(request: Request): Answer {
  const [, file = ''] = request.path.split('/bus_act/');
  const draw = campaigns.map(({ remote }) => remote?.[file]).find(Boolean);
  return draw ? svgOf(draw()) : picture(request);
}

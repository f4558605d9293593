import type { Picture } from '../../scripts/pictures/picture';
import { text, type Answer, type Request } from '../exchange';
import { svg } from '../plain/pictures';

export const DRAWN = '/images/campaigns/';

const drawings = new Map<string, () => Picture>();

/** The address of a picture that the server names. It is drawn when it is asked for. */
export function drawn(name: string, draw: () => Picture): string {
  const address = `${DRAWN}${name}.svg`;
  drawings.set(address, draw);
  return address;
}

export const svgOf = ({ width, height, svg: content }: Picture): Answer =>
  svg(width, height, `<g font-family="sans-serif">${content}</g>`);

export function drawnPicture({ path }: Request): Answer {
  const draw = drawings.get(path);
  return draw ? svgOf(draw()) : { ...text(''), status: 404 };
}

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

/** For a lower place: most of what it loses is sky. */
function cut(picture: Picture, height: number): Picture {
  const sky = (picture.height - height) * 0.7;
  return { ...picture, height, svg: `<g transform="translate(0 ${-sky})">${picture.svg}</g>` };
}

export function drawnPicture({ path, query }: Request): Answer {
  const picture = drawings.get(path)?.();
  if (!picture) return { ...text(''), status: 404 };
  const height = Number(query.get('height'));
  return svgOf(height ? cut(picture, height) : picture);
}

import type { Spot } from './projection';

type Attributes = Record<string, string | number | undefined>;

/** An element of a drawing. */
export function svg<Tag extends keyof SVGElementTagNameMap>(
  tag: Tag,
  attributes: Attributes,
  ...children: Element[]
): SVGElementTagNameMap[Tag] {
  const element = document.createElementNS('http://www.w3.org/2000/svg', tag);
  paint(element, attributes);
  element.append(...children);
  return element;
}

export function paint(element: SVGElement, attributes: Attributes): void {
  for (const [name, value] of Object.entries(attributes))
    if (value !== undefined) element.setAttribute(name, String(value));
}

/** A drawing on the map's pane that reaches as far as its lines do. */
export const sheet = (zIndex: number, ...children: Element[]): SVGSVGElement =>
  svg(
    'svg',
    {
      width: 1,
      height: 1,
      style: `position: absolute; top: 0; left: 0; overflow: visible; pointer-events: none; z-index: ${zIndex}`,
    },
    ...children,
  );

const written = ({ x, y }: Spot) => `${x.toFixed(2)} ${y.toFixed(2)}`;

/** The outline of a line through the points, in pixels. */
export const lineThrough = (points: Spot[]): string =>
  points.length > 0 ? `M${points.map(written).join('L')}` : '';

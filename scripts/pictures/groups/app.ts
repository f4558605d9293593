import { red, white } from '../palette';
import { box } from '../parts';
import { mark, picture, type Picture } from '../picture';
import { appMark } from '../scenery';

/** The phone's home screen cuts the icon's corners itself. */
const square = (...parts: string[]): Picture => ({ ...picture(1024, 1024, ...parts), pixels: 1 });

const bus = (size: number) => mark('filled/bus-front', 512, 512, { size, colour: white });

export const folder = 'src/assets/app';

export const pictures = {
  icon: square(box(0, 0, 1024, 1024, 0, red), bus(680)),
  /** Android shows the inner two thirds, on a ground of its own. */
  'adaptive-icon': square(bus(450)),
  /** Phones keep the outline only. */
  notification: square(bus(960)),
  splash: { ...picture(84, 84, appMark(42, 42, 84)), pixels: 4 },
  favicon: { ...picture(48, 48, appMark(24, 24, 48)), pixels: 1 },
};

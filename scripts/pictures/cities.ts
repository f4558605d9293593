import { ink, white } from './palette';
import { box } from './parts';
import { label, picture, type Picture } from './picture';

interface City {
  name: string;
  colour: string;
}

/** The cities whose ride codes the app shows, in the colours of their pages. */
export const qiyuan: City = { name: '岐原', colour: '#00c386' };
export const lanhe: City = { name: '澜禾', colour: '#3179dd' };
export const huaiting: City = { name: '槐汀', colour: '#0071c9' };
export const yuao: City = { name: '榆岙', colour: '#2901de' };
export const yanwu: City = { name: '砚坞', colour: '#004bb4' };
export const xiwan: City = { name: '汐湾', colour: '#0095BC' };

/** `size` wide with its middle at x, y. */
export const cityMark = ({ name, colour }: City, x: number, y: number, size: number) =>
  box(x - size / 2, y - size / 2, size, size, size * 0.3, colour) +
  label(name[0]!, x, y + size * 0.21, { size: size * 0.58, colour: white });

export const cityIcon = (city: City, size = 36): Picture =>
  picture(size, size, cityMark(city, size / 2, size / 2, size));

/** The mark of a city's buses, 32 wide at 21, 20, beside their name. */
export const busLogo = (mark: string, city: string): Picture =>
  picture(134, 40, mark, label(`${city}公交`, 44, 27, { size: 20, colour: ink, anchor: 'start' }));

export const cityLogo = (city: City) => busLogo(cityMark(city, 21, 20, 32), city.name);

/** Lies in the middle of a ride code, kept apart from it by a white edge. */
export const codeLogo = (inner: string): Picture =>
  picture(38, 38, box(0, 0, 38, 38, 9, white), inner);

/*
 * Gives one hosted address; the helper expects the extension too.
 */
import { remote } from '../pictures';

const picture = (file: string) => remote(`bus_act/warmWinter/${file}`);

export const warmWinter = {
  dbj: picture('dbj.png'),
};

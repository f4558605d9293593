import { packaged } from '../pictures';

export const razodeCar = packaged({
  no_data: require('./no_data.png'),
});

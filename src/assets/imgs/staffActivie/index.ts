import { packaged } from '../pictures';

export const staffActivie = packaged({
  edit: require('./edit.png'),
});

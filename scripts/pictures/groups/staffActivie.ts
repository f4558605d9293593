import { grey } from '../palette';
import { icon } from '../picture';

export const pictures = {
  edit: icon('edit', 20, grey),
};

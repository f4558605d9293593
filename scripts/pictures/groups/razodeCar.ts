import { emptyPaper } from '../empty';

export const pictures = {
  no_data: emptyPaper('gift'),
};

import { wasRefused } from './endpoint';
import { SUCCESS, type ResponseEnvelope } from './envelope';

/**
 * How a change on the server has gone.
 *
 * - `refused`: nothing has happened, and the request layer has told why.
 * - `untold`: the same, but telling is left to the caller.
 * - `unclear`: no answer, or a page in its place. The change may have been made.
 */
export type ChangeState = 'made' | 'refused' | 'untold' | 'unclear';

interface Change<Data> {
  state: ChangeState;
  answer?: ResponseEnvelope<Data>;
}

export const changeOf = <Data>(call: Promise<ResponseEnvelope<Data>>): Promise<Change<Data>> =>
  call.then(
    (answer) => {
      if (answer.code === SUCCESS) return { state: 'made', answer };
      return { state: answer.code ? 'untold' : 'unclear', answer };
    },
    (failure: unknown) => ({ state: wasRefused(failure) ? 'refused' : 'unclear' }),
  );

import { useEffect, useState } from 'react';

import { dataOr } from '@/api/answers';
import { serverImg } from '@/api/universal';

/** The data address of a picture that the gateway keeps by name. Empty until it has come. */
export function useServerPicture(name: string): string {
  const [fileName] = useState(name);
  const [base64, setBase64] = useState('');
  useEffect(() => {
    void dataOr(serverImg({ fileName }), '').then(setBase64);
  }, [fileName]);
  return base64 && `data:image/png;base64,${base64}`;
}

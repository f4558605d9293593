import { useEffect, useRef, useState } from 'react';

import { codeFeed, type CodeCalls } from './codeFeed';

/** A feed that closes with its component, and the code to show now. The calls may change. */
export function useCodeFeed<Code>(calls: Omit<CodeCalls<Code>, 'show'>) {
  const [code, setCode] = useState<Code>();
  const newest = useRef(calls);
  useEffect(() => {
    newest.current = calls;
  });
  const [feed] = useState(() =>
    codeFeed<Code>({
      load: () => newest.current.load(),
      show: (next) => setCode(() => next),
      loaded: (codes) => newest.current.loaded?.(codes),
      failed: (failure) => newest.current.failed?.(failure),
    }),
  );
  useEffect(() => () => feed.close(), [feed]);
  return { code, feed };
}

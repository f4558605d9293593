import { useState } from 'react';

/**
 * A phone that is short of memory ends the process behind a web view, which stays blank for good.
 * Under a new `key` it is mounted anew.
 */
export function useRevival() {
  const [key, setKey] = useState(0);
  const revive = () => setKey(key + 1);
  return {
    key,
    onProcessEnd: { onRenderProcessGone: revive, onContentProcessDidTerminate: revive },
  };
}

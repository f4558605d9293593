/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { runInNewContext } from 'node:vm';

import { bundleScript } from './bundlePage';

// Bundling gives a string, so the folder can go before the script runs.
test("a page's script may count from the end in a web view that can't", () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'page-'));
  const file = path.join(folder, 'page.ts');
  writeFileSync(file, 'tell([1, 2, 3].at(-1), [1].at(0), [].at(-1));');
  const script = bundleScript(file);
  rmSync(folder, { recursive: true });

  const tell = jest.fn();
  // The delete reaches the Array of the new context alone, so Node's own keeps its method and the
  // script has to bring one.
  runInNewContext(`delete Array.prototype.at; ${script}`, { tell });
  // at(-1) of three items reads index 3 - 1 = 2; of none it reads index -1, which is undefined.
  expect(tell).toHaveBeenCalledWith(3, 1, undefined);
});

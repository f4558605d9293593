/*
 * Checks the text of whole map pages: the address of the platform's script, and the settings
 * written as a script literal.
 */
import settings from '@/app/settings/development.json';

import { mapDocument } from './mapDocument';

test('a page loads the version and the plugins that it asks for', () => {
  const page = {
    content: '',
    version: '1.4.15',
    plugins: ['AMap.Driving', 'AMap.Adaptor'],
  } as const;
  const html = mapDocument({ ...page, plugins: [...page.plugins] }, settings);
  // The ampersands are escaped for the attribute, and URLSearchParams turns the plugins' comma
  // into %2C.
  const query = `?v=1.4.15&amp;key=${settings.amap.webjs}&amp;plugin=AMap.Driving%2CAMap.Adaptor`;
  expect(html).toContain(`<script src="${settings.mapScript}${query}"></script>`);
  expect(html).toContain('forceWebGL = false');
});

test('what is written into the page can not end its script', () => {
  const options = { title: '</script><script>alert(1)</script>' };
  const html = mapDocument({ content: '', version: '2.0', options }, settings);
  // The settings fill one line, so the greedy match ends at its last semicolon.
  const written = /pageSettings = (.*);/.exec(html)![1]!;
  expect(written).not.toContain('<');
  expect(JSON.parse(written)).toMatchObject({ options });
});

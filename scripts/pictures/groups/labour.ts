/*
 * Gathers the pictures of one campaign: a scene drawn from its theme, two plain status signs and a
 * drawing of the way from one app to another.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import { scene } from '../campaign';
import { green, grey, orange, white } from '../palette';
import { box } from '../parts';
import { icon, mark, picture } from '../picture';
import { appMark } from '../scenery';

/**
 * In `step_icon` the three parts have their middles at x 40, 100 and 160 on height 36; the box
 * reaches its middle by 134 + 26 and 10 + 26.
 */
export const pictures = {
  dbj: scene(themes.labour),
  hook_icon: icon('filled/rosette-discount-check', 40, green),
  lament: icon('filled/alert-circle', 16, orange),
  /** From the app to the mini program. */
  step_icon: picture(
    200,
    72,
    appMark(40, 36, 52),
    mark('chevrons-right', 100, 36, { size: 28, colour: grey, line: 2.4 }),
    box(134, 10, 52, 52, 13, '#1FB35C'),
    mark('message-circle', 160, 36, { size: 32, colour: white, line: 2.6 }),
  ),
};

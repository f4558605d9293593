import { setBrightness } from '@/platform/brightness';
import { FlagSecureHelper } from '@/platform/FlagSecureHelper';

const CODE_BRIGHTNESS = 0.9;
const USUAL_BRIGHTNESS = 0.5;

/**
 * Something that the phone does for a screen from its opening to its end. It is one for all screens:
 * what a closing one takes away, it gives back to those that are still open below.
 */
function whileShown(start: () => void, end: () => void) {
  let screens = 0;
  return function open() {
    screens++;
    start();
    return function close() {
      screens--;
      end();
      if (screens > 0) start();
    };
  };
}

/** For `useEffect`: a bright screen is easier to scan. */
export const brighten = whileShown(
  () => setBrightness(CODE_BRIGHTNESS),
  () => setBrightness(USUAL_BRIGHTNESS),
);

/** For `useEffect`: a picture of a code must not travel on. */
export const blockScreenshots = whileShown(FlagSecureHelper.setFlag, FlagSecureHelper.clearFlag);

/** Colours that repeat. */
export const colors = {
  primary: '#C7000A',
  text: '#333333',
  secondaryText: '#666666',
  /** The lightest grey that can still be read outdoors, on white and on the grey backgrounds. */
  faintText: '#6b6b6b',
  placeholder: '#b2b2b2',
  line: '#eeeeee',
  background: '#f5f5f5',
  surface: '#ffffff',
  link: '#0000ef',
  /** Can be read on white, and white on it. */
  blue: '#1a6fe0',
  dim: 'rgba(0, 0, 0, 0.3)',
  deepDim: 'rgba(0, 0, 0, 0.5)',
  /** Behind the white text of toasts and progress. */
  notice: 'rgba(0, 0, 0, 0.8)',
};

/**
 * Texts follow the phone's own font setting up to this factor. Beyond it names would be cut off and
 * buttons would overlap.
 */
export const LARGEST_FONT_SCALE = 1.3;

/** Opacity of whatever is being pressed. */
export const PRESSED_OPACITY = 0.2;

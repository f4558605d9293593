import type { CSSProperties } from 'react';

import type { MarkProps } from './Mark';

/** The web toolkit's pictures are three elements each, measured whenever something changes. */
export function Mark({ source, width, height = width, style }: MarkProps) {
  // A packaged picture is its address here.
  const address = String(source);
  // Positioned like every view: else a ground that comes before it would be painted over it.
  const look: CSSProperties = { position: 'relative', width, height, ...(style as CSSProperties) };
  return <img src={address} alt="" style={look} />;
}

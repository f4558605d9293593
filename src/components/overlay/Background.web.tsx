import type { CSSProperties, PropsWithChildren } from 'react';

/** While blocked, neither keyboard nor screen reader gets to what lies in here. */
export function Background({ blocked, children }: PropsWithChildren<{ blocked: boolean }>) {
  return (
    <div inert={blocked} style={fill}>
      {children}
    </div>
  );
}

const fill: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  pointerEvents: 'inherit',
};

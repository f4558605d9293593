import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, type ReactNode } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';

import { addLayer, type LayerHandle } from './layers';

interface Props {
  /** What a blind rider hears when it opens. */
  label: string;
  children: ReactNode;
  /** The back key asks for it. Without it the key does nothing while the overlay shows. */
  onRequestClose?: () => void;
}

/**
 * Draws its children over the whole app for as long as it is mounted. While another screen, such as
 * the login, covers its own, it waits out of sight. Mounted outside of the screens, it always shows.
 */
export function Overlay({ label, children, onRequestClose }: Props) {
  const navigation = useContext(NavigationContext);
  const isAside = !useScreenFocus();
  // Drawn by the host, the children still belong to this screen, and so does an overlay among them.
  const content = <NavigationContext value={navigation}>{children}</NavigationContext>;
  const layer = useRef<LayerHandle>(undefined);
  const newest = useRef({ label, content, onRequestClose });

  useEffect(() => {
    newest.current = { label, content, onRequestClose };
    layer.current?.update(content);
  });

  useEffect(() => {
    const onBack = () => newest.current.onRequestClose?.();
    const handle = addLayer(newest.current.content, { label: newest.current.label, onBack });
    layer.current = handle;
    return () => handle.close();
  }, []);

  useEffect(() => layer.current?.setAside(isAside), [isAside]);

  return null;
}

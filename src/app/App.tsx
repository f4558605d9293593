import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FontIncrementProvider } from '@/components/FontIncrement';
import { OverlayHost } from '@/components/overlay/OverlayHost';

import { Router } from './navigation/Router';
import { startApp } from './startup/startApp';

export function App() {
  useEffect(startApp, []);
  return (
    <SafeAreaProvider>
      <FontIncrementProvider>
        <OverlayHost>
          <Router />
        </OverlayHost>
      </FontIncrementProvider>
    </SafeAreaProvider>
  );
}

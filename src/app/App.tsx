import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FontIncrementProvider } from '@/components/FontIncrement';
import { OverlayHost } from '@/components/overlay/OverlayHost';

import { Interstitials } from './adverts/interstitials';
import { Router } from './navigation/Router';
import { startApp } from './startup/startApp';

export function App() {
  useEffect(startApp, []);
  return (
    <SafeAreaProvider>
      <FontIncrementProvider>
        <OverlayHost>
          <Router />
          <Interstitials />
        </OverlayHost>
      </FontIncrementProvider>
    </SafeAreaProvider>
  );
}

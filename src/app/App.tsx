/*
 * Draws the root of the app: the router, with the interstitials and the invitation prompt beside
 * it, all inside the providers for safe area, font size and overlays.
 */
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FontIncrementProvider } from '@/components/FontIncrement';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { InvitationPrompt } from '@/pages/account/invitation/InvitationPrompt';

import { Interstitials } from './adverts/interstitials';
import { Router } from './navigation/Router';
import { startApp } from './startup/startApp';

export function App() {
  // The empty list keeps later renders from starting the app again.
  useEffect(startApp, []);
  return (
    <SafeAreaProvider>
      <FontIncrementProvider>
        <OverlayHost>
          <Router />
          <Interstitials />
          <InvitationPrompt />
        </OverlayHost>
      </FontIncrementProvider>
    </SafeAreaProvider>
  );
}

import { registerRootComponent } from 'expo';

import { App } from '@/app/App';
import { myConfig } from '@/app/config';
import { silenceConsole } from '@/app/silenceConsole';
import { splashScreen } from '@/platform/splashScreen';
import { startPhone } from '@/platform/startPhone';

if (!myConfig.IS_DEV) silenceConsole();
// Later the phone would hide it at the first thing that is drawn.
splashScreen.keep();
startPhone();
registerRootComponent(App);

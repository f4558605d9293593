import { registerRootComponent } from 'expo';

import { App } from '@/app/App';
import { myConfig } from '@/app/config';
import { silenceConsole } from '@/app/silenceConsole';
import { startPhone } from '@/platform/startPhone';

if (!myConfig.IS_DEV) silenceConsole();
startPhone();
registerRootComponent(App);

import { nativeModule } from './nativeModule';
import { OS } from './os';

interface Analytics {
  onUmInit(): void;
}

/** Usage analytics run on Android only. */
export function startAnalytics(): void {
  if (OS === 'android') nativeModule<Analytics>('UMAnalyticsModule').onUmInit();
}

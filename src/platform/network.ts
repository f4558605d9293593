import { getNetworkStateAsync } from 'expo-network';

/** Where the phone can't tell, a call is worth trying. */
export const isOnline = (): Promise<boolean> =>
  getNetworkStateAsync().then(
    ({ isConnected }) => isConnected !== false,
    () => true,
  );

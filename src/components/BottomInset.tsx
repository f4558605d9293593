import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Room for the phone's navigation bar, at the end of an overlay or of a `toEdge` screen. It asks
 * where it is drawn: the screen that opens an overlay has no inset to tell.
 */
export const BottomInset = () => <View style={{ height: useSafeAreaInsets().bottom }} />;

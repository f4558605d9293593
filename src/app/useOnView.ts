import { useNavigation } from '@react-navigation/native';

import { useLatest } from '@/utils/latest';

/** Tells, after a wait, whether the rider is still on this screen. */
export function useOnView(): () => boolean {
  const navigation = useNavigation();
  const { isOpen } = useLatest();
  return () => isOpen() && navigation.isFocused();
}

import { StyleSheet } from 'react-native';

import { Button } from './Button';
import { Unspoken } from './Unspoken';

interface Props {
  onPress: () => void;
  /** For what has no button of its own to close it: only then has a blind rider any use for it. */
  isSpoken?: boolean;
}

/** What a dialog or a sheet leaves of the screen, where a tap there closes it. */
export function Backdrop({ onPress, isSpoken }: Props) {
  const area = (
    <Button label="关闭" onPress={onPress} style={StyleSheet.absoluteFill}>
      <></>
    </Button>
  );
  return isSpoken ? area : <Unspoken style={StyleSheet.absoluteFill}>{area}</Unspoken>;
}

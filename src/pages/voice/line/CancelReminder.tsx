/*
 * Looks in the store once for a running reminder, and offers a button that cancels it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { cancelReminder } from '@/app/reminder/startArrivalReminder';
import { store } from '@/app/store';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

/** Ends the arrival reminder that was running as the screen opened. */
export function CancelReminder() {
  const [oldWaring, setOldWaring] = useState(false);
  useEffect(() => {
    // Nothing is drawn until the store has answered, and a reminder that starts later does not
    // bring the button up.
    void store.get('warningIntervaKey').then((key) => setOldWaring(!!key));
  }, []);

  const onUnOk = async () => {
    // The button goes only after the cancelling has succeeded; if it throws, the button stays.
    await cancelReminder();
    setOldWaring(false);
  };
  return (
    oldWaring && (
      <UIButton title="取消到站提醒" plain onPress={onUnOk} containerStyle={styles.button} />
    )
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginTop: s(10) } });

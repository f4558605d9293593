/*
 * Waits for a login event, asks the server whether this rider may still enter a friend's code, and
 * if so lays the form over the current screen. The flag for showing it and the guard for pending
 * questions are the only state, and a change of user resets both. The form's messages end up
 * either closing the overlay or in a dialog.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { successOf } from '@/api/answers';
import { getUserInvitationCode } from '@/api/invitations';
import { useEvent } from '@/app/useEvent';
import { Button } from '@/components/Button';
import { showDialog } from '@/components/overlay/dialog';
import { Overlay } from '@/components/overlay/Overlay';
import { colors } from '@/components/theme';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';

import { InvitationCode } from './InvitationCode';
import { mayEnterCode } from './mayEnterCode';

/**
 * Takes refusals and the success text alike; only "goBack" is kept from it.
 */
const tell = (content: string) =>
  void showDialog({ content, buttons: [{ text: '好的', primary: true }] });

/** Asks new riders for a friend's code after their login, over whatever is on screen. */
export function InvitationPrompt() {
  const { top } = useSafeAreaInsets();
  const [shown, setShown] = useState(false);
  const close = () => setShown(false);

  // Guards against an answer that arrives after the user has changed.
  const questions = useLatest();
  useEvent('forBridgeLogin', () => {
    const isCurrent = questions.begin();
    // The checks run in order: the question must still be current, there must be an answer with
    // data, and its flag must allow a code. If one fails, nothing is shown and the rider is told
    // nothing.
    void successOf(getUserInvitationCode()).then(
      (answer) => isCurrent() && answer?.data && mayEnterCode(answer.data) && setShown(true),
    );
  });
  // Another rider, or none: what was asked for the last one is not theirs to answer.
  useEvent('userUpdata', () => {
    // Cancelling comes with closing, because an answer still on its way could otherwise open the
    // form again for the wrong rider.
    questions.cancel();
    close();
  });

  // Returning null unmounts the form, so a code typed earlier is gone when it opens again.
  if (!shown) return null;
  return (
    <Overlay label="填写好友邀请码" onRequestClose={close}>
      <ScrollView
        style={styles.screen}
        contentContainerStyle={{ paddingTop: top + s(8) }}
        keyboardShouldPersistTaps="handled"
      >
        <Button label="跳过" onPress={close} style={styles.skip} textStyle={styles.skipText} />
        <InvitationCode
          isFrom="homePage"
          onMsg={(message) => (message === 'goBack' ? close() : tell(message))}
        />
      </ScrollView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.surface },
  skip: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: s(44), padding: s(12) },
  skipText: { fontSize: s(15), color: colors.secondaryText },
});

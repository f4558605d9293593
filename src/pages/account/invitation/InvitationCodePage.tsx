/*
 * Gives the invitation form a screen of its own, and on the form's closing message announces the
 * binding and goes back.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { eventBus } from '@/app/eventBus';
import { useScreenLife } from '@/app/useScreenLife';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';

import { InvitationCode } from './InvitationCode';

export function InvitationCodePage() {
  const screen = useScreenLife();
  // The form also passes on the texts it has already shown the rider, and those are ignored here.
  // The event goes out even if the rider has left.
  const follow = (message: string) => {
    if (message !== 'goBackMain') return;
    eventBus.emit('isBindCodeListener');
    screen.goBack();
  };
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <MyHeader title="填写邀请码" />
      <InvitationCode isFrom="mainPage" onMsg={follow} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.surface } });

import { ScrollView, StyleSheet } from 'react-native';

import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';

import { InvitationCode } from './InvitationCode';

function follow(message: string): void {
  if (message !== 'goBackMain') return;
  eventBus.emit('isBindCodeListener');
  // The rider may have gone back already.
  if (routerHelper.stack().at(-1) === 'InvitationCodePage') routerHelper.goBack();
}

export const InvitationCodePage = () => (
  <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
    <MyHeader title="填写邀请码" />
    <InvitationCode isFrom="mainPage" onMsg={follow} />
  </ScrollView>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.surface } });

/*
 * Shows the notice first and the form once the rider has agreed, on one page with a link to
 * earlier applications.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { CancellationForm } from './CancellationForm';
import { CancellationNotice } from './CancellationNotice';

/** Where a rider asks for the account to be closed: first what that means, then the form. */
export function LogoutPage() {
  // Goes from false to true only and is kept nowhere else, so a rider who opens the page anew sees
  // the notice again.
  const [hasRead, setHasRead] = useState(false);
  // Stands in the footer only while the notice is shown; the form brings a button of its own.
  const next = <UIButton title="我已知晓并同意，下一步" onPress={() => setHasRead(true)} />;
  return (
    <ListPage
      title="注销账户"
      rightView={
        <Button
          label="申请记录"
          role="link"
          onPress={() => routerHelper.navigate('LoginOUtRecord')}
          style={styles.records}
          textStyle={styles.recordsText}
        />
      }
      footer={!hasRead && next}
    >
      {hasRead ? <CancellationForm /> : <CancellationNotice />}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  records: { minHeight: s(44), justifyContent: 'center', paddingHorizontal: s(16) },
  recordsText: { fontSize: s(13), color: colors.primary },
});

/*
 * Shows the invitation row of the tab, either with a button that leads to entering a friend's code
 * or with the rider's own code. The binding's fields arrive as the props themselves, and the whole
 * set goes on to mayEnterCode, which decides between the two.
 */
import { StyleSheet } from 'react-native';

import type { Binding } from '@/api/invitations';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { mayEnterCode } from '../invitation/mayEnterCode';

const NOT_INVITED = 1;

const enterCode = () =>
  routerHelper.navigate({ name: 'InvitationCodePage', params: { toCode: true } });

/** The way to enter a friend's code; for riders who have done so, their own. */
export function InvitationRow(binding: Binding) {
  const { invFlag, shareCode } = binding;
  // MinePage spreads a binding that may still be undefined, so invFlag can be missing; then, as
  // for 0 or 1, nothing is drawn.
  if (!invFlag || invFlag === NOT_INVITED) return null;
  return (
    <ListGroup>
      {mayEnterCode(binding) ? (
        <ListRow label="填写邀请码">
          <Button
            label="去填写"
            onPress={enterCode}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </ListRow>
      ) : (
        <ListRow label="填写邀请码" value={shareCode} />
      )}
    </ListGroup>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: s(44), justifyContent: 'center', marginLeft: 'auto', paddingLeft: s(16) },
  buttonText: { fontSize: s(14), color: colors.primary },
});

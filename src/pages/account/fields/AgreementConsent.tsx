/*
 * Shows a tick box with links to the agreements, and offers the check that a form makes before it
 * sends anything. The tick is held by the screen, which passes it both to the component and to
 * hasAgreed. The keys of the agreements serve as link text and as React keys, and their order is
 * the order on screen.
 */
import { StyleSheet, View } from 'react-native';

import type { RichTextKey } from '@/api/universal';
import { openRichText } from '@/app/richText/openRichText';
import { Button } from '@/components/Button';
import { toastUtil } from '@/components/overlay/toast';
import { colors } from '@/components/theme';
import { TickBox } from '@/components/TickBox';
import { s } from '@/utils/scaleSize';

/** What every account agrees to. */
const agreements: Record<string, RichTextKey> = {
  '《隐私协议》': { name: '隐私政策', module: '设置', page: '用户协议' },
  '《用户协议》': { name: '用户协议', module: '设置', page: '用户协议' },
  '《未成年隐私协议》': { name: '未成年隐私协议', module: '设置', page: '未成年隐私协议' },
};

/** Nothing goes on without the rider's consent to the agreements, and the rider is told so. */
export function hasAgreed(checked: boolean): boolean {
  // The message names the agreements in its own words, so a change to the list above needs one
  // here too.
  if (!checked) toastUtil.message('请先选择同意《隐私协议》,《用户协议》和《未成年隐私协议》');
  return checked;
}

interface Props {
  /**
   * Held by the parent: a tap only reports through onChange, and the box follows when this value
   * comes back.
   */
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** The box to tick, and what it is about. */
export const AgreementConsent = ({ checked, onChange }: Props) => (
  <View style={styles.row}>
    <TickBox label="我已阅读并同意" checked={checked} onChange={onChange} />
    {Object.entries(agreements).map(([title, article]) => (
      <Button
        key={title}
        label={title}
        role="link"
        onPress={() => openRichText(article)}
        style={styles.link}
        textStyle={styles.linkText}
      />
    ))}
  </View>
);

/**
 * The row wraps, so links that don't fit beside the box move to the next line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { minHeight: s(44), justifyContent: 'center' },
  linkText: { fontSize: s(12), color: colors.primary },
});

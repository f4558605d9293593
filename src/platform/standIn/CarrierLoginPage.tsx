/*
 * Draws a login page from the app's own settings: labels, button colour and consent text are
 * looked up by key in `config`. Its one piece of state is whether the consent box is ticked; the
 * number, the busy state and both ways out belong to its owner. A tap on login reaches `onLogin`
 * only with the box ticked, and shows a toast otherwise.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { replaceStr } from '@/utils/replaceStr';

import type { OneKeyPageConfig } from '../oneKeyLogin';

/**
 * `busy` puts a spinner in the login button and disables it, but leaving stays possible.
 */
interface Props {
  config: OneKeyPageConfig;
  number: string;
  busy: boolean;
  onLogin: () => void;
  onLeave: () => void;
}

/**
 * The consent text names the articles in this order.
 */
const articles = ['appPrivacyOneName', 'appPrivacyTwoName', 'appPrivacyThreeName'];

/** The carrier's login page. It has a consent box of its own. */
export function CarrierLoginPage({ config, number, busy, onLogin, onLeave }: Props) {
  // Only a plain `true` ticks the box, and only on the first render: a later `config` doesn't
  // change the tick.
  const [agreed, setAgreed] = useState(config.privacyState === true);
  // A missing setting becomes an empty string, not the word "undefined".
  const text = (key: string) => String(config[key] ?? '');
  // Nothing is put between the parts, so spaces and commas must be in the settings: `A`, `B`, `C`
  // and `D` give `ABCD`.
  const consent = [text('privacyBefore'), ...articles.map(text), text('privacyEnd')].join('');

  return (
    <View style={styles.page}>
      <Text style={styles.number}>{replaceStr(number, 3, 6, '*')}</Text>
      <Button
        label={text('logBtnText')}
        onPress={agreed ? onLogin : () => toastUtil.message('请先同意协议')}
        disabled={busy}
        style={[styles.login, { backgroundColor: text('logBtnTextBackgroundColor') }]}
      >
        {busy ? (
          <ActivityIndicator color="#ffffff" />
        ) : (
          <Text style={styles.loginText}>{text('logBtnText')}</Text>
        )}
      </Button>
      <Button label={text('switchAccText')} onPress={onLeave} style={styles.other} />
      <Button label={consent} role="checkbox" checked={agreed} onPress={() => setAgreed(!agreed)}>
        <Text style={styles.consent}>
          {agreed ? '☑' : '☐'} {consent}
        </Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 30, gap: 24, backgroundColor: '#ffffff' },
  number: { fontSize: 30, textAlign: 'center' },
  login: { height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  loginText: { fontSize: 16, color: '#ffffff' },
  other: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  consent: { fontSize: 12, lineHeight: 18 },
});

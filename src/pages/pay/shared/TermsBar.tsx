/*
 * Draws the bar at the foot of a wallet screen: the main button, a line saying that a tap accepts
 * the terms, and a row of links to them. Each link opens its article through `walletArticle`,
 * which builds the article's key from the very name that is shown.
 */
import { Fragment, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RichTextKey } from '@/api/universal';
import { openRichText } from '@/app/richText/openRichText';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

/**
 * The button's props are picked from `UIButton`, so the bar hands them on unchanged and follows
 * that component's types.
 */
interface Props extends Pick<ComponentProps<typeof UIButton>, 'title' | 'onPress' | 'disabled'> {
  /** Says that a tap accepts the terms. */
  consent: string;
  /** Names of the wallet's articles. */
  terms: string[];
}

/**
 * The name goes in twice, as `name` and as `page`, so rewording an entry of `terms` also changes
 * which article is asked for. Names within one bar must differ, as they serve as React keys.
 */
export const walletArticle = (name: string): RichTextKey => ({
  name,
  module: '钱包充值',
  page: name,
});

/** The button at the bottom of a wallet's screen, with the terms that go with it. */
export const TermsBar = ({ consent, terms, ...button }: Props) => (
  <View style={styles.bar}>
    <UIButton {...button} />
    <Text style={[styles.small, styles.consent]}>{consent}</Text>
    <View style={styles.terms}>
      {terms.map((name, index) => (
        <Fragment key={name}>
          {index > 0 && (
            <Text style={styles.small} aria-hidden>
              {' | '}
            </Text>
          )}
          <Button
            label={name}
            role="link"
            onPress={() => openRichText(walletArticle(name))}
            style={styles.term}
            textStyle={[styles.small, styles.link]}
          />
        </Fragment>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingTop: s(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  small: { fontSize: s(12), color: colors.faintText },
  consent: { marginTop: s(10), textAlign: 'center' },
  terms: { flexDirection: 'row', alignItems: 'center' },
  term: { minHeight: s(36), justifyContent: 'center', paddingHorizontal: s(8) },
  link: { color: colors.link },
});

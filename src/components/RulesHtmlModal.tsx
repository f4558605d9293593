import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RichTextPart } from '@/app/richText/RichTextPart';
import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

import { BottomInset } from './BottomInset';
import { Icon } from './Icon';
import type { Loadable } from './loaded/useLoad';
import { Overlay } from './overlay/Overlay';
import { colors } from './theme';
import { WebViewHtmlView } from './WebViewHtmlView';

interface Props {
  shareVisible: boolean;
  closeShare: () => void;
  /** HTML; or the load of it, where the sheet can open before it is there. */
  text?: string | null | Loadable<string>;
  /** In design units. */
  height?: number;
  /** Stands below the rules. */
  footer?: ReactNode;
}

/** The rules of a campaign, on a sheet that only its mark and the back key close. */
export function RulesHtmlModal({ shareVisible, closeShare, text, height = 700, footer }: Props) {
  if (!shareVisible) return null;
  return (
    <Overlay label="规则" onRequestClose={closeShare}>
      <View style={styles.dim}>
        <View style={[styles.sheet, { height: s(height) }]}>
          <Icon
            source={imgs.common.xclose}
            label="关闭"
            onPress={closeShare}
            width={s(20)}
            style={styles.close}
          />
          <ScrollView contentContainerStyle={styles.text}>
            {typeof text === 'object' && text ? (
              <RichTextPart of={text} keepsPictures />
            ) : (
              <WebViewHtmlView content={text || '<p></p>'} keepsPictures />
            )}
            {!!footer && <View style={styles.footer}>{footer}</View>}
            <BottomInset />
          </ScrollView>
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.deepDim },
  sheet: {
    // The mark must stay on the screen.
    maxHeight: '88%',
    paddingHorizontal: s(15),
    borderTopLeftRadius: s(15),
    borderTopRightRadius: s(15),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  text: { paddingBottom: s(20) },
  footer: { marginTop: s(24) },
  close: { alignSelf: 'flex-end', marginRight: -s(12) },
});

/*
 * Lays out a header, a scrolling middle and a bottom button for the screens that fill it. The
 * caller supplies the content, its style and the button's label and action, while the header's
 * action opens the record page with the officer it was handed. Whatever comes as `above` is drawn
 * after the scroll view and outside it, so it stays put while the content moves.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { Gradient } from '@/components/Gradient';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { HeaderAction } from '../HeaderAction';
import type { OfficerParams } from '../records/SafetyOfficerCodeRecordPage';

/**
 * The inherited `safetyEmployVo` is only passed on to the record page. `SafetyOfficerQRCodePage`
 * hands over undefined until the officer has been identified.
 */
interface Props extends OfficerParams {
  /** Scrolls on red that pales towards the bottom. */
  children: ReactNode;
  contentStyle: StyleProp<ViewStyle>;
  /** Floats over it. */
  above?: ReactNode;
  /** The button under it, where the thumb is. */
  label: string;
  onPress: () => void;
}

/** What a safety officer's two sign-in screens have in common, with the way to the sign-ins. */
export const OfficerFrame = ({ safetyEmployVo, children, above, ...props }: Props) => (
  <View style={styles.page}>
    <MyHeader
      title="安全员签到码"
      rightView={
        <HeaderAction
          label="签到记录"
          onPress={() =>
            routerHelper.navigate({
              name: 'SafetyOfficerCodeRecordPage',
              params: { safetyEmployVo },
            })
          }
        />
      }
    />
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, props.contentStyle]}>
        <Gradient from="#FF4343" to="#FEDCDC" />
        {children}
      </ScrollView>
      {above}
    </View>
    <View style={styles.bar}>
      <UIButton title={props.label} onPress={props.onPress} />
    </View>
  </View>
);

/**
 * `page` serves twice: the inner one takes the height left between header and bar. `flexGrow` lets
 * short content fill that height and long content still scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { flexGrow: 1, alignItems: 'center' },
  bar: { alignItems: 'center', paddingVertical: s(8), backgroundColor: colors.surface },
});

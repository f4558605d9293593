/*
 * Shows the progress of a refund application and, once it is decided, the result. The status code
 * is translated into a stage, and that stage picks the banner, the stepper position and the
 * closing picture. Each part tests the stage for itself, so a stage that none of them names still
 * gets the stepper.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { RideRefundApplication } from '@/api/rideRefund';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { RefundProgressStepper } from '../shared/RefundProgressStepper';
import { refundStatusOf } from '../shared/refundStatuses';
import { REVIEW_TIME } from '../shared/refundWords';

/** How far an application has got, and what came of it. */
export function Outcome({ application }: { application: Partial<RideRefundApplication> }) {
  // The application may be empty, so the status can be undefined here. Review puts the stepper at
  // 2, and every other stage at 3 with the label that belongs to the status.
  const { stage, finalLabel } = refundStatusOf(application.refundStatus);
  return (
    <View style={styles.outcome}>
      {stage === 'review' && (
        <Text style={styles.banner}>{`退款申请正在审核中\n${REVIEW_TIME}`}</Text>
      )}
      <RefundProgressStepper position={stage === 'review' ? 2 : 3} finalLabel={finalLabel} />
      {stage === 'refunded' && (
        <Ending
          picture={imgs.refund.tkcg_bg}
          word="退款成功"
          colour="#2AD57E"
          line={`￥${application.refundPayMoney ?? ''} 已退回`}
        />
      )}
      {stage === 'rejected' && (
        <Ending
          picture={imgs.refund.tksb_bg}
          word="退款失败"
          colour={colors.primary}
          line={`失败原因：${application.refundDescribe ?? ''}`}
        />
      )}
    </View>
  );
}

interface EndingProps {
  picture: ImageSourcePropType;
  word: string;
  colour: string;
  /**
   * The sentence under the picture: the amount returned, or the reason for the refusal.
   */
  line: string;
}

/**
 * Picture, word and sentence form one element for a screen reader.
 */
const Ending = ({ picture, word, colour, line }: EndingProps) => (
  <View accessible style={styles.ending}>
    <View style={styles.scene}>
      <Image source={picture} style={styles.picture} />
      <Text style={[styles.word, { color: colour }]}>{word}</Text>
    </View>
    <Text style={styles.line}>{line}</Text>
  </View>
);

/**
 * The banner needs the hidden overflow for its rounded corners to clip the background of a text on
 * iOS. The word is positioned absolutely, so it lies over the foot of the picture and adds no
 * height to the scene.
 */
const styles = StyleSheet.create({
  outcome: { gap: s(16) },
  banner: {
    padding: s(10),
    borderRadius: s(8),
    overflow: 'hidden',
    fontSize: s(13),
    textAlign: 'center',
    color: colors.primary,
    backgroundColor: '#F9E5E6',
  },
  ending: { alignItems: 'center', gap: s(4) },
  scene: { alignItems: 'center' },
  picture: { width: s(160), height: s(112) },
  word: { position: 'absolute', bottom: 0, fontSize: s(18), fontWeight: 'bold' },
  line: { fontSize: s(14), textAlign: 'center', color: '#000000' },
});

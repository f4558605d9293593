/*
 * Lists the rider's activities in a sheet, each with its name, its stage and a picture, and
 * reports which one was tapped. It holds no state: the owner decides when it is visible and must
 * close it after a choice, as choosing does not call onClose.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { SquarePicture } from '../../kit/looks/SquarePicture';
import { texts } from '../../kit/looks/texts';
import { themes } from '../themes';

import { stageOf, type Activity } from './activities';

interface Props {
  visible: boolean;
  activities: Activity[];
  onChoose: (activity: Activity) => void;
  onClose: () => void;
}

export const HistoryActivitiesModal = ({ visible, activities, onChoose, onClose }: Props) => (
  <Sheet visible={visible} title="历史活动" onRequestClose={onClose} closeMark>
    <ScrollView contentContainerStyle={styles.list}>
      {activities.map((activity, at) => (
        <Row key={at} activity={activity} onPress={() => onChoose(activity)} />
      ))}
    </ScrollView>
  </Sheet>
);

function Row({ activity, onPress }: { activity: Activity; onPress: () => void }) {
  const name = activity.mission?.missionName;
  // A run status without a known stage gives undefined; the empty object then leaves the word out
  // and the colour at the accent, so the row can still be chosen.
  const { word, isGrey, isCompleted } = stageOf(activity) ?? {};
  // Rounds not begun, failed or completed fade; those that can still move on keep the accent.
  const color = isGrey || isCompleted ? colors.faintText : themes.egg.accent;
  // Filtering drops a missing name or word, so the spoken label never starts or ends with a stray
  // comma.
  return (
    <Button
      label={[name, word].filter(Boolean).join('，')}
      onPress={onPress}
      style={[texts.row, styles.row]}
    >
      <View style={texts.fill}>
        <Text style={texts.strong}>{name}</Text>
        <Text style={[texts.plain, { color }]}>{word}</Text>
      </View>
      <SquarePicture picture={picturesOf(activity.mission)[2]} size={s(56)} />
    </Button>
  );
}

const styles = StyleSheet.create({
  list: { gap: s(10), paddingHorizontal: s(16) },
  row: { padding: s(12), borderRadius: s(12), backgroundColor: themes.egg.pale },
});

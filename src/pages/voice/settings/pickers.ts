import type { VoiceBroadcastSettings } from '@/app/storeKeys';
import { speakspeedEnum } from '@/utils/enums';

/** A setting that is chosen from a short list. */
export interface Picker {
  /** Of its row. */
  label: string;
  /** What the row shows of the setting, and what a blind rider hears. */
  value: (settings: VoiceBroadcastSettings) => string;
  spoken: (value: string) => string;
  title: string;
  field: 'stationNumber' | 'voiceNum' | 'speakspeed';
  options: { text: string; value: number | string }[];
  /** Closes it without a change. */
  cancel: string;
}

const ARRIVAL_ONLY = { text: '仅到站时播报', value: -1 };

const upToThree = (unit: string) => [1, 2, 3].map((value) => ({ text: `${value}${unit}`, value }));

export const stopsPicker: Picker = {
  label: '提醒距离站数',
  value: ({ stationNumber }) =>
    stationNumber === ARRIVAL_ONLY.value ? ARRIVAL_ONLY.text : `距离${stationNumber}站时提醒`,
  spoken: (value) => value,
  title: '修改提醒距离站数',
  field: 'stationNumber',
  options: [...upToThree('站'), ARRIVAL_ONLY],
  cancel: '暂不修改',
};

export const repeatsPicker: Picker = {
  label: '语音播报次数',
  value: ({ voiceNum }) => `${voiceNum}次`,
  spoken: (value) => `已设置播报${value}`,
  title: '修改语音播报次数',
  field: 'voiceNum',
  options: upToThree('次'),
  cancel: '关闭',
};

export const speedPicker: Picker = {
  label: '语速设置',
  value: ({ speakspeed }) => speakspeedEnum[speakspeed] ?? '',
  spoken: (value) => `语速为${value}`,
  title: '修改语音播报速度',
  field: 'speakspeed',
  options: Object.entries(speakspeedEnum).map(([value, text = '']) => ({ text, value })),
  cancel: '关闭',
};

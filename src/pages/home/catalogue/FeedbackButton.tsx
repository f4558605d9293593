import { StyleSheet } from 'react-native';

import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { toastUtil } from '@/components/overlay/toast';
import { s } from '@/utils/scaleSize';

async function openFeedback(): Promise<void> {
  if (!(await isUserLogin())) {
    toastUtil.message('请登录');
    return routerHelper.navigate('LoginPage');
  }
  await RealNameCheck(await store.get('userInfo'), () =>
    routerHelper.navigate('FeatureSuggestPage'),
  );
}

/** Floats over the lower right corner of a page. */
export const FeedbackButton = () => (
  <Icon
    source={imgs.common.feedback}
    label="意见反馈"
    onPress={openFeedback}
    width={s(54)}
    style={styles.corner}
  />
);

/** What a list leaves free below its last row, so that the button never hides one. */
export const FEEDBACK_SIZE = s(64);

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0, bottom: s(8) },
});

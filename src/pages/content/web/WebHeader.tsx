/*
 * Draws the bar above web content, with an arrow and a caption on the left and the page's title
 * passed on to MyHeader. Both web pages and shop pages use it, and an inset one drops the top
 * padding.
 */
import { StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

interface Props {
  title?: string;
  /** Beside the arrow. */
  returnTitle?: string;
  /** It stands below the status bar already. */
  isInset?: boolean;
}

/** Its back control leaves the screen, whatever the page's history holds. */
export function WebHeader({ title, returnTitle = '返回主页', isInset }: Props) {
  // The default caption stands in only for undefined. A blank one, such as ' ', is drawn as it is,
  // while the label trims to nothing and falls back to 返回, so the button still has a name.
  const back = (
    <Button label={returnTitle.trim() || '返回'} onPress={routerHelper.goBack} style={styles.back}>
      <Mark source={imgs.common.arrow_left} width={s(8)} height={s(16)} />
      <Text style={styles.text} numberOfLines={1}>
        {returnTitle}
      </Text>
    </Button>
  );
  return (
    <MyHeader
      title={title}
      titleStyle={styles.title}
      leftView={back}
      style={isInset && styles.inset}
    />
  );
}

const styles = StyleSheet.create({
  inset: { paddingTop: 0 },
  title: { maxWidth: s(165) },
  back: {
    minHeight: s(50),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    paddingLeft: s(16),
  },
  text: { flexShrink: 1, fontSize: s(14) },
});

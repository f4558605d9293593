/*
 * Lists the settings as rows, many of which open another page or a rich text, while others act on
 * the spot, such as clearing the caches or checking for an update. The stored record of the rider
 * decides what is on view: a login name fills the phone row and brings up the row for cancelling
 * the account and the logout button. Logging out runs from the dialog through `leave`, which is
 * handed the way to the login page.
 */
import { StyleSheet } from 'react-native';

import { myConfig } from '@/app/config';
import { appUpdate } from '@/app/hotUpdate/appUpdate';
import { routerHelper, type BareName } from '@/app/navigation/routerHelper';
import { openRichText } from '@/app/richText/openRichText';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { showDialog } from '@/components/overlay/dialog';
import { withProgress } from '@/components/overlay/progress';
import { UIButton } from '@/components/UIButton';
import { openSystemSettings } from '@/platform/openSystemSettings';
import { replaceStr } from '@/utils/replaceStr';

import { leave } from '../session/leave';
import { useUserInfo } from '../session/useUserInfo';

import { useCaches } from './useCaches';

/**
 * Gives back a handler and does not navigate itself, so it can be called while the page is being
 * rendered.
 */
const open = (route: BareName) => () => routerHelper.navigate(route);

/**
 * Also gives back a handler. Texts are looked up under the page '用户协议' unless another is named:
 * `read('隐私政策')` uses that page, and only the text for minors names its own.
 */
const read =
  (name: string, page = '用户协议') =>
  () =>
    openRichText({ name, module: '设置', page });

const checkUpdate = async () => {
  await withProgress('正在检查更新', appUpdate.checkUpdate(true));
};

/**
 * Passed on to `logOut` as its argument, so the session code decides when it runs.
 */
const goToLogin = () => routerHelper.navigateForAPI('LoginPage');

/**
 * The first button has no handler: nothing but '退出' ends the session.
 */
const askToLogOut = () =>
  void showDialog({
    title: '提示',
    content: '您确定要退出么？',
    buttons: [{ text: '再想想' }, { text: '退出', primary: true, onPress: () => leave(goToLogin) }],
  });

/** Everything that a rider can set, read or end. The account's own entries need a login. */
export function SettingPage() {
  // Undefined without a record, which gives '暂未绑定' in the phone row. The hook reads again after a
  // login or logout, so the entries come and go while the page stays open.
  const loginName = useUserInfo()?.loginName;
  // `size` is a finished text, '0.00MB' until the caches have been measured. A cache that can't be
  // measured adds its last known figure.
  const { size, clearCache } = useCaches();
  return (
    <ListPage title="设置">
      <ListGroup title="账号">
        <ListRow label="手机号" value={loginName ? replaceStr(loginName, 3, 6, '*') : '暂未绑定'} />
        <ListRow label="修改登录密码" onPress={open('ModifyPassPage')} />
        <ListRow label="修改手机号" onPress={open('ModifyPhonePage')} />
      </ListGroup>

      <ListGroup title="更多">
        <ListRow label="一键清除缓存" value={size} onPress={clearCache} />
        <ListRow label="个性化设置" onPress={open('PersonalizedSettings')} />
        <ListRow
          label="软件版本"
          value={`v${myConfig.appVersion}`}
          onPress={open('UpdateRecordPage')}
        />
        <ListRow label="检查更新" onPress={checkUpdate} />
        <ListRow label="用户协议" onPress={read('用户协议')} />
        <ListRow label="隐私协议" onPress={read('隐私政策')} />
        <ListRow label="未成年隐私协议" onPress={read('未成年隐私协议', '未成年隐私协议')} />
        <ListRow label="字体大小" onPress={open('SetFontSizePage')} />
        <ListRow label="权限管理" onPress={open('PermissionManagementPage')} />
        {!!loginName && <ListRow label="注销账号" onPress={open('LogoutPage')} />}
      </ListGroup>

      <ListGroup title="授权">
        <ListRow label="第三方使用个人信息列表" onPress={read('第三方使用个人信息列表')} />
        <ListRow label="澈港公交权限列表" onPress={read('澈港公交权限列表')} />
        <ListRow label="撤回权限" onPress={openSystemSettings} />
      </ListGroup>

      {!!loginName && (
        <UIButton title="退出登录" plain onPress={askToLogOut} containerStyle={styles.logOut} />
      )}
    </ListPage>
  );
}

const styles = StyleSheet.create({ logOut: { alignSelf: 'center' } });

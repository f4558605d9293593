/*
 * Renders the invitation section and the address form and presses their buttons by accessible
 * name, checking which handlers run and with what. Both go through draw, which supplies the safe
 * area and the overlay host, and tap, which waits for the work that a press starts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { toastUtil } from '@/components/overlay/toast';

import { AddressModal } from './AddressModal';
import { InviteSection } from './InviteSection';

// Automocked, so the toast functions record their calls for the checks below.
jest.mock('@/components/overlay/toast');

const address = {
  receiver: '林晓',
  receiveNumber: '13800000001',
  receiverProvince: '省',
  receiverCity: '市',
  receiverDistrict: '区',
  receiverAddress: '海棠路18号',
};

const draw = (content: ReactNode) =>
  render(
    <SafeAreaProvider>
      <OverlayHost>{content}</OverlayHost>
    </SafeAreaProvider>,
  );
/**
 * getByRole throws when no button has the name, so a tap also proves that the button is there.
 */
const tap = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test.each([
  [-1, '邀请好友', 'onInvitePress'],
  [0, '去填写', 'onAddressPress'],
  [1, '去查看', 'onAddressDisabledPress'],
])('at status %s the section’s button is %s', async (runStatus, label, way) => {
  const on = {
    onInvitePress: jest.fn(),
    onAddressPress: jest.fn(),
    onAddressDisabledPress: jest.fn(),
    onViewInviteUsersPress: jest.fn(),
  };
  const mission = { missionId: 206, missionGroupCode: 54, codeDicJs: { misFinishSize: 3 } };
  const customData = '{"overFlag":1,"toFinSize":2,"finishSize":1}';
  const status = { ...mission, runStatus, customData };
  draw(<InviteSection {...on} shareData={mission} shareStatus={status} />);
  await tap(label);
  await tap('查看邀请用户');
  // Keeps the handlers called exactly once, in the order in which `on` declares them, so the
  // link's handler comes last.
  const taken = Object.entries(on).filter(([, { mock }]) => mock.calls.length === 1);
  expect(taken.map(([name]) => name)).toEqual([way, 'onViewInviteUsersPress']);
});

test('an address is saved once it is whole', async () => {
  const onConfirm = jest.fn();
  // Whole but for the name, which makes that the one thing to ask for.
  const myAddressInfo = { ...address, receiver: '' };
  draw(<AddressModal {...{ onConfirm, myAddressInfo }} onClose={jest.fn()} />);
  await tap('保存');
  expect(toastUtil.message).toHaveBeenCalledWith('请输入收货人姓名');
  fireEvent.changeText(screen.getByLabelText('请输入收货人姓名'), '林晓');
  await tap('保存');
  // Save was tapped twice, yet a single call is expected, carrying the completed address.
  expect(onConfirm.mock.calls).toEqual([[address]]);
});

test('one that is only to be read can’t be saved', () => {
  draw(<AddressModal disable myAddressInfo={address} onConfirm={jest.fn()} onClose={jest.fn()} />);
  expect(screen.getByDisplayValue('海棠路18号')).toBeTruthy();
  expect(screen.queryByText('保存')).toBeNull();
});

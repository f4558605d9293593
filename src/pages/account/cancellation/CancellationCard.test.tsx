/*
 * Checks which lines the card shows, and in which order, for statuses 1 to 4.
 */
import { render, screen } from '@testing-library/react-native';

import { CancellationCard } from './CancellationCard';

/**
 * Each time has a day of its own, so a line that took the wrong one fails. The 30 seconds must not
 * show.
 */
const times = {
  createTime: '2025-01-01 08:00:30',
  successTime: '2025-01-02 08:00:00',
  failTime: '2025-01-03 08:00:00',
  cancelTime: '2025-01-04 08:00:00',
};

it.each([
  [1, ['申请注销', '说明', '申请时间：2025-01-01 08:00']],
  [2, ['注销完成', '申请时间：2025-01-01 08:00', '审核时间：2025-01-02 08:00']],
  ['3', ['您的申请被驳回', '说明', '申请时间：2025-01-01 08:00', '审核时间：2025-01-03 08:00']],
  [4, ['您取消了申请', '说明', '申请时间：2025-01-01 08:00', '取消时间：2025-01-04 08:00']],
])('status %p', (status, lines) => {
  render(<CancellationCard application={{ id: 1, status, failReason: '说明', ...times }} />);
  // Takes in every text that is not empty, so a line too many fails as well as one missing.
  const texts = screen.getAllByText(/./).map(({ props }) => props.children as string);
  expect(texts).toEqual(lines);
});

it('shows no time that the server did not give', () => {
  render(<CancellationCard application={{ id: 1, status: 2, createTime: times.createTime }} />);
  expect(screen.getByText('审核时间：')).toBeOnTheScreen();
});

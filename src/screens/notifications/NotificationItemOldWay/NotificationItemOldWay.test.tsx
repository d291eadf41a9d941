/*
 * Checks the four values that the component hands to its render function, and both targets of a
 * press. The values are joined into one text, so a single query covers their content and order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigate } from '../../../utils/navigation';
import { handleOpenLink } from '../handleOpenLink';
import { NotificationItemOldWay } from '.';

jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../handleOpenLink', () => ({ handleOpenLink: jest.fn() }));

test('passes its details to the caller, and opens the inbox or the link on a press', () => {
  const data = { raw: { body: 'Read me' }, notificationType: 'News', link: '/news' };
  const { rerender } = render(
    <NotificationItemOldWay notification={{ id: 1, data, read_at: null, utc_created_at: '2026-03-05T01:30:00Z' }}>
      {(...shown) => <Text>{shown.join(' | ')}</Text>}
    </NotificationItemOldWay>,
  );
  // 1:30 AM UTC on March 5 is shown as 8:30 PM on March 4, so the date must shift together with
  // the time.
  fireEvent.press(screen.getByText('Read me | false | 8:30 PM | Wed, Mar 4'));
  expect(navigate).toHaveBeenCalledWith({ stack: 'LoggedStack', screen: 'NotificationsScreen' }, { link: '/news' });

  rerender(
    <NotificationItemOldWay
      customDateFormat="YYYY"
      notification={{ id: 1, data: { link: '/news' }, read_at: 'now', created_at: '2026-03-05T01:30:00Z', utc_created_at: '' }}
    >
      {(...shown) => <Text>{shown.join(' | ')}</Text>}
    </NotificationItemOldWay>,
  );
  // Without a `notificationType` the link itself is opened. The time now comes from `created_at`
  // and is shown without a shift.
  fireEvent.press(screen.getByText(' | true | 1:30 AM | 2026'));
  expect(handleOpenLink).toHaveBeenCalledWith('/news');
});

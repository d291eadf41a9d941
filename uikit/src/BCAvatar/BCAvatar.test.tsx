import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { BCAvatar, type BCAvatarProps } from '.';

test.each([
  ['ana', 'A'],
  ['  ana  ', 'A'],
  ['Ana Braga', 'AB'],
  ['Ana  Maria de Souza', 'AS'],
  ['🧹 Clean Team', '🧹T'],
])('"%s" has the initials "%s"', (name, initials) => {
  render(<BCAvatar size={40} name={name} />);
  expect(screen.getByText(initials)).toHaveStyle({ fontSize: 16, lineHeight: 24 });
});

test.each<[Partial<BCAvatarProps>, { picture: boolean; initials: boolean }]>([
  [
    { source: { uri: 'https://example.com/ana.png' }, name: 'Ana' },
    { picture: true, initials: false },
  ],
  [
    { source: { uri: '' }, name: 'Ana' },
    { picture: false, initials: true },
  ],
  [{ source: { uri: null } }, { picture: false, initials: false }],
])('initials appear only without a picture: %j', (props, { picture, initials }) => {
  render(<BCAvatar size={40} {...props} />);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(picture ? 1 : 0);
  expect(screen.queryAllByText('A')).toHaveLength(initials ? 1 : 0);
});

test('initials replace a broken picture until the source changes', () => {
  const onError = jest.fn();
  const avatar = (uri: string) => <BCAvatar size={40} name="Ana" source={{ uri }} onError={onError} />;
  const { rerender } = render(avatar('https://example.com/gone.png'));
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(screen.getByText('A')).toBeOnTheScreen();
  expect(onError).toHaveBeenCalledTimes(1);

  rerender(avatar('https://example.com/ana.png'));
  expect(screen.queryByText('A')).toBeNull();
});

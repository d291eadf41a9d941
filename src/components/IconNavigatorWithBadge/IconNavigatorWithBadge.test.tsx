import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { IconNavigatorWithBadge } from '.';

type Props = Partial<ComponentProps<typeof IconNavigatorWithBadge>>;

/** Returns the badge's text and width, or undefined if there is no badge. */
function shownBadge(props: Props) {
  render(<IconNavigatorWithBadge name="house" {...props} />);
  const badge = screen.root.children[1];
  if (typeof badge !== 'object') return undefined;
  return { text: screen.queryByText(/^\d/)?.children.join(''), width: StyleSheet.flatten(badge.props.style).width };
}

test.each<[string, Props, ReturnType<typeof shownBadge>]>([
  ['99', { badgeCount: 99, badgeSize: 14 }, { text: '99', width: 14 }],
  ['a count above 99', { badgeCount: 100, badgeSize: 14 }, { text: '99+', width: 20 }],
  ['a count of 0 that shows all the same', { badgeCount: 0, showBadge: true }, { text: '0', width: 16 }],
  ['a flag in place of a count', { badgeCount: true, badgeSize: 12 }, { text: undefined, width: 12 }],
  ['no count, only the badge', { showBadge: true, badgeSize: 12 }, { text: undefined, width: 20 }],
  ['a count of 0', { badgeCount: 0 }, undefined],
  ['a flag that is off', { badgeCount: false }, undefined],
])('%s', (_, props, badge) => {
  expect(shownBadge(props)).toEqual(badge);
});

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
  ['shows a count of 99', { badgeCount: 99, badgeSize: 14 }, { text: '99', width: 14 }],
  ['shows a count above 99 as 99+', { badgeCount: 100, badgeSize: 14 }, { text: '99+', width: 20 }],
  ['shows a count of 0 if showBadge is set', { badgeCount: 0, showBadge: true }, { text: '0', width: 16 }],
  ['shows a badge without a number if the count is true', { badgeCount: true, badgeSize: 12 }, { text: undefined, width: 12 }],
  ['shows a badge without a number if only showBadge is set', { showBadge: true, badgeSize: 12 }, { text: undefined, width: 20 }],
  ['hides a count of 0', { badgeCount: 0 }, undefined],
  ['hides the badge if the count is false', { badgeCount: false }, undefined],
])('%s', (_, props, badge) => {
  expect(shownBadge(props)).toEqual(badge);
});

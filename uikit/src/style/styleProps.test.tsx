/*
 * Renders components and checks the flattened style of the result, so each expectation covers the
 * whole path from props through the resolver to React Native. No `ThemeWrapper` is rendered, so
 * `useTheme` returns the context's default value.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';
import { BCCard } from '../BCCard';
import { BCContainerWithDefaultProps as BCContainer } from '../BCContainer';
import { BCDivider } from '../BCDivider';
import { BCText, type BCTextProps } from '../BCText';

// Whole numbers, also as strings, are scale indexes: `mt: '4'` gives `space[4]`, 20. "38px" is no
// index and becomes 38, while "10%" stays a string. The text style wins over the props: `fontSize:
// 0` means 14, but `body1` keeps it at 16.
test.each<[BCTextProps, object]>([
  [{}, { color: '#334465', fontFamily: 'Lato-Regular', fontSize: 16, lineHeight: 24 }],
  [{ fontSize: 0 }, { fontSize: 16 }],
  [{ fontSize: 0, textStyle: 'none of the theme' }, { fontSize: 14 }],
  [{ fontSize: 0, style: { fontSize: 30 } }, { fontSize: 30 }],
  [
    { textStyle: 'body2', color: 'gray', fontWeight: '3' },
    { fontSize: 14, color: '#8A8A8F', fontWeight: 400 },
  ],
  [{ textStyle: 'caption', color: 'main' }, { color: '#999999' }],
  [
    { color: 'blacks.7', mt: '4', mb: 4, ml: '38px', mr: '10%' },
    { color: 'rgba(0,0,0,.5)', marginTop: 20, marginBottom: 20, marginLeft: 38, marginRight: '10%' },
  ],
])('a text with %j looks like %j', (props, look) => {
  render(<BCText {...props}>Text</BCText>);
  expect(screen.getByText('Text')).toHaveStyle(look);
});

// A default `my` gives way only to `my` or `m`, so `mx` leaves it alone. Zero counts as a given
// value.
test.each<[string, ReactElement, ViewStyle]>([
  ['row overrides flexDirection', <BCContainer testID="box" row flexDirection="column" />, { flexDirection: 'row' }],
  ['px changes only the horizontal padding', <BCContainer testID="box" px={0} />, { padding: 8, paddingHorizontal: 0 }],
  ['an undefined prop keeps the default', <BCContainer testID="box" bg={undefined} />, { backgroundColor: '#FFF' }],
  ['a card ignores borderRadius', <BCCard testID="box" borderRadius={5} />, { borderRadius: 4, padding: 0 }],
  ['a divider with mx keeps its vertical margin', <BCDivider testID="box" mx={3} />, { marginVertical: 8 }],
  ["m replaces a divider's vertical margin", <BCDivider testID="box" m={0} />, { margin: 0, marginVertical: undefined }],
])('%s', (_, element, look) => {
  render(element);
  expect(screen.getByTestId('box')).toHaveStyle(look);
});

test('texts with the same props share one style', () => {
  render(
    <>
      <BCText mt={2}>One</BCText>
      <BCText mt={2}>Two</BCText>
    </>,
  );
  // Index 0 holds the cached style. `toBe` is needed because `toHaveStyle` would also accept two
  // equal objects.
  const [one, two] = ['One', 'Two'].map((text) => screen.getByText(text).props.style[0]);
  expect(one).toBe(two);
});

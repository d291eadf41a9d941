/*
 * Three renders in a fixed order: the first caches a style for the colour "main", the second
 * merges overrides, and the third must not get the cached style back. The merge outlives the test,
 * so later tests in this file would see the changed colours.
 */
import { render, screen } from '@testing-library/react-native';
import { BCText } from '../BCText';
import { colors, type ThemeOverrides, ThemeWrapper, useTheme } from '.';

test('overrides change the default theme permanently, even for styles used before', () => {
  const theme: ThemeOverrides = { colors: { main: '#123456', info: '#654321' }, space: [0, 5] };
  let seen: ReturnType<typeof useTheme> | undefined;
  const Spy = () => {
    seen = useTheme();
    return null;
  };
  const sample = <BCText color="main">Sample</BCText>;

  render(<ThemeWrapper>{sample}</ThemeWrapper>);
  expect(screen.getByText('Sample')).toHaveStyle({ color: '#29C2AF' });

  render(
    <ThemeWrapper theme={theme}>
      <Spy />
    </ThemeWrapper>,
  );
  // Arrays merge by index, so only `space[1]` changes. The button keeps its colour, which was
  // copied when the theme was built.
  expect(seen).toMatchObject({ space: [0, 5, 8, 16, 20, 32, 64, 128, 256, 512], buttons: { primary: { backgroundColor: '#29C2AF' } } });

  render(<ThemeWrapper>{sample}</ThemeWrapper>);
  expect(screen.getByText('Sample')).toHaveStyle({ color: '#123456' });
  expect(colors).toMatchObject({ main: '#123456', info: '#654321' });
});

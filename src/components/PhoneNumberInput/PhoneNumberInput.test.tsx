import { fireEvent, render, screen } from '@testing-library/react-native';
import { PhoneNumberInput } from '.';
import { findCountry, searchCountries } from './countries';

const namesOf = (text: string) => searchCountries(text).map(({ name }) => name);

test.each([
  ['reunion', ['Réunion']],
  ['+49', ['Germany']],
  ['germ', ['Germany']],
  ['nowhere', []],
])('"%s" finds %j', (text, names) => expect(namesOf(text)).toEqual(names));

test('onSelect receives the country that was found by its name', () => {
  const onSelect = jest.fn();
  render(<PhoneNumberInput countryCode="US" onSelect={onSelect} />);
  fireEvent.press(screen.getByLabelText('United States +1'));
  fireEvent.changeText(screen.getByPlaceholderText('Enter country name'), 'braz');
  fireEvent.press(screen.getByText(/Brazil/));
  expect(onSelect).toHaveBeenCalledWith(findCountry('BR'));
});

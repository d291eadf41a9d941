import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { TaxSection } from '.';

const offer = { isUSTaxableOffer: true, currency: '$', salesTaxValue: 5.7, cleanerPrice: '95.00', propertyState: 'Florida' };

test.each<[string, Partial<ComponentProps<typeof TaxSection>>]>([
  ['no tax is collected', { isUSTaxableOffer: false }],
  ['the tax is 0', { salesTaxValue: 0 }],
  ['the tax could not be calculated', { salesTaxValue: -1, loadingTaxes: true }],
  ["the cleaner's share is below 10", { cleanerPrice: 9.5 }],
])('shows nothing if %s', (_, changes) => {
  render(<TaxSection {...offer} {...changes} />);
  expect(screen.toJSON()).toBeNull();
});

test('shows the tax and the amount that is left', () => {
  render(<TaxSection {...offer} />);
  screen.getByText('Sales tax collected - Florida 6%');
  screen.getByText('$89.30');
});

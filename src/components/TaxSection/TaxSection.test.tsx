import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { TaxSection } from '.';

const offer = { isUSTaxableOffer: true, currency: '$', salesTaxValue: 5.7, cleanerPrice: '95.00', propertyState: 'Florida' };

test.each<[string, Partial<ComponentProps<typeof TaxSection>>]>([
  ['no tax is collected', { isUSTaxableOffer: false }],
  ['there is none', { salesTaxValue: 0 }],
  ['it could not be worked out', { salesTaxValue: -1, loadingTaxes: true }],
  ['the share is below 10', { cleanerPrice: 9.5 }],
])('says nothing when %s', (_, changes) => {
  render(<TaxSection {...offer} {...changes} />);
  expect(screen.toJSON()).toBeNull();
});

test('tells the tax and what is left after it', () => {
  render(<TaxSection {...offer} />);
  screen.getByText('Sales tax collected - Florida 6%');
  screen.getByText('$89.30');
});

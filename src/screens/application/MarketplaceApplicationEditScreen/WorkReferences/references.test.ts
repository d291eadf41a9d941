import { noPhone } from '../../../../utils/phone';
import { emptyReference, entriesOf, type Reference, referencesRules } from './references';

const reference = (values: Partial<Reference>): Reference => ({ ...emptyReference('', 'Please recommend me'), ...values });
const phone = { ...noPhone, digits: '7700900100', country: 'GB', callingCode: '44' };
const olivia = reference({ contactName: 'Olivia', phone });

test.each<[string, Reference[], string[]]>([
  ['one whole reference is enough', [olivia, reference({})], []],
  ['the first reference is required', [reference({}), olivia], ['0 contactName yupErrors.required', '0 phone yupErrors.required']],
  [
    'a country code is not a phone number',
    [reference({ contactName: 'Noah', phone: { ...phone, digits: '' } })],
    ['0 phone yupErrors.required'],
  ],
  ['a second reference must be complete', [olivia, reference({ contactName: 'Noah' })], ['1 phone yupErrors.required']],
  [
    'an e-mail address must be valid',
    [reference({ contactName: 'Noah', way: 'email', customerEmail: 'noah@' })],
    ['0 customerEmail yupErrors.email'],
  ],
  [
    'a phone number must be valid',
    [reference({ contactName: 'Noah', phone: { ...phone, digits: '+4479' } })],
    ['0 phone errors.addValidPhoneNumber'],
  ],
  ['a hidden e-mail address is not checked', [{ ...olivia, customerEmail: 'olivia@' }], []],
])('%s', (_, references, messages) => {
  const { error } = referencesRules.safeParse({ references });
  expect((error?.issues ?? []).map(({ path, message }) => `${path.slice(1).join(' ')} ${message}`)).toEqual(messages);
});

test('only the chosen contact method is sent', () => {
  const entries = entriesOf([
    { ...olivia, customerEmail: 'olivia@example.com' },
    reference({}),
    { ...olivia, way: 'email', customerEmail: 'o@example.com ' },
  ]);
  expect(Object.keys(entries)).toEqual(['0', '2']);
  expect(entries['0']).toMatchObject({ contactType: 'phone', contactInformation: '+44 7700900100', customerEmail: '' });
  expect(entries['2']).toMatchObject({ contactType: 'email', contactInformation: 'o@example.com', customerPhoneNumber: '' });
});

export const accountAddressTestIds = {
  ADDRESS_SELECTOR: 'account-address-selector',
  CANT_FIND_ADDRESS_CHECKBOX: 'cant-find-address-checkbox',
  MANUAL_INPUT_STREET: 'manual-input-street',
  MANUAL_INPUT_CITY: 'manual-input-city',
  MANUAL_INPUT_STATE: 'manual-input-state',
  MANUAL_INPUT_COUNTRY: 'manual-input-country',
  SAVE_ADDRESS_BUTTON: 'save-address-button',
};

import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { storage } from '../../../platform/storage';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { firstSaveKey } from '../../../utils/instantBids';
import { registerSnackbar } from '../../../utils/snackbar';
import { unsavedForms } from '../../../utils/unsavedForm';
import { BID_TYPES, Steps } from './steps';
import { useInstantBids } from './useInstantBids';
import { withDraft, wizardDraft, wizardOf } from './wizard';

const mockNavigation = {
  goBack: jest.fn(),
  dispatch: jest.fn(),
  addListener: () => () => {},
  isFocused: jest.fn(() => true),
  getState: () => undefined,
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'wizard' }),
}));

const record = '/api/3.0/instant-bid-settings';
const settings = {
  is_enabled: false,
  charge_type: 1,
  bid_message: 'Hello',
  fee_per_extra_bed: 5,
  fee_per_extra_distance_unit: 2,
  templates: [{ id: 8, amount: 120, template_option: { id: 12, bedrooms: 2 } }],
};
const options = [
  { id: 11, bedrooms: 1, bathrooms: 1, beds: 1 },
  { id: 12, bedrooms: 2, bathrooms: 1, beds: 2 },
];
const loaded = {
  [`GET ${record}`]: { data: { data: { settings } } },
  [`GET ${record}/template-options`]: { data: { data: options } },
  [`GET ${record}/price-suggestions`]: { status: 500 },
};
const saved = { [`PUT ${record}`]: { data: { data: {} } } };
const validate = `POST ${record}/validate-message`;
const switchOn = 'POST /api/3.0/contractor-instant-bids/change-status';

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  await storage.removeItem(firstSaveKey(createStore().getState().contractor.id));
});

async function open() {
  answerRequests(loaded);
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const wizard = renderHook(useInstantBids, { wrapper }).result;
  await waitFor(() => expect(wizard.current.status).toBe('ready'));
  return { store, wizard, press: () => act(async () => wizard.current.handleBottomButtonPressed()) };
}

async function openAtMessage() {
  const opened = await open();
  for (let step = 1; step < Steps.MESSAGE; step += 1) await opened.press();
  return opened;
}

test.each([
  ['the settings', { [`GET ${record}`]: { status: 500 } }],
  ['the sizes', { [`GET ${record}/template-options`]: { data: { data: [] } } }],
])("the wizard can't be used without %s", async (_, failure) => {
  const { wizard } = await open();
  answerRequests({ ...loaded, ...failure });
  await act(() => wizard.current.load());
  expect(wizard.current.status).toBe('failed');
  act(() => wizard.current.handleGoBack());
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test.each(Object.values(BID_TYPES))('saved fees of type %i open as they are', (charge_type) => {
  const wizard = wizardOf(options, { settings: { ...settings, charge_type, fee_per_extra_bathroom: 4 } });
  expect(wizard).toMatchObject({ bidType: charge_type, additionalFees: { feePerExtraBed: 5, feePreExtraBathroom: 4 } });
});

test("an unchanged fee doesn't count as an unsaved change", async () => {
  const { wizard } = await open();
  act(() => {
    wizard.current.handleChangePrice(2, '120.00');
    wizard.current.changeFee('feePerExtraBed', '5.00');
  });
  expect(unsavedForms.has('wizard')).toBe(false);
  act(() => wizard.current.handleChangePrice(2, '125.00'));
  expect(unsavedForms.has('wizard')).toBe(true);

  // A log-in doesn't ask about the changes, because the draft contains them all.
  const go = jest.fn();
  act(() => unsavedForms.leaveForLogIn(go));
  expect(go).toHaveBeenCalled();
});

test.each([
  [120, 125],
  [150, 150],
])('with a saved fee of %i, a draft that has raised 120 to 125 is restored to %i', async (amount, restored) => {
  const wizard = wizardOf(options, { settings });
  const raised = wizard.parsedTemplates.map((template) => (template.amount === 120 ? { ...template, amount: 125 } : template));
  const draft = wizardDraft.parse({ ...wizard, parsedTemplates: raised, message: 'Good morning', saved: wizard });
  const templates = [{ id: 8, amount, template_option: { id: 12, bedrooms: 2 } }];
  const restoredWizard = withDraft(wizardOf(options, { settings: { ...settings, templates } }), draft);
  expect(restoredWizard).toMatchObject({ message: 'Good morning', parsedTemplates: [{ amount: 0 }, { amount: restored }] });
});

test.each([
  [undefined, 'mi'],
  ['mile', 'mi'],
  ['km', 'km'],
  ['kilometer', 'km'],
])('if the server counts in %p, the distance fee is per %s', (distance_unit, distanceUnit) => {
  expect(wizardOf(options, { distance_unit })).toMatchObject({ distanceUnit });
});

test.each([
  [204, Steps.PREVIEW, null],
  [422, Steps.MESSAGE, 'wrongMessage'],
  [429, Steps.MESSAGE, null],
  [500, Steps.MESSAGE, null],
  [200, Steps.MESSAGE, null],
])('only a 204 accepts the message: %i', async (status, step, dialog) => {
  const { wizard, press } = await openAtMessage();
  answerRequests({ [validate]: { status } });
  await press();
  expect(wizard.current).toMatchObject({ currentStep: step, dialog, isChecking: false });
});

test('the result of a message check is ignored after the cleaner goes back', async () => {
  const { wizard, press } = await openAtMessage();
  const asked = answerRequests({ [validate]: { status: 204 } });
  await act(async () => {
    wizard.current.handleBottomButtonPressed();
    wizard.current.handleGoBack();
  });
  expect(wizard.current).toMatchObject({ currentStep: Steps.ADDITIONAL_FEES, isChecking: false });
  await press();
  await press();
  expect(wizard.current.currentStep).toBe(Steps.PREVIEW);
  expect(asked.filter(({ request }) => request === validate)).toHaveLength(2);
});

test('the first save turns instant bids on; if that fails, the next save tries again', async () => {
  const { store, wizard, press } = await openAtMessage();
  act(() => wizard.current.setMessage(''));
  await press();
  for (const [answer, isOn, dialog] of [
    [{ status: 500 }, false, null],
    [{}, true, 'saved'],
    [{ status: 500 }, true, 'saved'],
  ] as const) {
    const asked = answerRequests({ ...saved, [switchOn]: answer });
    act(() => wizard.current.closeDialog());
    await press();
    expect(wizard.current).toMatchObject({ dialog, status: 'ready', currentStep: Steps.PREVIEW });
    expect(store.getState().contractor).toMatchObject({
      areInstantBidsEnabled: isOn,
      instantBidsSettings: { settings: { is_enabled: isOn, templates: [{ amount: 120, template_option: { id: 12 } }] } },
    });
    expect(asked.find(({ request }) => request === `PUT ${record}`)?.body).toMatchObject({
      charge_type: 1,
      bid_message: '',
      fee_per_extra_bed: 5,
      templates: [{ template_option_id: 12, amount: 120 }],
    });
  }
});

test('a double press saves once; behind another screen, the wizard closes with a snackbar', async () => {
  const { wizard, press } = await openAtMessage();
  act(() => wizard.current.setMessage(''));
  await press();
  const openSnackbar = jest.fn();
  const stop = registerSnackbar(openSnackbar);
  const asked = answerRequests({ ...saved, [switchOn]: {} });
  mockNavigation.isFocused.mockReturnValue(false);
  await act(async () => {
    wizard.current.handleBottomButtonPressed();
    wizard.current.handleBottomButtonPressed();
  });
  mockNavigation.isFocused.mockReturnValue(true);
  stop();
  expect(asked.filter(({ request }) => request === `PUT ${record}`)).toHaveLength(1);
  expect(openSnackbar).toHaveBeenCalledWith({ type: 'success', message: 'Your Instant Bids have been configured!' });
  expect(mockNavigation.dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'POP', source: 'wizard' }));
  expect(wizard.current.dialog).toBeNull();
});

test('after a lost response, leaving the wizard loads the saved fees', async () => {
  const { store, wizard, press } = await openAtMessage();
  act(() => wizard.current.setMessage(''));
  await press();
  const stored = { data: { data: { settings: { ...settings, fee_per_extra_bed: 9 } } } };
  answerRequests({ [`PUT ${record}`]: 'no connection', [`GET ${record}`]: stored });
  await press();
  await act(async () => wizard.current.leave());
  expect(store.getState().contractor.instantBidsSettings?.settings?.fee_per_extra_bed).toBe(9);
});

test('hourly fees start empty, and a refused save keeps the entries', async () => {
  const { wizard, press } = await openAtMessage();
  act(() => wizard.current.handleChangeBidType(BID_TYPES.PER_HOUR));
  act(() => wizard.current.setMessage(''));
  const asked = answerRequests({ [`PUT ${record}`]: { status: 422 } });
  await press();
  expect(asked.find(({ request }) => request === `PUT ${record}`)?.body).toMatchObject({
    charge_type: 2,
    fee_per_extra_bed: 0,
    fee_per_extra_distance_unit: 2,
    templates: [],
  });
  expect(wizard.current).toMatchObject({ dialog: null, status: 'ready', currentStep: Steps.MESSAGE, isAllTemplatesEmpty: true });
});

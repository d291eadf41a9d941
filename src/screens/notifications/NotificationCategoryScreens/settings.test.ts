/*
 * Checks the pure functions that read, change and prepare the list of settings, without rendering
 * anything. The functions return new lists, so results can be passed from one to the next, as in a
 * reset followed by a pick.
 */
import type { SettingItem } from '../../../services/notificationSettings';
import { arranged, ofCategory, selectionOf, settingsToSend, withAll, withDefaults, withValue } from './settings';

/**
 * By default a channel shows one of its three forms: a boolean can be switched, while null and `-`
 * can't.
 */
const item = (fields: Partial<SettingItem> = {}): SettingItem => ({
  notification_type_id: 1,
  notification_type: 'chat_message',
  notification_category_key: 'customers',
  input_type: 'checkbox',
  in_app: false,
  email: null,
  mobile: '-',
  sms: null,
  ...fields,
});

/**
 * Has `minutes: 30` but no `hour`, as if it came from the server and nobody had picked an option
 * yet.
 */
const summary = item({
  input_type: 'inputAndCheckbox',
  key_to_change: 'minutes',
  minutes: 30,
  title: 'Remind me',
  input_options: [
    { value: 0, text: 'At once' },
    { value: 30, text: '30 minutes' },
  ],
});

test('a column changes only existing settings, and "mobile" also changes SMS', () => {
  const projectTypes = [{ key: 'cleaning', in_app: false, mobile: null }];
  const items = [
    item({ projectTypes }),
    item({ mobile: false, sms: false, has_sms_option: true }),
    item({ mobile: false, sms: false }),
    item({ mobile: '-', sms: false, has_sms_option: true }),
    item({ mobile: null, sms: false, has_sms_option: true, projectTypes: null }),
  ];
  // `email` is missing because it is null in every item. `mobile` counts as off, since `-` is not
  // a boolean and isn't taken for on.
  expect(selectionOf(items)).toStrictEqual({ in_app: false, mobile: false, sms: false });

  expect(withAll(items, 'in_app', true)[0]).toMatchObject({ in_app: true, projectTypes: [{ in_app: true, mobile: null }] });
  // SMS follows the mobile column in the second and fourth items. The first has no SMS value, the
  // third lacks `has_sms_option`, and in the fifth `mobile` is null.
  const onPhone = withAll(items, 'mobile', true);
  expect(onPhone).toMatchObject([
    { mobile: '-', sms: null },
    { mobile: true, sms: true },
    { mobile: true, sms: false },
    { mobile: '-', sms: true },
    { mobile: null, sms: false, projectTypes: null },
  ]);
  expect(selectionOf(onPhone).mobile).toBe(true);
  expect(withAll(onPhone, 'mobile', false).some(({ sms }) => sms)).toBe(false);
});

// The last column is the number expected in the request. Undefined means that the field is left
// out, even though the loaded item says 30.
test.each<[string, SettingItem[], number | undefined]>([
  ['untouched', [summary], undefined],
  ['picked', withValue([summary], 0, 'hour', summary.input_options?.[1]), 30],
  ['reset', withDefaults([summary]), 0],
  ['picked after a reset', withValue(withDefaults([summary]), 0, 'hour', summary.input_options?.[1]), 30],
  ['reset after a pick', withDefaults(withValue([summary], 0, 'hour', summary.input_options?.[1])), 0],
])('sends the minutes of a choice that is %s', (_, items, minutes) => {
  // The trip through JSON drops undefined fields, as happens when a request body is serialized.
  const [sent] = JSON.parse(JSON.stringify(settingsToSend(items)));
  expect(sent.minutes).toBe(minutes);
  expect(sent).toMatchObject({ type: 'chat_message', email: null, mobile: false });
  for (const own of ['title', 'input_options', 'key_to_change']) expect(sent).not.toHaveProperty(own);
});

test('only one frequency is active, and it keeps its time', () => {
  const notificationQuestion = {
    immediately: { title: '', currentActive: true },
    onceADay: { title: '', currentActive: false, startAt: '8' },
  };
  // The path leads to item 0, then its question, then `onceADay`. Both options are switched off
  // first, and then this one is switched on.
  const items = withValue([item({ notificationQuestion })], [0, 'notificationQuestion', 'onceADay'], 'currentActive', true);
  expect(items[0]?.notificationQuestion).toEqual({
    immediately: { title: '', currentActive: false },
    onceADay: { title: '', currentActive: true, startAt: '8' },
  });
});

test('user feedback settings are listed only on their own screen', () => {
  const items = [item(), item({ notification_category_key: 'user_feedback' }), item()];
  // Rows are numbered after filtering, so the third item gets index 1. Updates rely on this index
  // to find the item.
  expect(ofCategory({ items }, 'projects').items).toEqual(arranged([item(), item()]));
  expect(ofCategory({ items }, 'user_feedback').items).toMatchObject([{ showBgGrey: false, elementKeyOnData: 0 }]);
});

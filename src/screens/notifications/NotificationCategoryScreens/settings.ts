import type { Channel, SettingItem, SettingsDocument } from '../../../services/notificationSettings';

export const USER_FEEDBACK = 'user_feedback';

/** Of the ways to be told of projects at most one is active. */
export const CURRENT_ACTIVE = 'currentActive';

export const HOUR = 'hour';

export const channels = ['in_app', 'email', 'mobile', 'sms'] as const satisfies Channel[];

type Path = (string | number)[];

/** Changes a field of the item at a position, or of a record inside it. */
export type UpdateValue = (target: number | Path, field: string, value: unknown) => void;

/** With the place and the shade of each row. */
export const arranged = (items: readonly SettingItem[]): SettingItem[] =>
  items.map((item, position) => ({ ...item, showBgGrey: position % 2 === 1, elementKeyOnData: position }));

/** The user-feedback settings come with every category, and have their own. */
export const ofCategory = ({ items, ...document }: SettingsDocument, category: string): SettingsDocument => ({
  ...document,
  items: arranged(items.filter((item) => (item.notification_category_key === USER_FEEDBACK) === (category === USER_FEEDBACK))),
});

export function withValue(items: readonly SettingItem[], target: number | Path, field: string, value: unknown): SettingItem[] {
  const path = typeof target === 'number' ? [target] : target;
  const [position] = path;
  const before = field === CURRENT_ACTIVE ? items.map((item, i) => (i === position ? withoutActive(item) : item)) : items;
  return updateNestedData(before, [...path, field], value) as SettingItem[];
}

const withoutActive = (item: SettingItem): SettingItem => ({
  ...item,
  notificationQuestion: Object.fromEntries(
    Object.entries(item.notificationQuestion ?? {}).map(([name, option]) => [name, { ...option, [CURRENT_ACTIVE]: false }]),
  ),
});

/** The same data with one value changed; records on the way that don't exist are made. */
export function updateNestedData(data: unknown, [key, ...rest]: Path, value: unknown): unknown {
  if (key === undefined) return value;
  const copy = (Array.isArray(data) ? [...data] : { ...(data as object | undefined) }) as Record<string | number, unknown>;
  copy[key] = updateNestedData(copy[key], rest, value);
  return copy;
}

const isOn = (value: unknown) => Boolean(value) && value !== '-';

const has = (item: SettingItem, channel: Channel) => [item, ...(item.projectTypes ?? [])].some((one) => typeof one[channel] === 'boolean');

/** For each channel that exists whether anything comes that way: the next press on its column then turns all off. */
export const selectionOf = (items: readonly SettingItem[]): Partial<Record<Channel, boolean>> =>
  Object.fromEntries(
    channels
      .filter((channel) => items.some((item) => has(item, channel)))
      .map((channel) => [channel, items.some((item) => isOn(item[channel]))]),
  );

/** Turns a whole column on or off. A channel that a kind of notification doesn't have stays away. */
export const withAll = (items: readonly SettingItem[], channel: Channel, value: boolean): SettingItem[] =>
  items.map((item) => ({
    ...item,
    ...(typeof item[channel] === 'boolean' && { [channel]: value }),
    // An SMS follows the phone's column, also where there is no push message.
    ...(channel === 'mobile' && item.mobile !== null && item.has_sms_option && typeof item.sms === 'boolean' && { sms: value }),
    ...(item.projectTypes && {
      projectTypes: item.projectTypes.map((type) => (typeof type[channel] === 'boolean' ? { ...type, [channel]: value } : type)),
    }),
  }));

/** All that exists turned on, and of each list of choices the first one. */
export function withDefaults(items: readonly SettingItem[]): SettingItem[] {
  const selected = channels.reduce<readonly SettingItem[]>((now, channel) => withAll(now, channel, true), items);
  return selected.map((item) => {
    const [first] = item.input_options ?? [];
    if (item.input_type !== 'inputAndCheckbox' || !item.key_to_change || !first) return item;
    return { ...item, [item.key_to_change]: first.value, [HOUR]: first, isReset: true };
  });
}

/** What the platform gets back: all but what it alone knows. Of a choice that nobody has touched it keeps its own value. */
export const settingsToSend = (items: readonly SettingItem[]) =>
  items.map(({ title: _, input_options: __, key_to_change: field, ...item }) => {
    const sent: Record<string, unknown> = { ...item, type: item.notification_type };
    for (const channel of channels) if (sent[channel] === '-') sent[channel] = false;
    if (field) sent[field] = item.hour?.value;
    return sent;
  });

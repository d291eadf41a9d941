import type { Channel, SettingItem, SettingsDocument } from '../../../services/notificationSettings';

export const USER_FEEDBACK = 'user_feedback';

/** Field of a frequency. At most one frequency is active. */
export const CURRENT_ACTIVE = 'currentActive';

export const HOUR = 'hour';

export const channels = ['in_app', 'email', 'mobile', 'sms'] as const satisfies Channel[];

type Path = (string | number)[];

/** Changes a field of the item at an index, or of a nested record at a path. */
export type UpdateValue = (target: number | Path, field: string, value: unknown) => void;

/** Adds the index and the background of each row. */
export const arranged = (items: readonly SettingItem[]): SettingItem[] =>
  items.map((item, position) => ({ ...item, showBgGrey: position % 2 === 1, elementKeyOnData: position }));

/** Keeps only the settings of a category, because the server adds the user feedback settings to every one. */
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

/** Returns a copy with one changed value. Creates missing records along the path. */
export function updateNestedData(data: unknown, [key, ...rest]: Path, value: unknown): unknown {
  if (key === undefined) return value;
  const copy = (Array.isArray(data) ? [...data] : { ...(data as object | undefined) }) as Record<string | number, unknown>;
  copy[key] = updateNestedData(copy[key], rest, value);
  return copy;
}

const isOn = (value: unknown) => Boolean(value) && value !== '-';

const has = (item: SettingItem, channel: Channel) => [item, ...(item.projectTypes ?? [])].some((one) => typeof one[channel] === 'boolean');

/**
 * Returns whether any notification is on, for each existing channel. If so, the link above the column turns all off. Settings for single
 * project types don't count.
 */
export const selectionOf = (items: readonly SettingItem[]): Partial<Record<Channel, boolean>> =>
  Object.fromEntries(
    channels
      .filter((channel) => items.some((item) => has(item, channel)))
      .map((channel) => [channel, items.some((item) => isOn(item[channel]))]),
  );

/** Turns a channel on or off for all notification types that support it. */
export const withAll = (items: readonly SettingItem[], channel: Channel, value: boolean): SettingItem[] =>
  items.map((item) => ({
    ...item,
    ...(typeof item[channel] === 'boolean' && { [channel]: value }),
    // The mobile column also controls SMS, even if push messages aren't available (`-`).
    ...(channel === 'mobile' && item.mobile !== null && item.has_sms_option && typeof item.sms === 'boolean' && { sms: value }),
    ...(item.projectTypes && {
      projectTypes: item.projectTypes.map((type) => (typeof type[channel] === 'boolean' ? { ...type, [channel]: value } : type)),
    }),
  }));

/** Turns everything on and selects the first option of each list. */
export function withDefaults(items: readonly SettingItem[]): SettingItem[] {
  const selected = channels.reduce<readonly SettingItem[]>((now, channel) => withAll(now, channel, true), items);
  return selected.map((item) => {
    const [first] = item.input_options ?? [];
    if (item.input_type !== 'inputAndCheckbox' || !item.key_to_change || !first) return item;
    return { ...item, [item.key_to_change]: first.value, [HOUR]: first, isReset: true };
  });
}

/** Removes the fields that only the server sets. An unchanged choice is left out, so that the server keeps its value. */
export const settingsToSend = (items: readonly SettingItem[]) =>
  items.map(({ title: _, input_options: __, key_to_change: field, ...item }) => {
    const sent: Record<string, unknown> = { ...item, type: item.notification_type };
    for (const channel of channels) if (sent[channel] === '-') sent[channel] = false;
    if (field) sent[field] = item.hour?.value;
    return sent;
  });

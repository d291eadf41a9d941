import { fixDateTimeWithTimezone, getInitialDateTimeWithTimezone } from '.';

const unchanging = 'Asia/Kolkata';

// Each row has a local time in the zone and the same moment in UTC. The device's own zone must not matter.
const moments: [timezone: string, clock: [number, number, number, number, number], instant: string][] = [
  ['America/New_York', [2025, 2, 9, 1, 30], '2025-03-09T06:30:00.000Z'],
  ['America/New_York', [2025, 2, 9, 10, 0], '2025-03-09T14:00:00.000Z'],
  ['America/New_York', [2025, 10, 2, 10, 0], '2025-11-02T15:00:00.000Z'],
  ['America/New_York', [2025, 11, 31, 22, 15], '2026-01-01T03:15:00.000Z'],
  ['Europe/Berlin', [2025, 2, 30, 10, 0], '2025-03-30T08:00:00.000Z'],
  ['Europe/Berlin', [2025, 9, 26, 10, 0], '2025-10-26T09:00:00.000Z'],
  [unchanging, [2025, 0, 15, 4, 45], '2025-01-14T23:15:00.000Z'],
  [unchanging, [2025, 6, 15, 4, 45], '2025-07-14T23:15:00.000Z'],
  ['UTC', [2025, 6, 15, 10, 0], '2025-07-15T10:00:00.000Z'],
];

test.each(moments)('in %s, %p is converted to %s and back', (timezone, clock, instant) => {
  const shown = new Date(...clock);
  expect(fixDateTimeWithTimezone(shown, timezone).toISOString()).toBe(instant);
  expect(getInitialDateTimeWithTimezone(new Date(instant), timezone)).toEqual(shown);
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['America/Mexico_City', '2027-07-06T18:00:00.000Z'],
  ['America/Chihuahua', '2027-01-06T18:00:00.000Z'],
  ['America/Mazatlan', '2027-07-06T19:00:00.000Z'],
  ['America/Sao_Paulo', '2027-01-06T15:00:00.000Z'],
  ['America/Cuiaba', '2027-01-06T16:00:00.000Z'],
])('a device that still expects summer time in %s shows %s as noon', (timezone, instant) => {
  // Zones that have the time which Android 9 expects.
  const expected: Record<string, string> = {
    'America/Mexico_City': 'America/Chicago',
    'America/Chihuahua': 'America/Denver',
    'America/Mazatlan': 'America/Denver',
    'America/Sao_Paulo': 'America/Noronha',
    'America/Cuiaba': 'America/Bahia',
  };
  const { DateTimeFormat } = Intl;
  jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation(
      (locale, options) => new DateTimeFormat(locale, { ...options, timeZone: expected[options?.timeZone ?? ''] ?? options?.timeZone }),
    );
  jest.isolateModules(() => {
    const picker = jest.requireActual<typeof import('.')>('.');
    const noon = new Date(`${instant.slice(0, 10)}T12:00`);
    expect(picker.getInitialDateTimeWithTimezone(new Date(instant), timezone)).toEqual(noon);
    expect(picker.fixDateTimeWithTimezone(noon, timezone).toISOString()).toBe(instant);
  });
});

test("the device's own time zone changes nothing, even when clocks go back", () => {
  const own = Intl.DateTimeFormat().resolvedOptions().timeZone;
  const date = new Date('2025-11-02T06:30:12.345Z');
  expect(fixDateTimeWithTimezone(date, own)).toEqual(date);
});

test.each(['America/New_York', 'Europe/Berlin'])(
  'when clocks go back in %s, a repeated time stays close to the previous value',
  (timezone) => {
    const first = new Date(timezone === 'Europe/Berlin' ? '2025-10-26T00:30:00Z' : '2025-11-02T05:30:00Z');
    const second = new Date(first.getTime() + 3_600_000);
    for (const former of [first, second]) {
      const quarter = new Date(getInitialDateTimeWithTimezone(former, timezone).getTime() + 900_000);
      expect(fixDateTimeWithTimezone(quarter, timezone, former)).toEqual(new Date(former.getTime() + 900_000));
    }
  },
);

test.each([
  ['a text without an offset is local time', '2025-07-15 10:20:30', new Date(2025, 6, 15, 10, 20)],
  ['a text with an offset is converted', '2025-07-15T10:20:30+02:00', new Date(2025, 6, 15, 4, 20)],
])('%s', (_, text, shown) => {
  expect(getInitialDateTimeWithTimezone(text, 'America/New_York')).toEqual(shown);
});

test('an unknown time zone is ignored', () => {
  const date = new Date(2025, 6, 15, 10, 20, 30);
  expect(getInitialDateTimeWithTimezone(date, 'Mars/Olympus')).toEqual(date);
  expect(fixDateTimeWithTimezone(date, 'Mars/Olympus')).toEqual(date);
});

test('without a value, the last fallback is used', () => {
  const [first, second] = [new Date(2025, 0, 1), new Date(2025, 0, 2)];
  expect(getInitialDateTimeWithTimezone(undefined, unchanging, first)).toBe(first);
  expect(getInitialDateTimeWithTimezone(undefined, unchanging, first, second)).toBe(second);
});

import { z } from 'zod';
import { queryString } from '../../../../utils/queryString';
import { onWebSite } from '../../../../utils/webPages';
import { type Period, rangeParams } from '../periods';

const date = z.date().nullable();

const isMissing = (value: Date | null, { period }: { period: { value: string } }) => period.value === 'custom' && !value;

export const csvRules = z
  .object({
    period: z.object({ label: z.string(), value: z.custom<Period>((value) => typeof value === 'string') }),
    dateStart: date,
    dateEnd: date,
    succeeded: z.boolean(),
    voided: z.boolean(),
  })
  .refine((values) => !isMissing(values.dateStart, values), { path: ['dateStart'], error: 'errorMessages.pleaseSelectStartDate' })
  .refine((values) => !isMissing(values.dateEnd, values), { path: ['dateEnd'], error: 'errorMessages.pleaseSelectEndDate' });

export type CsvFormValues = z.infer<typeof csvRules>;

export const csvParams = ({ period, dateStart, dateEnd, succeeded, voided }: CsvFormValues) => ({
  ...rangeParams(period.value, dateStart, dateEnd),
  period: period.value,
  succeeded: String(succeeded),
  voided: String(voided),
});

export const csvAddress = (params: ReturnType<typeof csvParams>) => `${onWebSite('/payments/logs/cleaner/csv')}?${queryString(params)}`;

import { z } from 'zod';
import {
  type Amount,
  amountShape,
  type InstantBidsSettings,
  type NewInstantBidsSettings,
  type PriceSuggestions,
  type TemplateOption,
} from '../../../services/instantBids';
import { BidSuggestMax, BidSuggestMin, CleaningFeeFor } from '../../../utils/instantBidEvents';
import type { DistanceUnit } from '../../../utils/travelDistance';
import { BID_TYPES, type BidType, DEFAULT_DISTANCE_METRIC } from './steps';

/** Property size with the cleaner's fee. */
export type Template = TemplateOption & {
  /** Id of the saved fee, or false if there is none. */
  isActive: number | false;
  amount: Amount;
  /** Suggested range, based on winning bids in the area. */
  min: number;
  max: number;
  minBidPrice: number;
};

/** `feePreExtraBathroom` is the fee per extra bathroom. Stored drafts contain the misprint. */
export type AdditionalFeesValues = { feePerExtraBed: Amount; feePreExtraBathroom: Amount; feePerExtraDistanceUnit: Amount };

export type Wizard = {
  bidType: BidType;
  parsedTemplates: Template[];
  additionalFees: AdditionalFeesValues;
  distanceUnit: DistanceUnit;
  message: string;
};

const fees = z.object({
  bidType: z.enum(BID_TYPES),
  parsedTemplates: z.array(z.object({ id: z.number(), amount: amountShape })),
  additionalFees: z.object({ feePerExtraBed: amountShape, feePreExtraBathroom: amountShape, feePerExtraDistanceUnit: amountShape }),
});
const values = fees.extend({ message: z.string() });

/** Draft on the device: all fees and settings, unchanged ones included, and the saved values with which the wizard was opened. */
export const wizardDraft = values.extend({ saved: values });

export type WizardDraft = z.infer<typeof wizardDraft>;

/** Restores a draft. Newer fees from another device stay, even single ones, because the type of bid may have changed with them. */
export function withDraft(wizard: Wizard, { saved, message, parsedTemplates: kept, ...draft }: WizardDraft): Wizard {
  const restored = message === saved.message ? wizard : { ...wizard, message };
  if (JSON.stringify(fees.parse(wizard)) !== JSON.stringify(fees.parse(saved))) return restored;
  const parsedTemplates = wizard.parsedTemplates.map((template) => ({ ...template, ...kept.find(({ id }) => id === template.id) }));
  return { ...restored, ...draft, parsedTemplates };
}

/** Whether there is a fee. A typed "0.00" counts as one, an empty text or the number 0 doesn't. */
export const isEntered = (amount: Amount) => Boolean(amount);

/** Keeps an unchanged fee as it is, because a field also reports its initial value, as a string. */
export const withFee = (known: Amount, reported: Amount) =>
  isEntered(known) === isEntered(reported) && Number(known) === Number(reported) ? known : reported;

export function wizardOf(options: TemplateOption[], record?: InstantBidsSettings | null, suggestions?: PriceSuggestions): Wizard {
  const settings = record?.settings;
  return {
    bidType: settings?.charge_type === BID_TYPES.PER_HOUR ? BID_TYPES.PER_HOUR : BID_TYPES.PER_PROJECT,
    message: settings?.bid_message || '',
    additionalFees: {
      feePerExtraBed: settings?.fee_per_extra_bed || 0,
      feePreExtraBathroom: settings?.fee_per_extra_bathroom || 0,
      feePerExtraDistanceUnit: settings?.fee_per_extra_distance_unit || 0,
    },
    // The server may write out the unit, e.g. "mile".
    distanceUnit: /^k/i.test(record?.distance_unit ?? '') ? 'km' : DEFAULT_DISTANCE_METRIC,
    parsedTemplates: options.map((option) => {
      const saved = settings?.templates?.find(({ template_option }) => template_option.bedrooms === option.bedrooms);
      const suggested = suggestions?.template_price_suggestions?.find(({ template_option_id }) => template_option_id === option.id);
      return {
        ...option,
        isActive: saved?.id ?? false,
        amount: saved?.amount ?? 0,
        min: suggested?.min ?? 0,
        max: suggested?.max ?? 0,
        minBidPrice: suggested?.min_bid_price ?? 0,
      };
    }),
  };
}

/** Also removes the fees, because a fee per project isn't valid per hour. */
export const withBidType = (wizard: Wizard, bidType: BidType): Wizard => ({
  ...wizard,
  bidType,
  parsedTemplates: wizard.parsedTemplates.map((template) => ({ ...template, isActive: false, amount: 0 })),
});

export function settingsToSave({ bidType, message, additionalFees, parsedTemplates }: Wizard): NewInstantBidsSettings {
  const isPerProject = bidType === BID_TYPES.PER_PROJECT;
  return {
    charge_type: bidType,
    bid_message: message,
    fee_per_extra_bed: isPerProject ? additionalFees.feePerExtraBed : 0,
    fee_per_extra_bathroom: isPerProject ? additionalFees.feePreExtraBathroom : 0,
    fee_per_extra_distance_unit: additionalFees.feePerExtraDistanceUnit,
    templates: parsedTemplates
      .filter(({ amount }) => isEntered(amount))
      .map(({ id, amount }) => ({ template_option_id: id, amount: Number(amount) })),
  };
}

/** Returns the settings as the server sends them after the save. */
export const savedSettings = (wizard: Wizard) => ({
  ...settingsToSave(wizard),
  templates: wizard.parsedTemplates
    .filter(({ amount }) => isEntered(amount))
    .map(({ id, bedrooms, amount }) => ({ id, amount: Number(amount), template_option: { id, bedrooms } })),
});

/** Returns the properties for the analytics event. */
export const propertiesOfSave = ({ parsedTemplates, message, bidType }: Wizard) => ({
  ...Object.fromEntries(
    parsedTemplates.flatMap(({ bedrooms, amount, max, min }) => [
      [CleaningFeeFor(bedrooms), amount],
      [BidSuggestMax(bedrooms), max],
      [BidSuggestMin(bedrooms), min],
    ]),
  ),
  'Message to customer': message,
  'Charge type': bidType === BID_TYPES.PER_HOUR ? 'Per hour' : 'Per project',
});

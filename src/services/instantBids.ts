export type TemplateOption = { id: number; bedrooms: number; bathrooms: number; beds: number };

export type InstantBidsSettings = {
  is_eligible_for_instant_bids?: boolean;
  settings?: {
    is_enabled: boolean;
    charge_type?: number;
    bid_message?: string;
    fee_per_extra_bed?: number;
    fee_per_extra_bathroom?: number;
    fee_per_extra_distance_unit?: number;
    templates?: { id: number; amount: number; template_option: Pick<TemplateOption, 'id' | 'bedrooms'> }[];
  };
  template_options?: TemplateOption[];
  distance_unit?: string;
  currency?: string;
};

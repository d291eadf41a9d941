/** Limits for how far a cleaner travels to work. */
export const travelLimits = {
  mi: { min: 5, max: 50, step: 5 },
  km: { min: 8, max: 80, step: 8 },
};

export type DistanceUnit = keyof typeof travelLimits;

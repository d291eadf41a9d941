export type StepperLimits = {
  min: number;
  max: number;
  /** Smaller buttons. */
  isMinimal?: boolean;
};

/** What is typed, or the limit that it has passed. */
export const withinLimits = (typed: number | string, { min, max }: StepperLimits) => Math.min(Math.max(Number(typed), min), max);

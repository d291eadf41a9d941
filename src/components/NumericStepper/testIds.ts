/** Test ids of the stepper and of the marketplace application's step about experience. */
export const CleaningExperienceIds = {
  CLEANING_EXPERIENCE_SWITCH: 'marketplace-application-setup-cleaning-experience-switch',
  NUMERIC_STEPPER_MINUS_BUTTON: 'numeric-stepper-minus-button',
  NUMERIC_STEPPER_INPUT: 'numeric-stepper-input',
  NUMERIC_STEPPER_PLUS_BUTTON: 'numeric-stepper-plus-button',
  CLEANING_EXPERIENCE: 'experience-years',
  CLEANING_EXPERIENCE_EXPERIENCE_BUTTON_NEXT: 'marketplace-application-setup-cleaning-experience-next',
};

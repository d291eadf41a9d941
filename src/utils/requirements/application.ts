/*
 * Defines the vocabulary of the marketplace application: its steps, the statuses a step can have,
 * and how a step's card looks in each status. The looks are built once, when the module loads, by
 * passing a few theme colours through `look`, which fills in the rest. A separate table leads from
 * a requested revision to the numbered profile step where it is made.
 */
import { themeColors } from '../themeColors';

/** Steps of the marketplace application, in order. */
export const TYPES = {
  CLEANING_EXPERIENCE: 'cleaning_experience',
  SERVICE_AREA: 'service_area',
  PROFILE: 'profile',
  WORK_REFERENCES: 'work_references',
  AFTER_WORK_REFERENCES: 'after_work_references',
  APPLICATION_REVIEW: 'application_review',
} as const;

export type StepType = (typeof TYPES)[keyof typeof TYPES];

/**
 * `NON_APPLICABLE` has no entry in `CARD_STYLES`, so a `StepStatus` has to be narrowed before it
 * is used as a key there.
 */
export const STATUS = {
  INITIAL: 'initial',
  PENDING: 'pending',
  COMPLETED: 'completed',
  COMPLETED_WITHOUT_LABEL: 'completed_without_label',
  WAITING_REFERENCES: 'waiting_references',
  HAS_REVISION: 'has_revision',
  ADMIN_WANT_MORE_REFERENCES: 'admin_want_more_references',
  NON_APPLICABLE: 'non_applicable',
} as const;

export type StepStatus = (typeof STATUS)[keyof typeof STATUS];

const { white, main, lightGreen, lightGreySecondary, blueCard, orange, orangeCard } = themeColors;

const raised = { shadowOpacity: 0.35, shadowRadius: 7, elevation: 14 };
const flat = { shadowOpacity: 0.2, shadowRadius: 2.5, elevation: 4 };

type CardColors = { card?: string; border: string; badge?: string; badgeBorder?: string; shadow?: typeof raised };

/**
 * Only `border` is required. `badgeBorder` falls back to it, so it must be destructured after
 * `border`. `INITIAL`, for example, passes just `main` and a shadow, and gets a white card and a
 * white badge, both outlined in `main`. `PENDING` has to name its badge border, or that would turn
 * transparent too.
 */
const look = ({ card = white, border, badge = white, badgeBorder = border, shadow = flat }: CardColors) => ({
  cardProps: { backgroundColor: card, borderColor: border, shadow },
  iconContainerProps: { backgroundColor: badge, borderColor: badgeBorder },
});

/**
 * Both completed statuses share this one object, so a change to it at run time would show in both.
 */
const done = look({ card: lightGreen, border: lightGreen, badge: main, badgeBorder: main });

/** The current step is highlighted by its border and shadow. */
export const CARD_STYLES = {
  [STATUS.INITIAL]: look({ border: main, shadow: raised }),
  [STATUS.PENDING]: look({ border: 'transparent', badgeBorder: lightGreySecondary }),
  [STATUS.COMPLETED]: done,
  [STATUS.COMPLETED_WITHOUT_LABEL]: done,
  [STATUS.WAITING_REFERENCES]: look({ border: blueCard }),
  [STATUS.ADMIN_WANT_MORE_REFERENCES]: look({ border: orange }),
  [STATUS.HAS_REVISION]: look({ border: orange, badge: orangeCard, badgeBorder: orangeCard }),
};

/** Steps within the profile step. */
export enum ApplicationProfileSteps {
  /**
   * Numbering starts at 1, so every step is truthy and can't be mistaken for the `undefined` that
   * `revisionSteps` gives for an unknown change.
   */
  PROFILE_PICTURE = 1,
  BIO = 2,
  BUSINESS_INFORMATION = 3,
  DOCUMENT = 4,
  PERSONAL_INFORMATION = 5,
}

/** Changes that reviewers can request, with the profile step where they are made. */
export const revisionSteps: Readonly<Record<string, ApplicationProfileSteps | undefined>> = {
  UPDATE_PROFILE_PICTURE: ApplicationProfileSteps.PROFILE_PICTURE,
  UPDATE_PHOTO_ID: ApplicationProfileSteps.DOCUMENT,
  UPDATE_SHORT_BIO: ApplicationProfileSteps.BIO,
};

import type { IconProps } from '@brcv/brindlecove-shared-react/Icon';
import type { MarketplaceApplication, ReferenceRequest, Revision } from '../../../services/application';
import {
  ApplicationProfileSteps,
  revisionSteps,
  STATUS,
  type StepStatus,
  type StepType,
  TYPES,
} from '../../../utils/requirements/application';
import { themeColors } from '../../../utils/themeColors';
import type { Translate } from '../../../utils/translation';

export type ApplicationRow = {
  type: StepType;
  title: string;
  description: string;
  status: StepStatus;
  subtitle?: string;
  subtitleColor?: string;
  /** Step number or icon on the edge of the card. */
  mark: number | IconProps;
  /** The only profile step to show, if the reviewers want it changed. */
  step?: ApplicationProfileSteps;
};

const { INITIAL, PENDING, COMPLETED, COMPLETED_WITHOUT_LABEL, WAITING_REFERENCES, HAS_REVISION, ADMIN_WANT_MORE_REFERENCES } = STATUS;
const HIDDEN = STATUS.NON_APPLICABLE;

const order = Object.values(TYPES);
const groups = ['cleaningExperience', 'serviceArea', 'profile', 'workReferences', 'afterWorkReferences', 'applicationReview'];

/** Status of each step, by the cleaner's current step. */
const statuses: Readonly<Record<number, StepStatus[]>> = {
  1: [INITIAL, PENDING, PENDING, PENDING, HIDDEN, HIDDEN],
  2: [COMPLETED, INITIAL, PENDING, PENDING, HIDDEN, HIDDEN],
  3: [COMPLETED, COMPLETED, INITIAL, PENDING, HIDDEN, HIDDEN],
  4: [COMPLETED, COMPLETED, COMPLETED, INITIAL, HIDDEN, HIDDEN],
  5: [HIDDEN, HIDDEN, HIDDEN, HIDDEN, INITIAL, PENDING],
};
/** Status of each step while the profile has to be revised, after references were requested. */
const atRevision: StepStatus[] = [COMPLETED, COMPLETED, INITIAL, HIDDEN, COMPLETED, HIDDEN];

export const LAST_STEP = 5;

/** Returns the current step. That's 1 for a cleaner who hasn't begun the application, because their record is empty. */
export const stepOf = ({ personal_information_step }: MarketplaceApplication) => Math.min(personal_information_step || 1, LAST_STEP);

const hasRevisions = ({ revisions }: MarketplaceApplication) => Boolean(revisions?.length);

/** Whether the reviewers are waiting for changes to the profile. */
export const isProfileToRevise = (application: MarketplaceApplication) =>
  stepOf(application) === 3 && hasRevisions(application) && application.personal_information_status === 0;

/** Whether the reviewers are waiting for more references. */
export const areReferencesToAdd = (application: MarketplaceApplication) =>
  stepOf(application) === LAST_STEP && application.references_approved_by_admin === 0 && application.personal_information_status === 0;

/** Returns the profile step of the first open revision. */
export function handleProfileRevisionStepToCheck(revisions: readonly Revision[] | null | undefined): ApplicationProfileSteps {
  const open = revisions?.find(({ completed_at }) => !completed_at);
  return revisionSteps[open?.name ?? ''] ?? ApplicationProfileSteps.PROFILE_PICTURE;
}

/** Returns the six steps for the list. `requests` is undefined until the reference requests have loaded. */
export function applicationRows(
  t: Translate,
  application: MarketplaceApplication,
  requests?: readonly ReferenceRequest[],
): ApplicationRow[] {
  const step = stepOf(application);
  const isRevision = step === 3 && hasRevisions(application);
  const adjust: Partial<Record<StepType, Partial<ApplicationRow>>> = {
    [TYPES.PROFILE]: step <= 3 ? profileRow(application) : {},
    [TYPES.AFTER_WORK_REFERENCES]: referencesRow(t, isRevision || step < LAST_STEP ? undefined : requests),
    [TYPES.APPLICATION_REVIEW]: step === LAST_STEP ? reviewRow(t, application, requests !== undefined) : {},
  };
  return order.map((type, i) => ({
    type,
    title: t(`marketplaceApplicationSetup.${groups[i]}.title`),
    description: t(`marketplaceApplicationSetup.${groups[i]}.description`),
    status: (isRevision ? atRevision : statuses[step])?.[i] ?? HIDDEN,
    mark: i + 1,
    ...adjust[type],
  }));
}

const icon = (name: IconProps['name'], color: string): IconProps => ({ name, color, size: 15 });

function profileRow(application: MarketplaceApplication): Partial<ApplicationRow> {
  const { personal_information_status, picture_full_url, revisions } = application;
  if (personal_information_status !== 0 || !picture_full_url || !hasRevisions(application)) return {};
  const mark = icon('triangle-exclamation', themeColors.white);
  return { status: HAS_REVISION, mark, step: handleProfileRevisionStepToCheck(revisions) };
}

function referencesRow(t: Translate, requests?: readonly ReferenceRequest[]): Partial<ApplicationRow> {
  const text = (key: string, number?: number) => t(`marketplaceApplicationSetup.afterWorkReferences.${key}`, { number });
  const mark = icon('message-smile', themeColors.main);
  if (!requests) return { subtitle: text('subTitle'), mark };
  const number = requests.filter(({ isCompleted }) => isCompleted).length;
  const subtitle = text('requestFinished', number);
  if (number === 0) return { subtitle, mark };
  return { subtitle, status: COMPLETED_WITHOUT_LABEL, mark: icon('check', themeColors.white) };
}

function reviewRow(t: Translate, application: MarketplaceApplication, areRequestsKnown: boolean): Partial<ApplicationRow> {
  const { personal_information_status, references_approved_by_admin } = application;
  const text = (key: string) => t(`marketplaceApplicationSetup.applicationReview.${key}`);
  if (personal_information_status === 0) {
    const mark = icon('clock-rotate-left', themeColors.orangeCard);
    return { status: ADMIN_WANT_MORE_REFERENCES, mark, description: text('reviewRevisionRequest') };
  }
  if (references_approved_by_admin !== 0 || !areRequestsKnown) return { mark: icon('clock-rotate-left', themeColors.lightGreySecondary) };
  const mark = icon('clock-rotate-left', themeColors.blueCard);
  return { status: WAITING_REFERENCES, mark, subtitle: text('subTitle'), subtitleColor: themeColors.blueCard };
}

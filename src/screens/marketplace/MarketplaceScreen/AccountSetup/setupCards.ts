import type { SetupRequirement } from '../../../../services/accountSetup';
import { CARD_STYLES, getRequirements, type RequirementDefinition, STATUS, TYPES } from '../../../../utils/requirements/accountSetup';
import type { Translate } from '../../../../utils/translation';

export type SetupCard = { definition: RequirementDefinition; record: SetupRequirement };

const { COMPLETED, INCOMPLETED, NON_APPLICABLE, EXPIRED } = STATUS;

/** The cards in the platform's order. What the app has no card for, and what isn't asked of this cleaner, gets none. */
export function setupCards(records: readonly SetupRequirement[], t: Translate): SetupCard[] {
  const definitions = getRequirements(t);
  return records.flatMap((record) => {
    const definition = definitions.find(({ type }) => type === record.requirement);
    return definition && record.status !== NON_APPLICABLE ? [{ definition, record }] : [];
  });
}

/** How many steps there are, and how many are done; the log-in to the app, which the cleaner has before them, is none. */
export function progressOf(records: readonly SetupRequirement[]) {
  const counted = records.filter(({ requirement, status }) => status !== NON_APPLICABLE && requirement !== TYPES.LOG_INTO_MOBILE);
  return { total: counted.length, done: counted.filter(({ status }) => status === COMPLETED).length };
}

/** What a card shows of its requirement in the status that it has. */
export function faceOf({ definition, record }: SetupCard, phoneNumber: string, t: Translate) {
  const { status, requirement } = record;
  const isCompleted = status === COMPLETED;
  const values = { ...record, phoneNumber };
  return {
    look: isCompleted
      ? CARD_STYLES.COMPLETED
      : status === INCOMPLETED
        ? CARD_STYLES.INCOMPLETED
        : (own(definition.customCardProps, status) ?? CARD_STYLES.INITIAL),
    icon: isCompleted ? ('check' as const) : (own(definition.customIcons, status) ?? definition.iconProps.name),
    title: own(definition.customTitles, status) ?? definition.title,
    statusLine: getCustomStatusDescription(definition.customStatusDescriptions, status, t) ?? definition.timeToComplete,
    description:
      requirement === TYPES.PAYMENT_ACCOUNT && status === INCOMPLETED
        ? t('accountSetUp.missingInfo.body')
        : (own(definition.customDescriptions, status)?.(values) ?? definition.description),
    infoLinkText: isCompleted ? undefined : definition.infoLinkText,
    isCompleted,
    isDisabled: isCompleted || (definition.disabledWhenStatus?.includes(status) ?? false),
  };
}

export function getCustomStatusDescription(texts: RequirementDefinition['customStatusDescriptions'], status: string, t: Translate) {
  if (status === COMPLETED) return t('marketplaceAccountSetup.status.completed');
  if (status === EXPIRED) return t('marketplaceAccountSetup.backgroundCheckStatus.expired');
  return own(texts, status);
}

/** The status comes from outside: "constructor" must find nothing. */
const own = <Value>(table: Readonly<Record<string, Value | undefined>> | undefined, status: string) =>
  table && Object.hasOwn(table, status) ? table[status] : undefined;

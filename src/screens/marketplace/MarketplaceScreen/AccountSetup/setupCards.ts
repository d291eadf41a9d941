import type { SetupRequirement } from '../../../../services/accountSetup';
import { CARD_STYLES, getRequirements, type RequirementDefinition, STATUS, TYPES } from '../../../../utils/requirements/accountSetup';
import type { Translate } from '../../../../utils/translation';

export type SetupCard = { definition: RequirementDefinition; record: SetupRequirement };

const { COMPLETED, INCOMPLETED, NON_APPLICABLE, EXPIRED } = STATUS;

/** Returns the cards in the server's order, without requirements that are unknown to the app or don't apply to this cleaner. */
export function setupCards(records: readonly SetupRequirement[], t: Translate): SetupCard[] {
  const definitions = getRequirements(t);
  return records.flatMap((record) => {
    const definition = definitions.find(({ type }) => type === record.requirement);
    return definition && record.status !== NON_APPLICABLE ? [{ definition, record }] : [];
  });
}

/** Counts the steps. Logging in to the app isn't one, because the cleaner has already done it. */
export function progressOf(records: readonly SetupRequirement[]) {
  const counted = records.filter(({ requirement, status }) => status !== NON_APPLICABLE && requirement !== TYPES.LOG_INTO_MOBILE);
  return { total: counted.length, done: counted.filter(({ status }) => status === COMPLETED).length };
}

/** Returns the card's texts and style for the requirement's status. */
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

/** Returns the value for a status. The server sends the status, so inherited keys such as "constructor" must be ignored. */
const own = <Value>(table: Readonly<Record<string, Value | undefined>> | undefined, status: string) =>
  table && Object.hasOwn(table, status) ? table[status] : undefined;

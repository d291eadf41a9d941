/*
 * Describes the cards of the account setup: texts, icon, target screen and the variations for
 * particular statuses. `getRequirements` builds the list with the translator it is given, so most
 * texts are fixed at that moment and a change of language needs a new call. Only the custom
 * descriptions are functions, because their values arrive later with the server's record. The
 * colours come from `CARD_STYLES`, which is built once when the module loads.
 */
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { themeColors } from '../themeColors';
import type { Translate, TranslationValues } from '../translation';

/** Requirements that a marketplace cleaner must meet before the first bid. */
export const TYPES = {
  WELCOME_CALL: 'welcome_call',
  COVID_QUIZ: 'covid_course_quiz',
  AGREE_TO_TERMS: 'agree_to_terms',
  PAYMENT_ACCOUNT: 'set_up_payment_account',
  BACKGROUND_CHECK: 'background_check',
  LOG_INTO_MOBILE: 'log_into_mobile',
} as const;

/**
 * These values are the keys of the `custom…` tables below. Names and values can differ:
 * `INCOMPLETED` is "incomplete".
 */
export const STATUS = {
  PENDING: 'pending',
  REJECTED: 'rejected',
  EXPIRED: 'expired',
  CANCELED: 'canceled',
  MISSED: 'missed',
  RENEW: 'renew',
  COMPLETED: 'completed',
  INCOMPLETED: 'incomplete',
  SCHEDULED: 'scheduled',
  PURCHASE_EXPIRED: 'purchase_expired',
  INITIAL_STATE: 'initial_state',
  NON_APPLICABLE: 'non_applicable',
} as const;

/** Links in the description of a welcome call. */
export const LINK_TYPES = { RESCHEDULE_CALL: 'reschedule_call', CANCEL_CALL: 'cancel_call' } as const;

/**
 * Shared by the default icons and the card styles, so that an icon keeps its size when the status
 * changes its colour.
 */
const ICON_SIZE = 18;

/**
 * Turns a few colours into the props of a card's parts. The card is white unless `card` is given.
 * A white badge takes the card's border colour, as it would otherwise not stand out on a white
 * card; a coloured badge is outlined in its own colour.
 */
const look = (colors: { card?: string; border: string; badge: string; icon: string; status: string }) => ({
  cardProps: { backgroundColor: colors.card ?? themeColors.white, borderColor: colors.border },
  iconContainerProps: { backgroundColor: colors.badge, borderColor: colors.badge === themeColors.white ? colors.border : colors.badge },
  iconProps: { color: colors.icon, size: ICON_SIZE },
  statusTextColor: colors.status,
});

const { main, white, midGrey, deepBlue, warning, orange, lightGreen } = themeColors;

/** White: to do. Blue: in progress. Orange: needs attention. Green: done. */
export const CARD_STYLES = {
  INITIAL: look({ border: main, badge: white, icon: main, status: midGrey }),
  PENDING_INFORMATION: look({ border: deepBlue, badge: deepBlue, icon: white, status: deepBlue }),
  WARNING: look({ border: warning, badge: warning, icon: white, status: warning }),
  REJECTED: look({ border: warning, badge: warning, icon: white, status: 'transparent' }),
  COMPLETED: look({ card: lightGreen, border: lightGreen, badge: main, icon: white, status: main }),
  INCOMPLETED: look({ border: orange, badge: orange, icon: white, status: orange }),
};

export type CardStyle = ReturnType<typeof look>;
/**
 * `undefined` is part of the value type, so code that looks up a status must handle a missing
 * entry.
 */
type ByStatus<Value> = Readonly<Record<string, Value | undefined>>;

/**
 * One card. The plain fields are the defaults, and the `custom…` tables hold replacements for
 * single statuses. A status may appear in some tables and not in others: an expired background
 * check has its own icon and colours, but no text of its own.
 */
export type RequirementDefinition = {
  type: (typeof TYPES)[keyof typeof TYPES];
  title: string;
  description: string;
  timeToComplete: string;
  /**
   * The default icon. `customIcons` holds names only, without size or colour.
   */
  iconProps: { name: GlyphName; size: number; color: string };
  /** Route where the cleaner meets the requirement. Unused for those that are met on the web site, so there is no route `CovidQuiz`. */
  screen: string;
  /**
   * Parameters for `screen`.
   */
  routeArguments?: Readonly<Record<string, unknown>>;
  infoLinkText?: string;
  /**
   * Statuses in which the card is disabled, such as a welcome call that is already scheduled.
   */
  disabledWhenStatus?: readonly string[];
  customTitles?: ByStatus<string>;
  /**
   * Texts for the status itself, separate from `customDescriptions`, which describe the
   * requirement.
   */
  customStatusDescriptions?: ByStatus<string>;
  customIcons?: ByStatus<GlyphName>;
  customCardProps?: ByStatus<CardStyle>;
  /** The values come from the server's record. */
  customDescriptions?: ByStatus<(values?: TranslationValues) => string>;
};

/** Returns the card of each requirement. The server decides on their order. */
export function getRequirements(t: Translate): RequirementDefinition[] {
  // Adds the common prefix: "welcomeCall.title" is looked up as
  // "marketplaceAccountSetup.welcomeCall.title". Keys outside this group, such as the info link of
  // the welcome call, must use `t` directly.
  const getToken = (key: string, values?: TranslationValues) => t(`marketplaceAccountSetup.${key}`, values);
  // Spread into each card, so a new requirement needs these three translations under its group.
  const getBasicTokenInfo = (group: string) => ({
    title: getToken(`${group}.title`),
    description: getToken(`${group}.description`),
    timeToComplete: getToken(`${group}.timeToComplete`),
  });
  // The colour matches the icon colour of `CARD_STYLES.INITIAL`.
  const icon = (name: GlyphName) => ({ name, size: ICON_SIZE, color: main });

  return [
    {
      type: TYPES.WELCOME_CALL,
      ...getBasicTokenInfo('welcomeCall'),
      iconProps: icon('calendar-star'),
      screen: 'WelcomeCallScreen',
      infoLinkText: t('welcomeCallModal.whatsThisCallFor'),
      disabledWhenStatus: [STATUS.SCHEDULED],
      customTitles: {
        [STATUS.SCHEDULED]: getToken('welcomeCall.customTitles.scheduled'),
        [STATUS.MISSED]: getToken('welcomeCall.customTitles.missed'),
      },
      customStatusDescriptions: {
        [STATUS.SCHEDULED]: getToken('welcomeCall.customStatusDescriptions.scheduled'),
        [STATUS.CANCELED]: getToken('welcomeCall.customStatusDescriptions.canceled'),
        [STATUS.MISSED]: getToken('welcomeCall.customStatusDescriptions.missed'),
      },
      customIcons: {
        [STATUS.SCHEDULED]: 'calendar-star',
        [STATUS.CANCELED]: 'phone-missed',
        [STATUS.MISSED]: 'phone-missed',
      },
      customCardProps: {
        [STATUS.SCHEDULED]: CARD_STYLES.PENDING_INFORMATION,
        [STATUS.CANCELED]: CARD_STYLES.WARNING,
        [STATUS.MISSED]: CARD_STYLES.WARNING,
      },
      customDescriptions: {
        // Translated only when called, with the values of the scheduled call.
        [STATUS.SCHEDULED]: (values) => getToken('welcomeCall.customDescriptions.scheduled', values),
        [STATUS.CANCELED]: (values) => getToken('welcomeCall.customDescriptions.canceled', values),
        // Ignores the values, as this text is requested without any.
        [STATUS.MISSED]: () => getToken('welcomeCall.customDescriptions.missed'),
      },
    },
    {
      type: TYPES.COVID_QUIZ,
      ...getBasicTokenInfo('covidCourse'),
      iconProps: icon('shield-virus'),
      screen: 'CovidQuiz',
      routeArguments: { fromAccountSetup: true },
    },
    {
      type: TYPES.AGREE_TO_TERMS,
      ...getBasicTokenInfo('agreeToTerms'),
      iconProps: icon('file-contract'),
      screen: 'TermsAndConditionsScreen',
    },
    {
      type: TYPES.PAYMENT_ACCOUNT,
      ...getBasicTokenInfo('paymentAccount'),
      iconProps: icon('money-bill-wave'),
      screen: 'PayoutAccountScreen',
    },
    {
      type: TYPES.BACKGROUND_CHECK,
      ...getBasicTokenInfo('backgroundCheck'),
      iconProps: icon('shield'),
      screen: 'BackgroundCheckScreen',
      disabledWhenStatus: [STATUS.PENDING, STATUS.REJECTED],
      customStatusDescriptions: {
        [STATUS.PENDING]: getToken('backgroundCheck.customStatusDescriptions.pending'),
        [STATUS.PURCHASE_EXPIRED]: getToken('backgroundCheck.customStatusDescriptions.purchase_expired'),
      },
      customIcons: {
        [STATUS.PURCHASE_EXPIRED]: 'triangle-exclamation',
        [STATUS.EXPIRED]: 'triangle-exclamation',
        [STATUS.REJECTED]: 'triangle-exclamation',
      },
      customCardProps: {
        [STATUS.REJECTED]: CARD_STYLES.REJECTED,
        [STATUS.PURCHASE_EXPIRED]: CARD_STYLES.WARNING,
        [STATUS.EXPIRED]: CARD_STYLES.WARNING,
        [STATUS.PENDING]: CARD_STYLES.PENDING_INFORMATION,
      },
      customDescriptions: {
        // This key ends in the status value "purchase_expired", with an underscore, unlike the
        // camel-case group names.
        [STATUS.PURCHASE_EXPIRED]: (values) => getToken('backgroundCheck.customDescriptions.purchase_expired', values),
        [STATUS.PENDING]: (values) => getToken('backgroundCheck.customDescriptions.pending', values),
        // Uses the same key as the default description, but passes the record's values. The
        // rejected style makes the status text transparent, and there is no status description for
        // it either.
        [STATUS.REJECTED]: (values) => getToken('backgroundCheck.description', values),
      },
    },
  ];
}

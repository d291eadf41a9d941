import type { FirstProjectReminder, MarketplaceConnection } from '../services/reminders';

/** Events between parts of the app that don't import each other, with their payloads. */
type DeviceEvents = {
  onLogout: undefined;
  /** All forms are about to close for a log-in or restart. They keep their drafts, because the cleaner hasn't discarded them. */
  FormsCutOff: undefined;
  /** Route key of a screen that crashed. Its form keeps the draft for the reload. */
  ScreenFailed: string;
  /** An upload from before the last log-out has failed. */
  MediaLeftUnsent: undefined;
  updateMarketplaceBadgeNotification: boolean;
  ReloadList: undefined;
  /** A host has changed projects, or a failed request may have. Lists reload the visible pages. */
  ProjectsChanged: undefined;
  EmptyProjectOffers: undefined;
  /** The payout account or its settings may have changed. The lists of payouts don't reload. */
  ReloadPayoutData: undefined;
  RefetchProject: undefined;
  /** Id of the assignment or offer. */
  ProjectGone: number;
  refreshCustomersScreen: undefined;
  RefreshOffersAndBids: undefined;
  RefreshHomeInfo: undefined;
  RefreshProfileData: undefined;
  ReloadRequirements: undefined;
  ApplicationStepSaved: undefined;
  CallScheduled: undefined;
  marketplaceSuspensionCallScheduled: undefined;
  /** The new customers that are left after the cleaner has accepted the rules for one. */
  ConnectionCheckContinues: MarketplaceConnection[];
  ConnectionCheckCompleted: undefined;
  /** The reminders that are left after the cleaner has postponed one. */
  FirstProjectPutOff: FirstProjectReminder[];
  ReconnectUserToStream: undefined;
  newChatCreated: undefined;
  chatTermsAccepted: undefined;
};

type Name = keyof DeviceEvents;
type Listener<Event extends Name> = (payload: DeviceEvents[Event]) => void;

const listeners: { [Event in Name]?: Set<Listener<Event>> } = {};

const listenersOf = <Event extends Name>(event: Event): Set<Listener<Event>> => {
  const known = listeners as Partial<Record<Event, Set<Listener<Event>>>>;
  known[event] ??= new Set();
  return known[event];
};

export const deviceEvents = {
  emit<Event extends Name>(event: Event, ...[payload]: DeviceEvents[Event] extends undefined ? [] : [DeviceEvents[Event]]) {
    for (const listener of [...listenersOf(event)]) listener(payload as DeviceEvents[Event]);
  },
  /** Returns a function that unsubscribes. */
  on<Event extends Name>(event: Event, listener: Listener<Event>) {
    listenersOf(event).add(listener);
    return () => {
      listenersOf(event).delete(listener);
    };
  },
};

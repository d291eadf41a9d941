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
  /** The projects tab starts its lists again, without the filter of a notification. The home screen reloads, too. */
  ReloadList: undefined;
  /** A host has changed projects, or a failed request may have. Lists reload the visible pages. */
  ProjectsChanged: undefined;
  EmptyProjectOffers: undefined;
  /** The payout account or its settings may have changed. The lists of payouts don't reload. */
  ReloadPayoutData: undefined;
  /** The page of the open job or offer reloads. */
  RefetchProject: undefined;
  /** Id of the assignment or offer. Its page reloads; screens that change it tell the cleaner. */
  ProjectGone: number;
  refreshCustomersScreen: undefined;
  /** The marketplace's lists and its open offer reload. */
  RefreshOffersAndBids: undefined;
  RefreshHomeInfo: undefined;
  /** The home screen reloads, with the cleaner's record, level and notifications. */
  RefreshProfileData: undefined;
  /** The steps of the account setup reload. */
  ReloadRequirements: undefined;
  /** The list of the application's steps reloads. */
  ApplicationStepSaved: undefined;
  /** Like `ReloadRequirements`. */
  CallScheduled: undefined;
  /** Like `RefreshProfileData`. */
  marketplaceSuspensionCallScheduled: undefined;
  /** The new customers that are left after the cleaner has accepted the rules for one. */
  ConnectionCheckContinues: MarketplaceConnection[];
  /** The reminders of first projects load. */
  ConnectionCheckCompleted: undefined;
  /** The reminders that are left after the cleaner has postponed one. */
  FirstProjectPutOff: FirstProjectReminder[];
  ReconnectUserToStream: undefined;
  /** Nothing listens to it. */
  newChatCreated: undefined;
  /** Nothing listens to it. */
  chatTermsAccepted: undefined;
};

export type DeviceEvent = keyof DeviceEvents;
export type Listener<Event extends DeviceEvent> = (payload: DeviceEvents[Event]) => void;

const listeners: { [Event in DeviceEvent]?: Set<Listener<Event>> } = {};

const listenersOf = <Event extends DeviceEvent>(event: Event): Set<Listener<Event>> => {
  const known = listeners as Partial<Record<Event, Set<Listener<Event>>>>;
  known[event] ??= new Set();
  return known[event];
};

export const deviceEvents = {
  emit<Event extends DeviceEvent>(event: Event, ...[payload]: DeviceEvents[Event] extends undefined ? [] : [DeviceEvents[Event]]) {
    for (const listener of [...listenersOf(event)]) listener(payload as DeviceEvents[Event]);
  },
  /** Returns a function that unsubscribes. */
  on<Event extends DeviceEvent>(event: Event, listener: Listener<Event>) {
    listenersOf(event).add(listener);
    return () => {
      listenersOf(event).delete(listener);
    };
  },
};

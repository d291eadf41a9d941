import type { FirstProjectReminder, MarketplaceConnection } from '../services/reminders';

/** What parts of the app tell each other without knowing one another: each event with what it carries. */
type DeviceEvents = {
  onLogout: undefined;
  /** All forms are about to close, for another log-in or start of the app, though the cleaner hasn't left them: what is typed waits. */
  FormsCutOff: undefined;
  /** By its key: it couldn't be drawn, and what is typed there waits for its reload. */
  ScreenFailed: string;
  MediaLeftUnsent: undefined;
  updateMarketplaceBadgeNotification: boolean;
  ReloadList: undefined;
  /** By a host, or by a request whose response got lost: the lists refresh what they show. */
  ProjectsChanged: undefined;
  EmptyProjectOffers: undefined;
  ReloadPayoutData: undefined;
  RefetchProject: undefined;
  /** By the job's own id, or the offer's. */
  ProjectGone: number;
  refreshCustomersScreen: undefined;
  RefreshOffersAndBids: undefined;
  RefreshHomeInfo: undefined;
  RefreshProfileData: undefined;
  ReloadRequirements: undefined;
  ApplicationStepSaved: undefined;
  CallScheduled: undefined;
  marketplaceSuspensionCallScheduled: undefined;
  /** The cleaner has agreed to the rules for one new customer: these are left. */
  ConnectionCheckContinues: MarketplaceConnection[];
  ConnectionCheckCompleted: undefined;
  /** The cleaner has read of one customer's first project: those of the others are left. */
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
  /** Gives the way to stop listening. */
  on<Event extends Name>(event: Event, listener: Listener<Event>) {
    listenersOf(event).add(listener);
    return () => {
      listenersOf(event).delete(listener);
    };
  },
};

/*
 * Shows a project card in several stages, from a fresh offer to a finished job, followed by the
 * two dialogs that answer an offer. Each card is made by laying a few changed fields over one
 * complete base event. Everything sits inside a Redux provider with a store of its own, so nothing
 * here touches the state of the running app.
 */
import { BCButton } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { View } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { ConfirmAcceptModal, ConfirmRejectModal } from '../../src/components/modals/ConfirmOfferModals/ConfirmModals';
import { ProjectCard } from '../../src/components/ProjectCard';
import { createStore } from '../../src/reducers/store';
import type { CalendarEvent } from '../../src/services/projects';
import { BADGES } from '../../src/utils/projectBadges';
import { plainPicture } from '../plainPicture';
import { Sample } from '../Sample';

const nothing = () => {};

/**
 * The base that the cards start from. Its dates lie in 2090 so that the offer doesn't run out as
 * time passes. The formatted texts aren't derived from those dates: 5 March 2090 is a Sunday, and
 * anyone who moves the dates has to rewrite the texts too.
 */
const offer: CalendarEvent = {
  id: 1,
  projectId: 4711,
  status: 'requested',
  projectStart: '2090-03-05T09:00:00Z',
  projectEnd: '2090-03-05T12:00:00Z',
  project_type: { id: 1, key: 'cleaning', translated_key: 'Cleaning' },
  propertyColor: '#408FE5',
  propertyImageUrl: plainPicture('#4CD9C4'),
  propertyAlias: 'Ocean View Loft',
  priceLocalized: '$120.00',
  bedrooms: 2,
  beds: 3,
  bathrooms: 1,
  size: 1150,
  size_unit: 'SQ_FT',
  formattedProjectStartDateString: 'Sun, Mar 5',
  formattedProjectEndDateString: 'Sun, Mar 5',
  projectStartTimeString: '9:00 AM',
  projectEndTimeString: '12:00 PM',
};

const started = { formattedAssignmentStartDateString: 'Sun, Mar 5', formattedAssignmentStartTimeString: '9:05 AM' };

/**
 * Pairs a title with the fields that differ from the base. The title is also the React key, so it
 * must be unique. The spread copies null and undefined as well: in the last entry
 * projectStartTimeString: undefined really removes '9:00 AM', whereas leaving the field out would
 * keep it.
 */
const cards: [string, Partial<CalendarEvent>][] = [
  ['An offer', {}],
  ['An expired offer', { projectEnd: '2020-03-05T12:00:00Z', badges: [BADGES.EXPIRED] }],
  ['Accepted, with all badges', { status: 'not_started', accepted: true, badges: Object.values(BADGES) }],
  ['In progress', { status: 'in_progress', accepted: true, ...started }],
  [
    'Completed, with a long name',
    {
      status: 'completed',
      accepted: true,
      completed: true,
      propertyAlias: 'The house with a name so long that only its owner has ever read it to the end',
      ...started,
      formattedAssignmentCompleteDateString: 'Sun, Mar 5',
      formattedAssignmentCompleteTimeString: '11:40 AM',
    },
  ],
  [
    'What little there may be',
    {
      project_type: null,
      propertyColor: null,
      propertyImageUrl: null,
      priceLocalized: null,
      beds: 0,
      size: 0,
      projectStartTimeString: undefined,
    },
  ],
];

export function ProjectCards() {
  // Passes the function itself, not its result, so React creates the store on the first render and
  // keeps it. Calling createStore() here would build a new store on every render and throw it
  // away.
  const [store] = useState(createStore);
  // One value for both dialogs, so they can't be open at the same time; undefined means that
  // neither is.
  const [dialog, setDialog] = useState<'accept' | 'reject'>();
  const close = () => setDialog(undefined);
  return (
    <StoreProvider store={store}>
      {cards.map(([title, event]) => (
        <Sample key={title} title={title}>
          <ProjectCard event={{ ...offer, ...event }} navigate={nothing} />
        </Sample>
      ))}
      <Sample title="Before an offer is answered">
        <View style={{ gap: 8 }}>
          <BCButton onPress={() => setDialog('accept')}>Accept</BCButton>
          <BCButton onPress={() => setDialog('reject')}>Reject</BCButton>
        </View>
        <ConfirmAcceptModal show={dialog === 'accept'} close={close} projectOfferId={1} confirmAction={nothing} />
        <ConfirmRejectModal show={dialog === 'reject'} close={close} confirmAction={async () => {}} />
      </Sample>
    </StoreProvider>
  );
}

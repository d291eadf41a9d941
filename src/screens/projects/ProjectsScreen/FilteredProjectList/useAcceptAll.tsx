import { BCText } from '@brcv/brindlecove-shared-react';
import { useNavigation } from '@react-navigation/native';
import { isAxiosError } from 'axios';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDeviceEvent } from '../../../../hooks/useDeviceEvent';
import { type GenericModalButton, useGenericModal } from '../../../../hooks/useGenericModal';
import { useT } from '../../../../hooks/useT';
import { useAppDispatch } from '../../../../reducers/store';
import { getProjectOffers } from '../../../../services/projectCalendar';
import {
  type AcceptedCustomer,
  acceptAllProjects,
  confirmAcceptOverlappingProjects,
  type OverlappingOffers,
  type ProjectAssistant,
} from '../../../../services/projectOffers';
import { deviceEvents } from '../../../../utils/deviceEvents';
import { logError } from '../../../../utils/logError';
import { navigate } from '../../../../utils/navigation';
import { projectsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { NOTHING_TO_ACCEPT, SOME_OVERLAP } from '../../../../utils/requestError';
import { sendOnce } from '../../../../utils/sendOnce';
import { showSnackbar } from '../../../../utils/snackbar';
import { useProjectNews } from '../useProjectNews';

type OffersList = {
  /** Number of offers on the server, including those that aren't loaded. */
  total: number;
  empty: () => void;
};

/** Accepts all offers at once. Asks again about offers that overlap accepted projects. */
export function useAcceptAll({ total, empty }: OffersList) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const [acceptingAll, setAcceptingAll] = useState(false);

  // An event also reaches a list that was reopened before the response arrived.
  useDeviceEvent('EmptyProjectOffers', empty);

  const [isAsking, setIsAsking] = useState(false);
  const ask = useEffectEvent(() =>
    openModal({
      description: t('acceptingCountProjectsDialog.text', { count: total }),
      close: () => setIsAsking(false),
      buttons: choice(
        { label: t('cancel'), testId: ids.CANCEL_ACCEPT_ALL_PROJECTS_BUTTON, action: () => setIsAsking(false) },
        {
          label: t('acceptingCountProjectsDialog.confirmationButton', { count: total }),
          testId: ids.CONFIRM_ACCEPT_ALL_PROJECTS_BUTTON,
          action: acceptAllProjectOffers,
        },
      ),
    }),
  );
  // The server accepts all offers that exist when it gets the request, so the question must show their current number.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the question contains `total`
  useEffect(() => {
    if (isAsking) return ask();
  }, [isAsking, total]);
  // Close the question while the list reloads: a host may have changed prices, which the cleaner has to see before accepting.
  useProjectNews(() => setIsAsking(false));

  /**
   * Replaces the button with a spinner until `accept` has finished or failed. `accept` must use `dispatch`: its promise then never settles
   * after a log-out, and the next cleaner doesn't see the result.
   */
  const whileAccepting = async (accept: () => Promise<void>) => {
    closeModal();
    setIsAsking(false);
    setAcceptingAll(true);
    await accept();
    setAcceptingAll(false);
    // Even if the request failed, some offers may have been accepted.
    deviceEvents.emit('RefreshHomeInfo');
  };

  const acceptAllProjectOffers = () =>
    whileAccepting(async () => {
      try {
        const { projectAssistant } = await dispatch(() => sendOnce('acceptance of all offers', acceptAllProjects, findAllAccepted));
        showAllowOneMinuteModal(newCustomersOf(projectAssistant));
      } catch (error) {
        const answer = isAxiosError<OverlappingOffers>(error) ? error.response : undefined;
        if (answer?.status === SOME_OVERLAP) return openOverlappingProjectsModal(answer.data);
        if (answer?.status === NOTHING_TO_ACCEPT) openModal({ description: t('noProjectsToAccept'), close: closeModal });
        else showSnackbar({ message: t('generalError') });
        refreshList();
      }
    });

  const openOverlappingProjectsModal = (overlapping: OverlappingOffers) => {
    const count = overlapping.numberOfOverlappingProjects;
    const text = (name: string) => t(`acceptingCountProjectsOverlappingProjectsModal.${name}`, { count });
    const closeAndShow = (showOffers: () => void) => () => {
      closeModal();
      showOffers();
    };
    openModal({
      title: text('title'),
      renderDescription: () => (
        <BCText textAlign="center" px="2" pb="3">
          <BCText textStyle="headline1">
            {t('acceptingCountProjectsConfirmationModal.text', { count: overlapping.acceptedOffers })}
            {'\n'}
          </BCText>
          {text('text_1')}
          {'\n'}
          {text('text_2')}
        </BCText>
      ),
      close: closeAndShow(refreshList),
      buttons: choice(
        {
          label: text('reviewManuallyButton'),
          testId: ids.REVIEW_MANUALLY_BUTTON,
          action: closeAndShow(() => reviewManually(overlapping.overlappingProjectOffersIds)),
        },
        {
          label: t('buttons.acceptProjects', { count }),
          testId: ids.ACCEPT_OVERLAPPING_BUTTON,
          action: () => acceptOverlappingProjectOffers(overlapping),
        },
      ),
    });
  };

  const acceptOverlappingProjectOffers = ({ overlappingProjects, projectAssistant }: OverlappingOffers) =>
    whileAccepting(async () => {
      try {
        const accept = () => confirmAcceptOverlappingProjects(overlappingProjects);
        const accepted = await dispatch(() => sendOnce('acceptance of overlapping offers', accept, findAllAccepted, overlappingProjects));
        showAllowOneMinuteModal([...(projectAssistant?.customers ?? []), ...newCustomersOf(accepted.projectAssistant)]);
      } catch (error) {
        // The request has already shown an error message.
        logError(error);
        refreshList();
      }
    });

  const showAllowOneMinuteModal = (customers: AcceptedCustomer[]) => {
    const accepted = t('acceptingCountProjectsConfirmationModal.text', { count: total });
    const description = `${accepted} ${t('allowOneMinuteForChangesToTakeEffectParenthesis')}`;
    deviceEvents.emit('EmptyProjectOffers');
    if (!navigation.isFocused()) return showSnackbar({ type: 'success', message: description });
    openModal({
      title: t('acceptingCountProjectsConfirmationModal.title'),
      description,
      close: () => {
        closeModal();
        if (customers.length > 0) navigate('FirstMarketplaceProjectAcceptedScreen', { customers, channelExternalId: null });
      },
    });
  };

  return { acceptingAll, openAcceptAllProjectsModal: () => setIsAsking(true) };
}

const refreshList = () => deviceEvents.emit('ProjectsChanged');

/** After a lost response, no offers are left if all of them were accepted. */
const findAllAccepted = async (): Promise<{ projectAssistant?: ProjectAssistant } | false> => (await getProjectOffers(1)).total === 0 && {};

/** Uses the route, because the cleaner may have left the list before the response arrived. */
const reviewManually = (offerIds: number[]) =>
  navigate({ stack: 'ProjectsStack', screen: 'CalendarScreen' }, { offerIds, tabToShow: 'REQUESTS' });

const choice = (no: GenericModalButton, yes: GenericModalButton): GenericModalButton[] => [
  { ...no, textProps: { color: 'gray' } },
  { ...yes, textProps: { color: 'main' } },
];

const newCustomersOf = (assistant?: ProjectAssistant | null) => (assistant?.hasFirstMarketplaceAssignment && assistant.customers) || [];

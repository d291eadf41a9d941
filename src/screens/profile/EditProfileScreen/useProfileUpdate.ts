import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { changeVideoBioStatus } from '../../../actions/contractor';
import { getOffers } from '../../../actions/offers';
import { refreshProfile, requestProfileUpdate } from '../../../actions/profile';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useOnceInFront } from '../../../hooks/useOnceInFront';
import { useRecordOnOpen } from '../../../hooks/useRecordOnOpen';
import type { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { type ContractorState, setVideoBioData } from '../../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { fetchAddressCoordinates } from '../../../services/account';
import type { ProfileValues } from '../../../services/profileUpdate';
import { deviceEvents } from '../../../utils/deviceEvents';
import { oneAtATimeUntilLogOut } from '../../../utils/inTurn';
import { logError } from '../../../utils/logError';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import { type AreaValues, type EditorValues, hasSpecialCharacter, sentArea, startValues } from './values';

/** Error messages with which the server asks for confirmation, because the change removes pending offers in a service area. */
const questions = ['SERVICE_AREA_UPDATE_CONFIRMATION', 'SERVICE_AREA_DELETE_CONFIRMATION'];

/** Shared by all editors: one that was closed may still be sending photos, which the next one must not send again. */
const inTurn = oneAtATimeUntilLogOut();

/** Values to send, and the form values that they were made from. */
type Update = { values: ProfileValues; form: EditorValues };

type ProfileUpdate = {
  form: UseFormReturn<EditorValues>;
  startFrom: (values: EditorValues) => void;
  whileSending: ReturnType<typeof useSending>[1];
};

/** Returns a function that submits the form. Changes by marketplace cleaners are reviewed, others apply immediately. */
export function useProfileUpdate({ form: { getValues, setError }, startFrom, whileSending }: ProfileUpdate) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { isMarketplaceCleaner, videoBioStatus } = useAppSelector((state) => state.contractor);
  const readRecord = useRecordOnOpen(refreshProfile);
  const { openModal, closeModal } = useGenericModal();
  const [unconfirmed, setUnconfirmed] = useState<Update>();

  const collect = async (contractor: ContractorState): Promise<Update> => {
    const { photoUrl, serviceAreas, ...texts } = getValues();
    // The areas are copied, because the form mutates them.
    const areas = serviceAreas.map((area) => ({ ...area }));
    const sentAreas = await Promise.all(areas.map(async (area) => sentArea(area, contractor, await locate(area))));
    const newPhotos = contractor.photosOfMyWork.filter(({ id }) => !id);
    return {
      form: { photoUrl, serviceAreas: areas, ...texts },
      values: {
        ...texts,
        isMarketplaceContractor: isMarketplaceCleaner,
        serviceAreas: sentAreas,
        ...(photoUrl && { photoUrl }),
        ...(newPhotos.length > 0 && { photosOfMyWork: newPhotos }),
      },
    };
  };

  useOnceInFront(unconfirmed, () => {
    if (!unconfirmed) return;
    openModal({
      icon: 'warning',
      title: t('marketplaceProfile.settings.editServiceAreaModal.title'),
      description: t('marketplaceProfile.settings.editServiceAreaModal.text'),
      buttons: [
        { label: t('buttons.keepEditing'), action: closeModal, textProps: { color: 'gray' } },
        { label: t('buttons.saveChanges'), action: () => once(() => send(unconfirmed, true)), textProps: { color: 'main' } },
      ],
    });
  });

  const send = async (update: Update, force = false): Promise<void> => {
    const failure = await dispatch(requestProfileUpdate(update.values, force)).then(
      ({ message }) => {
        const text = isMarketplaceCleaner ? 'successMessages.changesSubmitted' : 'successMessages.settingsUpdated';
        showSnackbar({ type: 'success', message: message || t(text) });
        startFrom(update.form);
        if (force) {
          // The server removes pending offers when their service area changes.
          dispatch(getOffers('pending'));
          deviceEvents.emit('RefreshHomeInfo');
        }
      },
      (error: unknown) => ({ error, message: readRequestError(error)?.message }),
    );
    if (failure?.message && questions.includes(failure.message)) return setUnconfirmed(update);
    if (failure) {
      logError(failure.error);
      showSnackbar({ type: 'error', message: failure.message ?? 'Error updating your profile. Please try again' });
    }
    // Any submission sends a new video to the review, even if the other changes fail.
    if (videoBioStatus === 'PROCESSED') await dispatch(changeVideoBioStatus('UNDER_REVIEW'));
    if (update.values.deleteVideo && !failure) dispatch(setVideoBioData({ videoBioUrl: null, videoBioStatus: null }));
  };

  const once = (run: () => Promise<void>) => {
    closeModal();
    return whileSending(() => inTurn(run).catch(logError));
  };

  return () =>
    once(async () => {
      const contractor = await readRecord();
      startFrom(startValues(contractor));
      const wrongNames = (['firstName', 'lastName'] as const).filter((name) => hasSpecialCharacter(getValues(name)));
      for (const name of wrongNames) setError(name, { message: 'errors.notNumbersorSpecial' }, { shouldFocus: true });
      if (wrongNames.length === 0) await send(await collect(contractor));
    });
}

/** Returns the coordinates of a manually entered address, if they can be found. */
const locate = async ({
  cantFindAddress,
  manualAddressCity: city,
  manualAddressState: state,
  manualAddressCountry: country,
}: AreaValues) => (cantFindAddress ? ((await fetchAddressCoordinates({ city, state, country }).catch(logError)) ?? undefined) : undefined);

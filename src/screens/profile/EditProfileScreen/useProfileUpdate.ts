import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { changeVideoBioStatus } from '../../../actions/contractor';
import { getOffers } from '../../../actions/offers';
import { requestProfileUpdate } from '../../../actions/profile';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { setVideoBioData } from '../../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { fetchAddressCoordinates } from '../../../services/account';
import type { ProfileValues } from '../../../services/profileUpdate';
import { oneAtATime } from '../../../utils/inTurn';
import { logError } from '../../../utils/logError';
import { readRequestError } from '../../../utils/requestError';
import { type AreaValues, type EditorValues, hasSpecialCharacter, sentArea, unitOf } from './values';

/** The platform wants the cleaner to agree to what becomes of the offers there. */
const questions = ['SERVICE_AREA_UPDATE_CONFIRMATION', 'SERVICE_AREA_DELETE_CONFIRMATION'];

/** An editor that was left meanwhile may still be sending: what it takes along must not go out again. */
const inTurn = oneAtATime();

/** Sends what the form holds: as a request for changes, or at once where nobody reviews them. */
export function useProfileUpdate({ getValues, setValue, setError }: UseFormReturn<EditorValues>) {
  const t = useT();
  const dispatch = useAppDispatch();
  const contractor = useAppSelector((state) => state.contractor);
  const { openModal, closeModal } = useGenericModal();
  const { openSnackbar } = useSnackbarContext();
  const [isSending, setIsSending] = useState(false);
  const [isSubmitted, setIsSubmitted] = useState(false);
  // The second tap of two quick ones comes before anything is drawn.
  const isUnderWay = useRef(false);
  const { isMarketplaceCleaner, imageUrl, videoBioStatus } = contractor;

  const collect = async (): Promise<ProfileValues> => {
    const { photoUrl, serviceAreas, ...texts } = getValues();
    const unit = unitOf(contractor);
    const sentAreas = await Promise.all(serviceAreas.map(async (area) => sentArea(area, unit, await locate(area))));
    // One may have passed its checks while the cleaner was asked.
    const newPhotos = await dispatch(async (_, getState) => getState().contractor.photosOfMyWork.filter(({ id }) => !id));
    return {
      ...texts,
      isMarketplaceContractor: isMarketplaceCleaner,
      serviceAreas: sentAreas,
      ...(photoUrl !== imageUrl && { photoUrl }),
      ...(newPhotos.length > 0 && { photosOfMyWork: newPhotos }),
    };
  };

  const askAboutOffers = (update: ProfileValues) =>
    openModal({
      icon: 'warning',
      title: t('marketplaceProfile.settings.editServiceAreaModal.title'),
      description: t('marketplaceProfile.settings.editServiceAreaModal.text'),
      buttons: [
        { label: t('buttons.keepEditing'), action: closeModal, textProps: { color: 'gray' } },
        { label: t('buttons.saveChanges'), action: () => once(() => send(update, true)), textProps: { color: 'main' } },
      ],
    });

  const send = async (update: ProfileValues, force = false): Promise<void> => {
    const failure = await dispatch(requestProfileUpdate(update, force)).then(
      ({ message }) => {
        const text = isMarketplaceCleaner ? 'successMessages.changesSubmitted' : 'successMessages.settingsUpdated';
        openSnackbar({ type: 'success', message: message || t(text) });
        setIsSubmitted(true);
        if (force) dispatch(getOffers('pending'));
      },
      (error: unknown) => ({ error, message: readRequestError(error)?.message }),
    );
    if (failure?.message && questions.includes(failure.message)) return askAboutOffers(update);
    if (failure) {
      logError(failure.error);
      openSnackbar({ type: 'error', message: failure.message ?? 'Error updating your profile. Please try again' });
    }
    // A new video goes to review with whatever else was asked for.
    if (videoBioStatus === 'PROCESSED') await dispatch(changeVideoBioStatus('UNDER_REVIEW'));
    if (update.deleteVideo && !failure) {
      dispatch(setVideoBioData({ videoBioUrl: null, videoBioStatus: null }));
      setValue('deleteVideo', false);
    }
  };

  const once = async (run: () => Promise<void>) => {
    closeModal();
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    await inTurn(run).catch(logError);
    isUnderWay.current = false;
    setIsSending(false);
  };

  const submit = () =>
    once(async () => {
      const wrongNames = (['firstName', 'lastName'] as const).filter((name) => hasSpecialCharacter(getValues(name)));
      for (const name of wrongNames) setError(name, { message: 'errors.notNumbersorSpecial' }, { shouldFocus: true });
      if (wrongNames.length === 0) await send(await collect());
    });

  return { isSending, isSubmitted, submit };
}

/** Where a typed address lies. */
const locate = async ({
  cantFindAddress,
  manualAddressCity: city,
  manualAddressState: state,
  manualAddressCountry: country,
}: AreaValues) => (cantFindAddress ? ((await fetchAddressCoordinates({ city, state, country }).catch(logError)) ?? undefined) : undefined);

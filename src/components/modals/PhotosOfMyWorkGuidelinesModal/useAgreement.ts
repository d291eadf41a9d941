import { useRef } from 'react';
import { agreeToPhotosOfMyWorkTerms } from '../../../actions/application';
import { useSending } from '../../../hooks/useSending';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { logError } from '../../../utils/logError';
import { rememberPlace } from '../../../utils/rememberPlace';

/** Milliseconds that the dialog needs to close. */
const WAY_OUT = 500;

/** Saves the cleaner's agreement, then continues the upload that was waiting for it, unless another screen has opened. */
export function useAgreement(closeModal: () => void, onAgree?: () => void) {
  const dispatch = useAppDispatch();
  const hasAgreed = useAppSelector((state) => state.contractor.aggredToPhotosOfMyWorkTerms);
  const [isSending, whileSending] = useSending();
  const isCancelled = useRef(false);

  const send = async () => {
    isCancelled.current = false;
    const isStillHere = rememberPlace();
    try {
      await dispatch(agreeToPhotosOfMyWorkTerms());
      if (!isCancelled.current) {
        closeModal();
        if (onAgree) setTimeout(() => isStillHere() && onAgree(), WAY_OUT);
      }
    } catch (error) {
      // The failed request has already been shown.
      logError(error);
    }
  };
  const agree = () => (hasAgreed ? closeModal() : whileSending(send));

  const cancel = () => {
    isCancelled.current = true;
    closeModal();
  };

  return { agree, cancel, isSending };
}

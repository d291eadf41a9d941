import { useRef } from 'react';
import { agreeToPhotosOfMyWorkTerms } from '../../../actions/application';
import { useSending } from '../../../hooks/useSending';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { logError } from '../../../utils/logError';

/** How long the modal needs to leave. */
const WAY_OUT = 500;

/** Records the cleaner's agreement, then lets the upload go on that waited for it. */
export function useAgreement(closeModal: () => void, onAgree?: () => void) {
  const dispatch = useAppDispatch();
  const hasAgreed = useAppSelector((state) => state.contractor.aggredToPhotosOfMyWorkTerms);
  const [isSending, whileSending] = useSending();
  const isCancelled = useRef(false);

  const send = async () => {
    isCancelled.current = false;
    try {
      await dispatch(agreeToPhotosOfMyWorkTerms());
      if (!isCancelled.current) {
        closeModal();
        if (onAgree) setTimeout(onAgree, WAY_OUT);
      }
    } catch (error) {
      // The cleaner has been told of the failed request.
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

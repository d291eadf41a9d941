/*
 * Renders the wizard's three modals from the single `dialog` value of `useInstantBids`, so at most
 * one of them is shown at a time. The component only maps that value to `show` flags and the
 * buttons to the hook's callbacks; opening and closing happen in the hook.
 */
import { GenericModal } from '../../../components/modals/GenericModal';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { instantBidsFlags } from '../../../utils/instantBids';
import { instantBidsTestIds as ids } from './testIds';
import type { useInstantBids } from './useInstantBids';

/**
 * Derived from the hook's return type, so a renamed or retyped member shows up here as a type
 * error.
 */
type DialogsProps = Pick<ReturnType<typeof useInstantBids>, 'dialog' | 'closeDialog' | 'leave' | 'finish' | 'isAllTemplatesEmpty'>;

export function Dialogs({ dialog, closeDialog, leave, finish, isAllTemplatesEmpty }: DialogsProps) {
  const t = useT();
  const isOn = useAppSelector((state) => instantBidsFlags(state.contractor).instantBidsEnabled);
  // Picks the text of the success modal. Both conditions must hold: with the feature on but all
  // templates empty, the user still gets the "not affect" text.
  const willBid = isOn && !isAllTemplatesEmpty;
  // Closing the `saved` modal runs `finish`, not `closeDialog`, and backdrop presses are blocked
  // there. In the `leaving` modal, closing counts as staying; only its second button calls
  // `leave`.
  return (
    <>
      <GenericModal
        show={dialog === 'saved'}
        close={finish}
        blockBackdropPress
        icon="success"
        title={t('instantBidsSettings.successModal.title')}
        description={t(willBid ? 'instantBidsSettings.successModal.body' : 'marketplaceOffers.instantBids.notAffect')}
        testID={ids.SUCCESS_UPDATE_MODAL}
      />
      <GenericModal
        show={dialog === 'leaving'}
        close={closeDialog}
        vertical
        title={t('instantBidsType.leavingDialog.title')}
        description={t('instantBidsType.leavingDialog.description')}
        buttons={[
          {
            label: t('instantBidsType.leavingDialog.continueCta'),
            action: closeDialog,
            textProps: { color: 'main' },
            testId: ids.CONTINUE_WITH_INSTANT_BIDS_BUTTON,
          },
          { label: t('instantBidsType.leavingDialog.cancelCta'), action: leave, textProps: { color: 'darkGray' } },
        ]}
      />
      <GenericModal
        show={dialog === 'wrongMessage'}
        close={closeDialog}
        title={t('ConversationScreen.notShareShort')}
        description={t('ConversationScreen.thisIncidentHasBeenReported')}
      />
    </>
  );
}

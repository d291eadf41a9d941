import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';
import { homeScreenTestIds } from '../../utils/testIds';
import { GenericPrompt } from '../GenericPrompt';
import { EmailConfirmationModal } from '../modals/EmailConfirmationModal';
import { PhoneConfirmationModal } from '../modals/PhoneConfirmationModal';
import { ParsedText } from '../ParsedText';
import { EmailConfirmationPrompt } from './EmailConfirmationPrompt';
import type { ConfirmationSheet } from './modalState';
import { useVerifyText } from './useVerifyText';

type EmailAndPhoneConfirmationPromptProps = ComponentProps<typeof GenericPrompt> & {
  /** Opens a sheet, for screens that render the sheets themselves. It isn't called to close one. */
  modalHandler?: (sheet?: ConfirmationSheet) => void;
  /** Never called, because the sheet that the screen renders receives the new number itself. */
  newPhoneSetter?: (phoneNumber: string) => void;
  /** Whether a sheet is open. The screen then keeps the prompt after the confirmation, so that the sheet can show its success message. */
  keepShowingPhoneAndEmailConfirmationModals?: boolean;
  setKeepShowingPhoneAndEmailConfirmationModals?: (isKept: boolean) => void;
};

/** Asks the cleaner to confirm their e-mail address and phone number until both are confirmed. */
export function EmailAndPhoneConfirmationPrompt({
  modalHandler,
  keepShowingPhoneAndEmailConfirmationModals: isKept,
  setKeepShowingPhoneAndEmailConfirmationModals: keep,
  newPhoneSetter: _,
  ...layout
}: EmailAndPhoneConfirmationPromptProps) {
  const t = useT();
  const verifyText = useVerifyText();
  const { emailConfirmed, phoneConfirmed } = useAppSelector((state) => state.contractor);
  const [openSheet, setOpenSheet] = useState<ConfirmationSheet>();
  const open = modalHandler ?? setOpenSheet;

  const close = () => setOpenSheet(undefined);

  const isOpen = openSheet !== undefined;
  const tellScreen = useEffectEvent(() => isKept !== isOpen && keep?.(isOpen));
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run whenever a sheet opens or closes
  useEffect(() => void tellScreen(), [isOpen]);

  const confirmPhone = {
    action: () => open('phone'),
    actionLabel: t('emailAndPhoneConfirmationFlow.confirmMyPhone'),
    baseTestId: homeScreenTestIds.CONFIRM_EMAIL_AND_PHONE,
  };

  return (
    <>
      {!emailConfirmed && phoneConfirmed && <EmailConfirmationPrompt {...layout} onSent={() => open('email')} />}
      {!phoneConfirmed && (
        <GenericPrompt
          {...layout}
          {...confirmPhone}
          renderDescription={() => (
            <ParsedText color="white">{emailConfirmed ? t('sakariCompliance.phoneVerificationBanner') : verifyText}</ParsedText>
          )}
          action2={() => open('email')}
          actionLabel2={emailConfirmed ? undefined : t('emailAndPhoneConfirmationFlow.confirmMyEmail')}
        />
      )}
      {!modalHandler && (
        <>
          <EmailConfirmationModal isVisible={openSheet === 'email'} close={close} emailConfirmationAlreadySent={phoneConfirmed} />
          <PhoneConfirmationModal isVisible={openSheet === 'phone'} close={close} confirmationCodeAlreadySent={phoneConfirmed} />
        </>
      )}
    </>
  );
}

export { EmailAndPhoneConfirmationModalState } from './modalState';

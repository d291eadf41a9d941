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
  /** Shows the sheets in place of the prompt; nothing closes them. */
  modalHandler?: (sheet?: ConfirmationSheet) => void;
  /** Never called: the sheet that the screen draws gets the new number itself. */
  newPhoneSetter?: (phoneNumber: string) => void;
  /** Set while a sheet is open: the screen then keeps the prompt, so that the sheet's good end stays in sight. */
  keepShowingPhoneAndEmailConfirmationModals?: boolean;
  setKeepShowingPhoneAndEmailConfirmationModals?: (isKept: boolean) => void;
};

/** Asks for the confirmation of the cleaner's e-mail address and phone number, as long as one is missing. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever a sheet has opened or closed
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

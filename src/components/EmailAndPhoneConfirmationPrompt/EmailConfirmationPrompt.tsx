import { BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import type { ComponentProps } from 'react';
import { useController } from 'react-hook-form';
import { useEmailConfirmation } from '../../hooks/useEmailConfirmation';
import { useT } from '../../hooks/useT';
import { homeScreenTestIds } from '../../utils/testIds';
import { GenericPrompt } from '../GenericPrompt';

type EmailConfirmationPromptProps = Omit<ComponentProps<typeof GenericPrompt>, 'renderDescription'> & { onSent: () => void };

/** Sends the confirmation e-mail directly from the prompt, where the cleaner can also correct the address. */
export function EmailConfirmationPrompt({ onSent, ...layout }: EmailConfirmationPromptProps) {
  const t = useT();
  const text = (key: string) => t(`emailAndPhoneConfirmationFlow.${key}`);
  const { storedEmail, control, isSending, confirmEmail } = useEmailConfirmation(onSent);
  const { field, fieldState } = useController({ control, name: 'email' });
  const message = fieldState.error?.message;

  const renderDescription = () => (
    <>
      <BCText color="white">{text('pleaseConfirmEmail')}</BCText>
      <BCText textStyle="headline1" color="white">
        {storedEmail}
      </BCText>
      <BCText textStyle="headline1" color="white">
        {text('notYourEmail')}
      </BCText>
      <BCTextInput
        renderInputOnly
        accessibilityLabel={text('notYourEmail')}
        placeholder={t('fieldsPlaceholders.emailExample')}
        value={field.value}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        error={message}
        forceErrorStyle
        editable={!isSending}
        keyboardType="email-address"
        autoCapitalize="none"
      />
      {message && (
        <BCText textStyle="body2" color="white">
          {t(message)}
        </BCText>
      )}
    </>
  );

  return (
    <GenericPrompt
      {...layout}
      renderDescription={renderDescription}
      loading={isSending}
      action={confirmEmail}
      actionLabel={text('confirmMyEmail')}
      baseTestId={homeScreenTestIds.CONFIRM_EMAIL}
    />
  );
}

import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { CodeInput } from '../../src/components/CodeInput';
import { CommonPasswordRequirements } from '../../src/components/CommonPasswordRequirements';
import { InfoText } from '../../src/components/InfoText';
import { OneTimeCodeInput } from '../../src/components/OneTimeCodeInput';
import { PasswordInput } from '../../src/components/PasswordInput';
import { PhoneNumberInput } from '../../src/components/PhoneNumberInput';
import { SMSMarketingConsent } from '../../src/components/SMSMarketingConsent';
import { SuccessfulConfirmation } from '../../src/components/SuccessfulConfirmation';
import { Sample } from '../Sample';

const nothing = () => {};
const accept = (code: string) =>
  new Promise<void>((pass, refuse) => setTimeout(() => (code === '123456' ? pass() : refuse(new Error('wrong code'))), 1000));

export function CodeAndPhone() {
  const [phone, setPhone] = useState({ country: 'US', number: '' });
  const [password, setPassword] = useState('');
  const [isConsenting, setIsConsenting] = useState(false);
  const phoneInput = {
    countryCode: phone.country,
    onSelect: ({ cca2 }: { cca2: string }) => setPhone({ ...phone, country: cca2 }),
    value: phone.number,
    onChangeText: (number: string) => setPhone({ ...phone, number }),
  };

  return (
    <>
      <Sample title="Code: 123456 passes">
        <CodeInput submitCode={accept} onSuccess={nothing} />
      </Sample>
      <Sample title="Phone number">
        <PhoneNumberInput {...phoneInput} label="Phone number" required placeholder="Phone number" />
      </Sample>
      <Sample title="Phone number with an error, and without arrow">
        <PhoneNumberInput
          {...phoneInput}
          label="Please confirm your phone number to make sure you are a real person."
          useDisposition={[3, 1, 5]}
          error
          errorMessage="Please insert a valid phone number."
          showArrow={false}
        />
      </Sample>
      <Sample title="Phone number with an error in another colour">
        <PhoneNumberInput {...phoneInput} error errorMessage="Please insert a valid phone number." infoTextColor="#F57846" />
      </Sample>
      <Sample title="Password">
        <PasswordInput
          label="New password"
          error={password.length > 0 && password.length < 8}
          value={password}
          onChangeText={setPassword}
        />
        <CommonPasswordRequirements password={password} passwordFieldTouched={password !== ''} />
      </Sample>
      <Sample title="Consent to messages, also in small letters">
        <SMSMarketingConsent isChecked={isConsenting} onCheckChange={setIsConsenting} />
        <SMSMarketingConsent isChecked={!isConsenting} onCheckChange={() => setIsConsenting(!isConsenting)} fontSize={12} />
      </Sample>
      <Sample title="The card that asks for a code: 123456 passes">
        <OneTimeCodeInput action="password-free-sign-in" recoveryType="sms" submitCode={accept} onSuccess={nothing} resetSteps={nothing} />
      </Sample>
      <Sample title="The good end of a confirmation">
        <SuccessfulConfirmation>
          <BCText textAlign="center">Your phone number was successfully confirmed!</BCText>
        </SuccessfulConfirmation>
      </Sample>
      <Sample title="Information: plain, chip, chip without fill, at the left, bold">
        <InfoText mb={2} text="Your customers see this text on your profile, so that a long one needs more than a single line." />
        <InfoText mb={2} chip text="Tap to see your schedule" />
        <InfoText mb={2} chipNoBackground text="Without a fill" />
        <InfoText mb={2} chip textLeft maxWidth={220} icon="circle-check" text="At the left" />
        <InfoText renderText={() => <BCText textStyle="caption2">Bold words</BCText>} />
      </Sample>
    </>
  );
}

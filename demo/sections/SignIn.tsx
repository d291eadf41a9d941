/*
 * Renders the components around signing in, in titled samples, with a NavigationContainer around
 * them for those that use React Navigation. Choices and PhoneWithFaceId supply what some samples
 * need from outside: a selection that changes, and a hardware context that reports an enrolled
 * face log-in. Callbacks that a sample has no use for get an empty function, and Toggled hands the
 * carousel its visibility and the function that closes it.
 */
import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BiometricLoginSwitch } from '../../src/components/BiometricLoginSwitch';
import { RecoverPasswordWarningBanner, RenameAnnouncementBanner, TooManyAttemptsWarning } from '../../src/components/banners';
import { Gradient } from '../../src/components/Gradient';
import { MarketplaceCarousel } from '../../src/components/MarketplaceCarousel';
import { RadioButtons } from '../../src/components/RadioButtons';
import { SelectableItem } from '../../src/components/SelectableItem';
import { ZelmoLogo } from '../../src/components/ZelmoLogo';
import { HardwareAuthContext, useHardwareAuthContext } from '../../src/hooks/useHardwareAuthContext';
import { network } from '../../src/images/welcome/network';
import { search } from '../../src/images/welcome/search';
import { themeColors } from '../../src/utils/themeColors';
import { Sample } from '../Sample';
import { Toggled } from './Dialogs';

const nothing = () => {};

/**
 * Neighbour and styles are constants from further down. That works because this function reads
 * them only when it renders, after the whole module has been evaluated.
 */
export const SignIn = () => (
  <NavigationContainer>
    <Sample title="Logo by language; ten taps ask for an administrator">
      <Gradient colors={[themeColors.secondary, themeColors.main]} direction="right">
        {['en', 'de', 'es', 'fr'].map((locale) => (
          <ZelmoLogo key={locale} currentLocale={locale} />
        ))}
      </Gradient>
    </Sample>
    <Sample title="Ways to go on">
      <SelectableItem title="Find new customers" description="Join the Marketplace." image={search} onPress={nothing} />
      <SelectableItem
        title="A title that needs a second line on a phone"
        description="A description that is so long that the card has to grow with it, as it does with large letters."
        image={network}
        onPress={nothing}
      />
    </Sample>
    <Sample title="Radio buttons: below each other, side by side, with an error, disabled">
      <Choices />
    </Sample>
    <Sample title="Log-in by face or finger">
      <PhoneWithFaceId>
        <BiometricLoginSwitch />
      </PhoneWithFaceId>
    </Sample>
    <Sample title="Too many codes">
      <TooManyAttemptsWarning type="password-free-sign-in" close={nothing} />
    </Sample>
    <Sample title="Banner between two cards">
      <Neighbour />
      <RecoverPasswordWarningBanner />
      <Neighbour />
    </Sample>
    <Sample title="New name, on the login screen and elsewhere">
      <Neighbour />
      <RenameAnnouncementBanner isAtLogin />
      <RenameAnnouncementBanner />
    </Sample>
    <Toggled name="Marketplace carousel">{(show, close) => <MarketplaceCarousel isModalVisible={show} closeModal={close} />}</Toggled>
  </NavigationContainer>
);

/**
 * One state drives three groups of buttons, so a choice made in one shows in the others too. The
 * list of sections takes its Choices from another module, not from here.
 */
function Choices() {
  const [chosen, setChosen] = useState('Yes');
  // Only the chosen label is stored, and each value is derived from it: after a press on No the
  // values are false, true, false. Labels must differ, or two options would be marked at once.
  const options = ['Yes', 'No', 'A long answer that goes on in a second line, where the circle can stand at its start or end'].map(
    (label) => ({
      label,
      value: label === chosen,
      onPress: () => setChosen(label),
    }),
  );
  return (
    <>
      <RadioButtons options={options} itemDirection="column" radioPosition="start" />
      <RadioButtons options={options} direction="row" error radioPosition="end" />
      <RadioButtons options={options} disabled />
    </>
  );
}

/**
 * Puts a changed copy of the surrounding hardware context around its children, so that they read
 * an enrolled Face ID whatever the device itself reports.
 */
function PhoneWithFaceId({ children }: { children: ReactNode }) {
  const context = useHardwareAuthContext();
  // The overrides come after the spread because later properties win. The surrounding context's
  // own object stays unchanged.
  const hardwareAuthState = { ...context.hardwareAuthState, enrolled: true, authTypeName: 'Face ID' };
  return <HardwareAuthContext.Provider value={{ ...context, hardwareAuthState }}>{children}</HardwareAuthContext.Provider>;
}

const Neighbour = () => (
  <BCCard p="3" style={styles.neighbour}>
    <BCText>Another card</BCText>
  </BCCard>
);

const styles = StyleSheet.create({ neighbour: { minHeight: 120 } });

/*
 * Shows prompts, banners, warning lines, value pills and the bar above the keyboard. The samples
 * are wrapped in a provider that takes the place of the context behind the information prompts and
 * reports them as visible, so they appear whatever was dismissed before. The warning and the pills
 * have local state, as they hand their changes back to their parent.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { GenericBanner } from '../../src/components/GenericBanner';
import { ColorSet, GenericPrompt } from '../../src/components/GenericPrompt';
import { InformationPrompt } from '../../src/components/InformationPrompt';
import { InputAccessoryView } from '../../src/components/InputAccessoryView';
import { InputItemPill } from '../../src/components/InputItemPill';
import { ErrorLine, MainLine } from '../../src/components/WarningLines';
import { AsyncStorageContext } from '../../src/hooks/useInformationPrompts';
import { themeColors } from '../../src/utils/themeColors';
import { Sample } from '../Sample';

/**
 * Two colours for the container, a start and an end, and a single one for the button. Defined
 * outside the component, so the banner gets the same object on each render.
 */
const bannerStyles = {
  containerBackgroundColor: { startColor: themeColors.ardenic.primary, endColor: themeColors.ardenic.secondary },
  buttonBackgroundColor: themeColors.ardenic.pink,
};

export function Prompts() {
  // The pill input is controlled: it shows these values and hands a changed list to setIds. Two
  // values at the start make it visible how pills stand side by side.
  const [ids, setIds] = useState(['10482', '99310']);
  // The first warning asks to be hidden through its callback, and the answer goes back to it as a
  // prop. Nothing sets this to false again, so the warning returns only when the section is
  // mounted anew.
  const [isHidden, setIsHidden] = useState(false);
  return (
    <VisiblePrompts>
      <Sample title="Warning with two buttons, and while its action runs">
        <GenericPrompt
          description="Your email isn't confirmed yet. Without it customers can't reach you."
          actionLabel="Send the email again"
          actionLabel2="Change my email"
          handleHideGenericPrompt={() => setIsHidden(true)}
          shouldHideGenericPrompt={isHidden}
        />
        <GenericPrompt description="Your payouts are on hold." actionLabel="Contact Customer Support" loading />
      </Sample>
      <Sample title="Information, with a description of its own">
        <GenericPrompt
          customColorSet={ColorSet.INFO}
          renderDescription={() => (
            <View style={{ flexDirection: 'row', gap: 8 }}>
              <Icon name="circle-info" size={20} color={themeColors.white} />
              <BCText color="white" style={{ flex: 1 }}>
                Some offers were removed after you changed your service areas
              </BCText>
            </View>
          )}
        />
      </Sample>
      <Sample title="Information rows">
        <InformationPrompt title="How does the Marketplace work?" flag="short" />
        <View style={{ height: 8 }} />
        <InformationPrompt
          useParsedText
          showWarningIcon
          hideArrow
          disableTouchOnTitle
          title="<b>Good to know:</b> only customers that you invite yourself appear in this list, however long it takes them to answer."
          flag="long"
        />
      </Sample>
      <Sample title="Banner">
        <GenericBanner
          idControl="demo_banner"
          icon={<Icon name="house" size={40} color={themeColors.white} />}
          title="Earn more with move-out cleanings in your neighbourhood"
          titleButton="Tell me more"
          styles={bannerStyles}
        />
      </Sample>
      <Sample title="Warning lines">
        <MainLine text="Our AI detected that this photo may contain:" />
        <ErrorLine text="Text or logos." />
        <MainLine hideWarningIcon text="Please continue if you are sure the photo complies with our guidelines." />
      </Sample>
      <Sample title="Values as pills">
        <InputItemPill label="Project ID" placeholder="Type an ID" value={ids} onChange={setIds} />
      </Sample>
      <Sample title="Bar above the keyboard (iOS)">
        <InputAccessoryView>
          <BCText color="main" mr="2">
            Next
          </BCText>
        </InputAccessoryView>
      </Sample>
    </VisiblePrompts>
  );
}

/**
 * Supplies the context value directly, without reading or writing storage itself. The children are
 * created by the parent, so a state change in here reaches only those that use the context and
 * doesn't render the others again.
 */
function VisiblePrompts({ children }: { children: ReactNode }) {
  // The keys must match the flag props of the information rows above, 'short' and 'long'. A row
  // with a new flag needs an entry here too, or a lookup in this record yields undefined.
  const [visiblePrompts, setVisiblePrompts] = useState<Readonly<Record<string, boolean>>>({ short: true, long: true });
  // The setter is the real one, so a component that calls it changes the record. The two functions
  // are fixed: hidePrompt does nothing, and getPromptVisibility answers true for any flag, even
  // after the record has changed.
  const value = { visiblePrompts, setVisiblePrompts, hidePrompt: () => {}, getPromptVisibility: () => true };
  return <AsyncStorageContext.Provider value={value}>{children}</AsyncStorageContext.Provider>;
}

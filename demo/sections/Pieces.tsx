/*
 * Lays out the small building blocks of the app as titled samples, each with props chosen to bring
 * out a certain look or edge case. Most samples are fixed; a few are driven by local state that a
 * button or check box changes. That state lives in the one component here, so any change renders
 * the whole list of samples again. The drawing and the title above the component are constants
 * shared with nothing outside.
 */
import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { ChatTag } from '../../src/components/ChatTag';
import { CheckBox } from '../../src/components/CheckBox';
import { CongratsModal } from '../../src/components/CongratsModal';
import { CouldntFindAnyResults } from '../../src/components/CouldntFindAnyResults';
import { DashedLine } from '../../src/components/DashedLine';
import { EmptyScreen } from '../../src/components/EmptyScreen';
import { FloatingPictureCard } from '../../src/components/FloatingPictureCard';
import { GenericPill } from '../../src/components/GenericPill';
import { IconNavigatorWithBadge } from '../../src/components/IconNavigatorWithBadge';
import { IconWithModal } from '../../src/components/IconWithModal';
import { PictureCard } from '../../src/components/PictureCard';
import { ProgressBar } from '../../src/components/ProgressBar';
import { ScreenFooter } from '../../src/components/ScreenFooter';
import { ScreenTitleMultipleLine } from '../../src/components/ScreenTitleMultipleLine';
import { SearchBadge } from '../../src/components/SearchBadge';
import { SideIconCard } from '../../src/components/SideIconCard';
import { StarRating } from '../../src/components/StarRating';
import { StripeAccountConnectedBanner } from '../../src/components/StripeAccountConnectedBanner';
import { Tag } from '../../src/components/Tag';
import { TextCollapsible } from '../../src/components/TextCollapsible';
import { TransparentBottomContainer } from '../../src/components/TransparentBottomContainer';
import type { Drawing } from '../../src/images/drawing';
import { magnifyGlass } from '../../src/images/magnifyGlass';
import { themeColors } from '../../src/utils/themeColors';
import { Sample } from '../Sample';

/**
 * Stands in for a handler where a sample needs one but has nothing to do in response. Being
 * defined once outside the component, it stays the same function across renders.
 */
const nothing = () => {};
/**
 * The line break has to be in a JavaScript string: between JSX tags, \n would appear as a
 * backslash and an n, and a real line break would be folded into a space. That is why the title is
 * passed in braces.
 */
const longTitle = 'Request a higher price\nfor two projects';

/**
 * Shapes are painted in order, so the background comes first and the door last; moving a path up
 * would hide it behind later ones. The coordinates belong to the 360 by 140 area given here. The
 * walls run from x 140 to 220 and the roof line from 132 to 228, which leaves 8 units of overhang
 * on both sides. In the hill, T mirrors the previous control point (90, 70) around (190, 104) to
 * (290, 138), so the ground rises on the left and dips on the right.
 */
const house: Drawing = {
  width: 360,
  height: 140,
  shapes: (
    <>
      <Path d="M0 0H360V140H0Z" fill={themeColors.lightGreen} />
      <Path d="M0 140V104Q90 70 190 104T360 96V140Z" fill={themeColors.secondary} />
      <Path d="M140 66 180 32 220 66V118H140Z" fill={themeColors.white} />
      <Path d="M132 70 180 28 228 70" fill="none" stroke={themeColors.main} strokeWidth="7" strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M170 118V90H190V118Z" fill={themeColors.yellowStarReview} />
    </>
  ),
};

/**
 * Holds the state of the interactive samples side by side; none of the four values depends on
 * another, so a sample can be removed together with its own state.
 */
export function Pieces() {
  // Drives both check boxes. The second shows the opposite value and ignores its own presses, so
  // it changes only when the first one is pressed. This also shows that the mark follows the
  // checked prop and not the press.
  const [checked, setChecked] = useState(true);
  const [congratulating, setCongratulating] = useState(false);
  // Counts from 1, not 0. The button computes (step % 5) + 1, so 1 becomes 2, 4 becomes 5, and 5
  // wraps round to 1. The 5 there, the one in the caption and totalSteps must change together.
  const [step, setStep] = useState(1);
  // Serves as the button's caption and as the status of the single requirement given to the
  // banner. The button flips it between 'pending' and 'completed', so the change to connected can
  // be played again after going back to pending.
  const [status, setStatus] = useState('pending');
  // Opens the dialog and schedules its closing, as the dialog is given no handler through which it
  // could close itself.
  const congratulate = () => {
    setCongratulating(true);
    // The third argument of setTimeout is handed to the callback, so this calls
    // setCongratulating(false) after 2000 ms without a wrapping arrow function. Without it the
    // setter would get undefined, which the boolean state isn't meant to hold.
    setTimeout(setCongratulating, 2000, false);
  };

  return (
    <>
      <Sample title="Icons with a badge: none, 7, 120, a dot">
        <View style={{ flexDirection: 'row', gap: 24 }}>
          <IconNavigatorWithBadge name="house" size={25} forceWidth={33} />
          <IconNavigatorWithBadge name="messages" size={23} forceWidth={33} badgeCount={7} />
          <IconNavigatorWithBadge name="bell" size={23} badgeCount={120} />
          <IconNavigatorWithBadge name="handshake" size={25} forceWidth={33} showBadge />
        </View>
      </Sample>
      <Sample title="Pills and chat tags">
        <GenericPill title="Marketplace" />
        <GenericPill thin title=" Request " />
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 }}>
          <ChatTag isCoHost isCoHostOnPress={nothing} />
          <ChatTag isInspector />
          <BCText textStyle="caption2">Ana</BCText>
          <ChatTag hasPendingBid />
        </View>
      </Sample>
      <Sample title="Check boxes">
        <CheckBox checked={checked} onChange={setChecked} label="Paid" />
        <CheckBox checked={!checked} onChange={nothing} label="Stays as it is, and its label is so long that it needs a second line" />
      </Sample>
      <Sample title="Progress bar (press for the next step)">
        <View style={{ height: 60 }}>
          <ProgressBar totalSteps={5} currentStep={step} />
          <BCButton thin mt="3" onPress={() => setStep((step % 5) + 1)}>
            {`${step} of 5`}
          </BCButton>
        </View>
      </Sample>
      <Sample title="Dashed lines">
        <DashedLine dashLength={5} dashThickness={1} />
        <DashedLine staticLineLength={40} dashLength={5} dashThickness={3} dashGap={1} style={{ marginTop: 8 }} />
      </Sample>
      <Sample title="Cards with pictures">
        <FloatingPictureCard floatingPicture={house}>
          <BCText>A picture that sticks out over the card</BCText>
        </FloatingPictureCard>
        <View style={{ height: 16 }} />
        <PictureCard picture={house}>
          <BCText>A picture across the card</BCText>
        </PictureCard>
      </Sample>
      <Sample title="Nothing to show, nothing found">
        <EmptyScreen imageUri={magnifyGlass} title="You don't have any photos uploaded" subTitle="Add the first one" />
        <CouldntFindAnyResults />
      </Sample>
      <Sample title="Search off and on, stars, tags">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
          <SearchBadge />
          <SearchBadge shouldHighlightBadge />
          <StarRating rating={3.5} size={5} />
          <StarRating rating={3.6} size={5} height={20} />
        </View>
        <View style={{ flexDirection: 'row', gap: 8, marginTop: 8 }}>
          <Tag text="Super Cleaner" textColor="white" leftIcon={<Icon name="award" size={14} color="white" />} />
          <Tag text="New" textColor={themeColors.main} bgColor="white" borderWidth={1} borderColor={themeColors.main} />
        </View>
      </Sample>
      <Sample title="A long text, a label that explains itself">
        <TextCollapsible text="Hi Ana, the flat has two bedrooms and a small terrace. Please bring your own vacuum cleaner, ours is broken, and water the plants. Thank you!" />
        <IconWithModal text="Push" titleModal="Push notifications" descriptionModal="They reach you even while the app is closed." />
      </Sample>
      <Sample title="Cards with an icon or a number at their side">
        <SideIconCard onPress={nothing}>
          <BCText textStyle="headline1">Welcome call</BCText>
          <BCText textStyle="body2">Choose a time that suits you for a short call with us.</BCText>
        </SideIconCard>
        <View style={{ height: 16 }} />
        <SideIconCard
          textOrderProps={2}
          iconContainerProps={{ borderColor: themeColors.warning }}
          cardProps={{ borderColor: themeColors.warning, shadow: { elevation: 0, shadowOpacity: 0 } }}
        >
          <BCText textStyle="headline1">Service area</BCText>
        </SideIconCard>
      </Sample>
      <Sample title="Title and foot of a screen, buttons that float">
        <ScreenTitleMultipleLine>{longTitle}</ScreenTitleMultipleLine>
        <ScreenFooter>
          <BCButton thin fullwidth>
            Next
          </BCButton>
        </ScreenFooter>
        <View style={{ height: 80, backgroundColor: themeColors.lightGrey }}>
          <TransparentBottomContainer>
            <BCButton thin>Reject</BCButton>
            <BCButton thin>Accept</BCButton>
          </TransparentBottomContainer>
        </View>
      </Sample>
      <Sample title="Payout account becomes connected, for five seconds">
        <View style={{ height: 90 }}>
          <BCButton onPress={() => setStatus(status === 'pending' ? 'completed' : 'pending')}>{status}</BCButton>
          <StripeAccountConnectedBanner accountSetupRequirements={[{ requirement: 'set_up_payment_account', status }]} />
        </View>
      </Sample>
      <Sample title="Congratulations, for two seconds">
        <BCButton onPress={congratulate}>Congratulate</BCButton>
        <CongratsModal
          visible={congratulating}
          title="Congrats!"
          description="You are now connected to Ana. She can send you projects at once."
        />
      </Sample>
    </>
  );
}

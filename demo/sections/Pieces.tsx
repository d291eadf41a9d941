import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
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
import { PictureCard } from '../../src/components/PictureCard';
import { ProgressBar } from '../../src/components/ProgressBar';
import type { Drawing } from '../../src/images/drawing';
import { magnifyGlass } from '../../src/images/magnifyGlass';
import { themeColors } from '../../src/utils/themeColors';
import { Sample } from '../Sample';

const nothing = () => {};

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

export function Pieces() {
  const [checked, setChecked] = useState(true);
  const [congratulating, setCongratulating] = useState(false);
  const [step, setStep] = useState(1);
  const congratulate = () => {
    setCongratulating(true);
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

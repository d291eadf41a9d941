/*
 * Lets the user choose between bids per project and bids per hour. The chosen type belongs to the
 * parent: a press on a radio button asks for a change through `handleChangeBidType`, either
 * directly or after `ChangeBidTypeModal` has confirmed it. The only local state is whether that
 * modal is shown.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChangeBidTypeModal } from '../../../components/modals/ChangeBidTypeModal';
import { RadioButton } from '../../../components/RadioButton';
import { useT } from '../../../hooks/useT';
import { track } from '../../../services/analytics';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { BID_TYPES, type BidType } from './steps';
import { instantBidsTestIds as ids } from './testIds';
import { usePageView } from './usePageView';

type BidTypeStepProps = { bidType: BidType; handleChangeBidType: (type: BidType) => void; isAllTemplatesEmpty: boolean };

export function BidTypeStep({ bidType, handleChangeBidType, isAllTemplatesEmpty }: BidTypeStepProps) {
  const t = useT();
  // The requested type isn't stored. The code treats the two types as a pair and a press on the
  // current one returns early, so the modal's `change` can derive the target as the opposite of
  // `bidType`.
  const [isAsking, setIsAsking] = useState(false);
  const isPerProject = bidType === BID_TYPES.PER_PROJECT;
  usePageView('Bid per project/per hour step');

  const handleRadioButtonPressed = (type: BidType) => {
    // Runs before the early return, so a press on the button that is already selected is tracked
    // too.
    track(`Click on radio button - ${type === BID_TYPES.PER_PROJECT ? 'Per project' : 'Per hour'}`);
    if (type === bidType) return;
    // Without filled templates the type changes at once. Otherwise nothing changes until the
    // modal's `change` runs: with a per project type and a filled template, a press on the hourly
    // button only sets `isAsking`, and confirming then calls `handleChangeBidType` with
    // `BID_TYPES.PER_HOUR`.
    if (isAllTemplatesEmpty) handleChangeBidType(type);
    else setIsAsking(true);
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BCText textStyle="title2" textAlign="center" {...setTestId(ids.BID_PER_PROJECT_OR_HOUR)}>
        {t('instantBidsType.title')}
      </BCText>
      <BCText textAlign="center" style={styles.explanation}>
        {t('instantBidsSettings.card1.body')}
      </BCText>
      <View style={styles.choices}>
        <RadioButton
          label={t('instantBidsSettings.card1.project')}
          isSelected={isPerProject}
          onPress={() => handleRadioButtonPressed(BID_TYPES.PER_PROJECT)}
          testID={ids.PROJECT_BID_TYPE_RADIO_BUTTON}
        />
        <BCText textStyle="body2" color="white" style={styles.pill}>
          {t('instantBidsType.recommendedTag')}
        </BCText>
        <RadioButton
          label={t('instantBidsSettings.card1.hourly')}
          isSelected={!isPerProject}
          onPress={() => handleRadioButtonPressed(BID_TYPES.PER_HOUR)}
          testID={ids.HOURLY_BID_TYPE_RADIO_BUTTON}
        />
      </View>
      <ChangeBidTypeModal
        show={isAsking}
        close={() => setIsAsking(false)}
        isPerProject={isPerProject}
        change={() => handleChangeBidType(isPerProject ? BID_TYPES.PER_HOUR : BID_TYPES.PER_PROJECT)}
        cancelLabel={t('instantBidsType.leavingDialog.cancelCta')}
        looks={{
          change: { color: 'main', testId: ids.CREATE_BIDS_PER_TYPE_BUTTON },
          cancel: { color: 'darkGray', testId: ids.CANCEL_MY_CHANGES_BUTTON },
        }}
      />
    </ScrollView>
  );
}

/**
 * On iOS a text's rounded background is clipped only with `overflow: 'hidden'`, so `pill` needs it
 * next to `borderRadius`.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 40, paddingBottom: 16, paddingHorizontal: 16 },
  explanation: { marginTop: 16, marginBottom: 32 },
  choices: { width: '100%', paddingLeft: '25%' },
  pill: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    marginTop: 4,
    marginBottom: 40,
    marginLeft: 28,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 999,
    backgroundColor: themeColors.secondary,
  },
});

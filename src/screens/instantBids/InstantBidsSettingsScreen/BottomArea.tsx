/*
 * Draws the fixed area under the wizard's steps, with one main button whose label follows the
 * current step and an extra edit button on the preview step. It holds no state and doesn't decide
 * what a press means: the parent's handlers do that.
 */
import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useBottomInset } from '../../../hooks/useBottomInset';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { type Step, Steps } from './steps';
import { instantBidsTestIds as ids } from './testIds';

type BottomAreaProps = {
  currentStep: Step;
  /**
   * Disables both buttons and replaces the main label with a spinner.
   */
  isLoading: boolean;
  /** Whether the server is checking the message. */
  isChecking: boolean;
  isAllTemplatesEmpty: boolean;
  /**
   * Shared by all steps, so the parent has to tell from its current step what the press should do.
   */
  handleBottomButtonPressed: () => void;
  handleEditPress: () => void;
};

export function BottomArea({
  currentStep,
  isLoading,
  isChecking,
  isAllTemplatesEmpty,
  handleBottomButtonPressed,
  handleEditPress,
}: BottomAreaProps) {
  const t = useT();
  // Needs an entry for each step, since the button looks its label up by `currentStep`. On the
  // message step the label offers saving when all templates are empty, and the preview otherwise.
  const labels = {
    [Steps.BIDTYPE]: t('instantBidsType.baseFeesCta'),
    [Steps.PRICES]: t('instantBidsFees.additionalFeesCta'),
    [Steps.ADDITIONAL_FEES]: t('instantBidsAdditionalFees.messageCustomerCta'),
    [Steps.MESSAGE]: t(isAllTemplatesEmpty ? 'instantBidsSettings.card3.saveButton' : 'instantBidsMessage.previewCta'),
    [Steps.PREVIEW]: 'Submit',
  };

  // The later `paddingBottom` wins over the general `padding` in `styles.area`: an inset of 34
  // gives 50, an inset of 0 leaves 16.
  return (
    <View style={[styles.area, { paddingBottom: 16 + useBottomInset() }]}>
      <BCButton fullwidth thin disabled={isLoading} onPress={handleBottomButtonPressed} {...setTestId(ids.BOTTOM_BUTTON)}>
        {isLoading || isChecking ? <ActivityIndicator size="small" color={themeColors.white} /> : labels[currentStep]}
      </BCButton>
      {currentStep === Steps.PREVIEW && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={10}
          disabled={isLoading}
          onPress={handleEditPress}
          {...setTestId(ids.EDIT_INSTANT_BIDS_CTA)}
        >
          <BCText color="main">{t('instantBidsMainScreen.editCta')}</BCText>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    minHeight: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: themeColors.white,
    boxShadow: '0 -2px 6px rgba(0, 0, 0, 0.1)',
  },
});

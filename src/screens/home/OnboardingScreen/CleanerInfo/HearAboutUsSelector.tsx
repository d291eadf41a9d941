import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '../../../../components/ChoiceField';
import { SingleChoiceModal } from '../../../../components/modals/SingleChoiceModal';
import type { useFetch } from '../../../../hooks/useFetch';
import { useT } from '../../../../hooks/useT';
import { track } from '../../../../services/analytics';
import type { AboutUsReason } from '../../../../services/onboarding';
import { signUpTestIds } from '../../../../utils/signUp';
import { themeColors } from '../../../../utils/themeColors';
import type { CleanerInfoForm } from './cleanerInfoForm';
import { OnboardingCleanerInfoEvents } from './events';

type HearAboutUsSelectorProps = { control: Control<CleanerInfoForm>; list: ReturnType<typeof useFetch<AboutUsReason[]>> };

/** Asks how the cleaner heard about Zelmo. The options come from the server. */
export function HearAboutUsSelector({ control, list: { data: reasons, loading, mutate } }: HearAboutUsSelectorProps) {
  const t = useT();
  const { field, fieldState } = useController({ control, name: 'hearAboutUs' });
  const [isOpen, setIsOpen] = useState(false);
  const message = fieldState.error?.message;

  const openModal = () => {
    track(OnboardingCleanerInfoEvents.ClickOnHowDidYouHearAboutUs);
    setIsOpen(true);
    // The cleaner can't continue without the options, so load them again.
    if (!reasons) mutate();
  };
  return (
    <View style={styles.control}>
      <ChoiceField
        label={t('cleanerInitialAwareness.title')}
        message={message && t(message)}
        isLoading={loading}
        onPress={openModal}
        testId={signUpTestIds.HEAR_ABOUT_US_PROMPT}
        style={styles.field}
      >
        <BCText numberOfLines={1} style={styles.text}>
          {field.value?.title ?? t('fieldPlaceholders.selectOptionDropdown')}
        </BCText>
      </ChoiceField>
      <SingleChoiceModal
        isVisible={isOpen && Boolean(reasons)}
        closeModal={() => setIsOpen(false)}
        listOfChoices={reasons}
        listTitle={t('cleanerInitialAwareness.title')}
        listKey="hear-about-us"
        baseTestId={signUpTestIds.HEAR_ABOUT_US_OPTION}
        setSelectedElement={field.onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  control: { marginTop: 16 },
  field: { borderWidth: 1, borderColor: themeColors.greenBorderInput, backgroundColor: themeColors.white },
  text: { flexShrink: 1 },
});

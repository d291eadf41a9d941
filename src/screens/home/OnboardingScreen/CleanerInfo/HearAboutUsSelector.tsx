import { BCErrorMessage, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SingleChoiceModal } from '../../../../components/modals/SingleChoiceModal';
import { useFetch } from '../../../../hooks/useFetch';
import { useT } from '../../../../hooks/useT';
import { track } from '../../../../services/analytics';
import type { AboutUsAnswer } from '../../../../services/onboarding';
import { signUpTestIds } from '../../../../utils/signUp';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import type { CleanerInfoForm } from './cleanerInfoForm';
import { OnboardingCleanerInfoEvents } from './events';

/** How the cleaner came to the platform, from its own list of ways. */
export function HearAboutUsSelector({ control }: { control: Control<CleanerInfoForm> }) {
  const t = useT();
  const { data, loading, mutate } = useFetch<AboutUsAnswer>('/api/3.0/about-us/list');
  const { field, fieldState } = useController({ control, name: 'hearAboutUs' });
  const [isOpen, setIsOpen] = useState(false);
  const reasons = data?.data.reasonsList;
  const message = fieldState.error?.message;

  const openModal = () => {
    track(OnboardingCleanerInfoEvents.ClickOnHowDidYouHearAboutUs);
    setIsOpen(true);
    // Nothing else on this screen leads on without them.
    if (!reasons) mutate();
  };
  return (
    <View style={styles.control}>
      <BCText textStyle="headline1" color={message ? 'error' : 'text'}>
        {t('cleanerInitialAwareness.title')}
      </BCText>
      <TouchableOpacity
        role="combobox"
        disabled={loading}
        style={[styles.field, loading && styles.loading, message && styles.wrong]}
        onPress={openModal}
        {...setTestId(signUpTestIds.HEAR_ABOUT_US_PROMPT)}
      >
        <BCText numberOfLines={1} style={styles.text}>
          {field.value?.title ?? t('fieldPlaceholders.selectOptionDropdown')}
        </BCText>
        {loading ? <ActivityIndicator color={themeColors.main} /> : <Icon name="chevron-down" size={16} color={themeColors.secondary} />}
      </TouchableOpacity>
      <BCErrorMessage show={Boolean(message)} message={message && t(message)} />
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
  control: { gap: 8, marginTop: 24 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.greenBorderInput,
  },
  loading: { backgroundColor: themeColors.disabledInputText },
  wrong: { borderColor: themeColors.redError },
  text: { flex: 1 },
});

import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useBackHandler } from '../../hooks/useBackHandler';
import { useCloseScreen } from '../../hooks/useCloseScreen';
import { useT } from '../../hooks/useT';
import { headerWithoutBorderStyle, titleStyleWithin } from '../../navigation/constants';
import { navigate } from '../../utils/navigation';
import { themeColors } from '../../utils/themeColors';
import { unsavedForms } from '../../utils/unsavedForm';
import { BackArrowButton } from '../BackArrowButton';
import { HeaderLink } from '../HeaderLink';
import { GenericModal } from '../modals/GenericModal';

type ApplicationHeaderProps = {
  title: string;
  /** Called by the arrow and the back button. Without it there is no arrow, and the back button asks whether to leave. */
  goBack?: () => void;
  /** Whether a press outside the dialog leaves, too. */
  leavesByBackdrop?: boolean;
  /** Whether the cleaner has just signed up. Leaving then opens the home screen. */
  isFromSignUp?: boolean;
  backTestId?: string;
  laterTestId?: string;
};

/** Header of the marketplace application's screens, with a "Later" button for continuing another time. */
export function ApplicationHeader({
  title,
  goBack,
  leavesByBackdrop = false,
  isFromSignUp = false,
  backTestId,
  laterTestId,
}: ApplicationHeaderProps) {
  const t = useT();
  const navigation = useNavigation();
  const { key } = useRoute();
  const close = useCloseScreen();
  const { width } = useWindowDimensions();
  const [isAsking, setIsAsking] = useState(false);
  const [isUnsaved, setIsUnsaved] = useState(false);
  /** Asks whether to leave, and warns that unsaved changes will be lost. No other question follows. */
  const ask = useEffectEvent(() => {
    setIsUnsaved(unsavedForms.has(key));
    setIsAsking(true);
  });
  useBackHandler(() => (goBack ?? ask)());

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerTitleStyle: titleStyleWithin(width * 0.53),
      headerStyle: headerWithoutBorderStyle,
      headerLeft: () => goBack && <BackArrowButton testId={backTestId} onPress={goBack} />,
      headerRight: () => <HeaderLink text={t('marketplaceApplicationSetup.later')} testId={laterTestId} onPress={() => ask()} />,
    });
  }, [navigation, t, title, width, goBack, backTestId, laterTestId]);

  const resume = () => setIsAsking(false);
  const continueLater = () => {
    setIsAsking(false);
    close(() => navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' }, isFromSignUp ? { isFromSignUp } : undefined));
  };

  const text = (key: string) => t(`marketplaceApplicationSetup.list.modalClose.${key}`);
  return (
    <GenericModal
      show={isAsking}
      close={leavesByBackdrop ? continueLater : resume}
      blockBackdropPress={!leavesByBackdrop}
      onBackButtonPress={resume}
      title={text('title')}
      description={isUnsaved ? `${text('unsaved')}\n\n${text('description')}` : text('description')}
      buttons={[
        { label: text('buttonResume'), action: resume, textProps: { color: themeColors.secondary } },
        { label: text('continueLater'), action: continueLater, textProps: { color: themeColors.main } },
      ]}
    />
  );
}

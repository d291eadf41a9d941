import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { TouchableOpacity } from 'react-native';
import { useT } from '../../../hooks/useT';
import { paidAutomatically } from '../../../images/paidAutomatically';
import { redirectToLink } from '../../../services/magicLinks';
import { helpArticle, paymentArticles } from '../../../utils/helpCentre';
import { themeColors } from '../../../utils/themeColors';
import { CheckMark } from '../../CheckMark';
import { MarkedText } from '../../MarkedText';
import { UnderlinedText, withoutMarkUp } from '../../ParsedText';
import { ModalWithImage } from '../ModalWithImage';

type HowPaymentsWorkModalProps = { isModalVisible: boolean; closeModal: () => void };

const mark = <CheckMark color={themeColors.secondary} />;

/** Explains how customers pay, with links to articles in the help centre. */
export function HowPaymentsWorkModal({ isModalVisible, closeModal }: HowPaymentsWorkModalProps) {
  const t = useT();
  const getToken = (key: string) => t(`accountSetup.setupPayoutAccountScreen.infoBar.${key}`);
  const body = () => (
    <BCCard.Content p="3">
      <BCText textStyle="title2" mb="2">
        {getToken('title')}
      </BCText>
      <MarkedText mark={mark}>{getToken('point1')}</MarkedText>
      <MarkedText mark={mark}>{getToken('point2')}</MarkedText>
      {Object.entries(paymentArticles).map(([key, article]) => (
        <TouchableOpacity key={key} accessibilityRole="link" onPress={() => redirectToLink(helpArticle(article), true)}>
          <UnderlinedText textStyle="body2" color="main" m="0" py="3">
            {withoutMarkUp(t(`faqArticles.titlesWithLinks.cleaners.${key}`))}
          </UnderlinedText>
        </TouchableOpacity>
      ))}
    </BCCard.Content>
  );
  return (
    <ModalWithImage
      isModalVisible={isModalVisible}
      onDismiss={closeModal}
      image={paidAutomatically}
      additionalHeight={14}
      renderBody={body}
    />
  );
}

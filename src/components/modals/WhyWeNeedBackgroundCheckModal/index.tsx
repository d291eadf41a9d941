import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { useWindowDimensions } from 'react-native';
import { useT } from '../../../hooks/useT';
import { backgroundCheck } from '../../../images/backgroundCheck';
import { CheckMark } from '../../CheckMark';
import { MarkedText } from '../../MarkedText';
import { PictureBand } from '../../PictureBand';
import { InformationModal } from '../InformationModal';

type WhyWeNeedBackgroundCheckModalProps = { show: boolean; close: () => void };

const reasons = ['youCanPass', 'customersTrust', 'cleanersWin', 'prequalify'];
const mark = <CheckMark />;

/** Why the marketplace asks for a background check. Only its button closes it. */
export function WhyWeNeedBackgroundCheckModal({ show, close }: WhyWeNeedBackgroundCheckModalProps) {
  const t = useT();
  const { width } = useWindowDimensions();
  const getToken = (key: string) => t(`marketplaceAccountSetup.backgroundCheck.${key}`);
  return (
    <InformationModal isVisible={show}>
      <BCText textStyle="title2" style={{ paddingRight: width * 0.28 }}>
        {getToken('whyWeNeed')}
      </BCText>
      <PictureBand plain source={backgroundCheck} height={150} />
      {reasons.map((reason) => (
        <MarkedText key={reason} mark={mark}>
          {getToken(reason)}
        </MarkedText>
      ))}
      <BCButton thin m="2" onPress={close}>
        {t('ok')}
      </BCButton>
    </InformationModal>
  );
}

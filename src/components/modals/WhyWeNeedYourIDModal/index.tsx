/*
 * Renders a dialog that pairs a picture with a title and three marked reasons, with all text
 * looked up by translation key. It keeps no state: `show` comes from the caller, and both the
 * backdrop and the button only ask for closing through `close(false)`.
 */
import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useT } from '../../../hooks/useT';
import { idCard } from '../../../images/idCard';
import { themeColors } from '../../../utils/themeColors';
import { MarkedText } from '../../MarkedText';
import { PictureBand } from '../../PictureBand';
import { InformationModal } from '../InformationModal';

/**
 * `close` is only ever passed `false`, so a boolean state setter fits here directly.
 */
type WhyWeNeedYourIDModalProps = { show: boolean; close: (show: false) => void };

const mark = <Icon name="circle-check" size={14} color={themeColors.main} />;

export function WhyWeNeedYourIDModal({ show, close }: WhyWeNeedYourIDModalProps) {
  const t = useT();
  return (
    <InformationModal
      zoom
      isVisible={show}
      onBackdropPress={() => close(false)}
      top={<PictureBand source={idCard} height={130} />}
      bottom={
        <BCButton thin m="3" onPress={() => close(false)}>
          {t('ok')}
        </BCButton>
      }
    >
      <BCText textStyle="title2" mb="2">
        {t('modalWhyWeNeedYourID.title')}
      </BCText>
      {[1, 2, 3].map((reason) => (
        <MarkedText key={reason} mark={mark}>
          {t(`modalWhyWeNeedYourID.bodyTexts.${reason}`)}
        </MarkedText>
      ))}
    </InformationModal>
  );
}

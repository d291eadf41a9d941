import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Fragment, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../hooks/useT';
import { themeColors } from '../../utils/themeColors';
import { GenericModal } from '../modals/GenericModal';

type QuestionCircleProps = {
  /** Explanation. Without it the icon does nothing. */
  modalText?: string;
  modalTitle?: string;
  componentKey?: string;
};

/** Question mark that opens an explanation of the price or fee beside it. */
export function QuestionCircle({ modalText = '', modalTitle = '', componentKey = '' }: QuestionCircleProps) {
  const t = useT();
  const [isShown, setIsShown] = useState(false);
  return (
    <Fragment key={componentKey}>
      {modalText !== '' && <GenericModal show={isShown} close={() => setIsShown(false)} title={modalTitle} description={modalText} />}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('help')}
        disabled={modalText === ''}
        hitSlop={10}
        style={styles.icon}
        onPress={() => setIsShown(true)}
      >
        <Icon name="circle-question" size={16} color={themeColors.midGrey} />
      </TouchableOpacity>
    </Fragment>
  );
}

const styles = StyleSheet.create({ icon: { padding: 4 } });

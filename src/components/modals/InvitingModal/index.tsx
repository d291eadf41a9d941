import { BCButton } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../hooks/useT';
import { network } from '../../../images/welcome/network';
import { CheckMark } from '../../CheckMark';
import { MarkedText } from '../../MarkedText';
import { ModalWithImage } from '../../ModalWithImage';
import type { ExplanationProps } from '../ExplanationModal';

const mark = <CheckMark />;

/** Explains why cleaners should invite their existing customers. */
export function InvitingModal({ isModalVisible, closeModal }: ExplanationProps) {
  const t = useT();
  const getToken = (key: string) => t(`inviteCustomerInfo.whyYouShouldInviteCustomers${key}`);
  return (
    <ModalWithImage
      isModalVisible={isModalVisible}
      onDismiss={closeModal}
      title={getToken('')}
      image={network}
      body={
        <>
          {['Point1', 'Point2', 'Point3'].map((point) => (
            <MarkedText key={point} mark={mark}>
              {getToken(point)}
            </MarkedText>
          ))}
          <BCButton thin mt="2" onPress={closeModal}>
            {t('ok')}
          </BCButton>
        </>
      }
    />
  );
}

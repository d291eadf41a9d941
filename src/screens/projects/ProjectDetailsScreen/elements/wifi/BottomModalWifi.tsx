import { BCText } from '@brcv/brindlecove-shared-react';
import { GenericBottomHalfModal } from '../../../../../components/modals/GenericBottomHalfModal';
import { useT } from '../../../../../hooks/useT';
import type { ProjectState } from '../../../../../reducers/project';
import { useElementWifi } from './useElementWifi';
import { ButtonCopy, WifiFact } from './WifiAccess';

export type BottomModalWifiProps = Pick<ProjectState, 'projectId' | 'wifiName' | 'wifiPassword' | 'propertyAlias'>;

/** Offers the property's Wi-Fi if the phone isn't connected to any Wi-Fi. */
export function BottomModalWifi({ projectId, wifiName, wifiPassword, propertyAlias }: BottomModalWifiProps) {
  const t = useT();
  const { isVisible, handleCopyClipboard, hidePromptIndefinitely } = useElementWifi({ projectId, wifiPassword, isModal: true });
  if (!projectId) return null;
  return (
    <GenericBottomHalfModal isVisible={isVisible} close={hidePromptIndefinitely}>
      <BCText textStyle="title2" mb="2">
        {t('wifiAvailableCard.title')}
      </BCText>
      <BCText mb="3">{t('wifiAvailableCard.text', { propertyAlias })}</BCText>
      <WifiFact label={t('field.networkNameInfo')} value={wifiName ?? ''} />
      {wifiPassword ? (
        <>
          <WifiFact label={t('passwordSectionWithColon')} value={wifiPassword} />
          <ButtonCopy fullwidth onPress={handleCopyClipboard} />
        </>
      ) : null}
    </GenericBottomHalfModal>
  );
}

import { BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../../../hooks/useT';
import type { ProjectState } from '../../../../../reducers/project';
import { TextElement } from '../frame';
import { BottomModalWifi, type BottomModalWifiProps } from './BottomModalWifi';
import { useElementWifi } from './useElementWifi';
import { ButtonCopy, WifiFact } from './WifiAccess';

export type ElementWifiProps = BottomModalWifiProps & Pick<ProjectState, 'isAssignment'> & { projectCompleted: ProjectState['completed'] };

export function ElementWifi({ isAssignment, projectCompleted, ...wifi }: ElementWifiProps) {
  const t = useT();
  const { projectId, wifiName, wifiPassword } = wifi;
  const { handleCopyClipboard, MODAL_NAME } = useElementWifi({ projectId, wifiPassword });
  if (!wifiName || !projectId || !isAssignment || projectCompleted) return null;
  return (
    <>
      <TextElement icon="wifi" title={t('wifiSection.title')} padding={10}>
        <WifiFact label={t('field.networkNameInfo')} value={wifiName} />
        {wifiPassword ? (
          <>
            <WifiFact label={t('passwordSectionWithColon')} value={wifiPassword} />
            <ButtonCopy onPress={handleCopyClipboard} />
          </>
        ) : (
          <BCText>{t(wifiPassword === '' ? 'notProvidedForAPassword' : 'notRequiredForAPassword')}</BCText>
        )}
      </TextElement>
      <BottomModalWifi key={MODAL_NAME} {...wifi} />
    </>
  );
}

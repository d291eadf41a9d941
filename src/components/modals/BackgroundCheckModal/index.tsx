import { useT } from '../../../hooks/useT';
import { backgroundCheck } from '../../../images/backgroundCheck';
import { ExplanationModal, type ExplanationProps } from '../ExplanationModal';

const points = ['youCanPass', 'customersTrust', 'cleanersWin', 'prequalify'];

/** Explains why marketplace cleaners need a background check, and how to pass it. */
export function BackgroundCheckModal(props: ExplanationProps) {
  const t = useT();
  const getToken = (key: string) => t(`marketplaceAccountSetup.backgroundCheck.${key}`);
  return <ExplanationModal {...props} image={backgroundCheck} title={getToken('whyWeNeed')} points={points.map(getToken)} />;
}

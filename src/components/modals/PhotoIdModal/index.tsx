import { useT } from '../../../hooks/useT';
import { idCard } from '../../../images/idCard';
import { ExplanationModal, type ExplanationProps } from '../ExplanationModal';

const points = ['needToVerify', 'acceptableForms', 'yourIdDocuments'];

export function PhotoIdModal(props: ExplanationProps) {
  const t = useT();
  const getToken = (key: string) => t(`photoIdModal.${key}`);
  return <ExplanationModal {...props} image={idCard} title={getToken('whyWeNeed')} points={points.map(getToken)} />;
}

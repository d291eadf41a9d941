import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { navigate } from '../../../../utils/navigation';
import { ActionElement, BoxElementList, ElementIcon, LabelAndValue, Line } from './frame';

export type ElementProjectDetailScreenProps = Pick<ProjectState, 'accessCode'> & {
  showCode: boolean;
  /** Whether the key has to be collected at a store, where the code is needed. */
  shouldShowKeyNestIntegrationRow: () => boolean;
};

/** Access to the property: a code, or a link to the details of the key pick-up. */
export function ElementProjectDetailScreen({ showCode, accessCode, shouldShowKeyNestIntegrationRow }: ElementProjectDetailScreenProps) {
  const t = useT();
  const icon = <ElementIcon name="lock" size={18} />;

  if (shouldShowKeyNestIntegrationRow()) {
    return (
      <ActionElement
        startIcon={icon}
        text={
          <LabelAndValue label={t('withColon', { label: t('projectDetailsScreen.offsiteKeyPickup') })}>
            {t('projectDetailsScreen.pickupDetails')}
          </LabelAndValue>
        }
        onPress={() => navigate('KeyNestPickupDetailsScreen')}
      />
    );
  }
  if (!showCode || !accessCode) return null;
  return (
    <BoxElementList>
      <Line icon={icon} text={<LabelAndValue label={t('projectDetailsScreen.access')}>{accessCode}</LabelAndValue>} />
    </BoxElementList>
  );
}

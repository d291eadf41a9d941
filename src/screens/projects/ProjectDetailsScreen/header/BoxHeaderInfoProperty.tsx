import { BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';

export function BoxHeaderInfoProperty() {
  const t = useT();
  const { propertyAlias, propertyOwnerName } = useAppSelector((state) => state.project);
  return (
    <BCContainer alignCenter bg="transparent">
      <BCText textStyle="title3" color="white" textAlign="center" mb="1">
        {propertyAlias}
      </BCText>
      {propertyOwnerName && (
        <BCText textStyle="body1" color="white" textAlign="center">
          {t('projectDetailsScreen.customer')}
          {propertyOwnerName}
        </BCText>
      )}
    </BCContainer>
  );
}

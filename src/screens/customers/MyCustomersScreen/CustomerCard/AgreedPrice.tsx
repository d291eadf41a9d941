import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { IconFact } from '../../../../components/IconFact';
import { useT } from '../../../../hooks/useT';
import type { PriceChangeRequest } from '../../../../services/customers';
import type { ProjectType } from '../../../../services/projects';
import { formatMoney } from '../../../../utils/money';
import { navigate } from '../../../../utils/navigation';
import { priceEntryOf } from '../../../../utils/propertyPrices';
import { setTestId } from '../../../../utils/testIds';
import { myCustomersScreenTestIds as ids } from '../testIds';
import type { ProjectTypeProps } from './projectTypes';

const isPending = ({ status }: PriceChangeRequest) => status !== 'accepted' && status !== 'rejected';

type AgreedPriceProps = ProjectTypeProps & { projectType: ProjectType };

export function AgreedPrice({ customer, property, propertyIndex, projectType, triggerPriceRequestCancelConfirmation }: AgreedPriceProps) {
  const t = useT();
  const text = (key: string, values?: Parameters<typeof t>[1]) => t(`myCustomersScreen.${key}`, values);
  const perUnit = (chargeType: string) => text(chargeType === 'FLAT' ? 'perProject' : 'perHour');
  const { currency, charge_type } = property;
  const entry = priceEntryOf(property, projectType.key);
  const latest = entry?.price_change_request;
  const request = latest && isPending(latest) ? latest : undefined;
  const requestId = request?.id;

  const openPriceChange = () => navigate('PriceChangeScreen', { property, customer, fromMyCustomers: true, projectTypeId: projectType.id });

  return (
    <>
      <BCText textStyle="headline1">{t('price')}</BCText>
      <IconFact icon="credit-card" text={`${currency ?? ''} ${formatMoney(entry?.price || 0)} ${perUnit(charge_type)}`.trim()} />
      {request ? (
        <>
          <BCText textStyle="body2">
            {`${text('newRequestPrice1')} `}
            <BCText textStyle="body2" style={{ fontFamily: 'Lato-Bold' }}>
              {request.price_to
                ? text('newRequestPrice2', { currency, value: formatMoney(request.price_to), chargeType: perUnit(request.charge_type_to) })
                : ''}
            </BCText>
          </BCText>
          {requestId !== undefined && (
            <BCButton
              thin
              outlined
              bg="white"
              onPress={() => triggerPriceRequestCancelConfirmation(requestId, projectType)}
              {...setTestId(`${ids.CANCEL_PRICE_CHANGE_BUTTON_PREFIX}-${propertyIndex}`)}
            >
              {text('cancelRequest')}
            </BCButton>
          )}
        </>
      ) : (
        <BCButton thin onPress={openPriceChange} {...setTestId(`${ids.REQUEST_PRICE_CHANGE_BUTTON_PREFIX}-${propertyIndex}`)}>
          {text('requestPriceChange')}
        </BCButton>
      )}
    </>
  );
}

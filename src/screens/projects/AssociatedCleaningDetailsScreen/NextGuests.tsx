import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../hooks/useT';
import type { NextGuests as Guests } from '../../../services/projects';
import { setTestId } from '../../../utils/testIds';
import { InfoLine } from './InfoLine';
import { associatedCleaningDetailsTestIds as ids } from './testIds';

export function NextGuests({ guests }: { guests: Guests }) {
  const t = useT();
  const text = (key: string, values?: Parameters<typeof t>[1]) => t(`projectDetailsScreen.${key}`, values);
  const { name, total, nights, arrivesAtRaw, arrivesAt, adults, children, infants } = guests;
  const stay = [
    total && total > 0 && text('nextGuestCount', { count: total }),
    nights && text('nextGuestNights', { count: nights }),
    arrivesAtRaw && text('nextGuestArrives', { date: arrivesAt }),
  ].filter(Boolean);

  return (
    <>
      <InfoLine icon="id-badge" size={18}>
        <BCText {...setTestId(ids.MAIN_GUEST_INFO)}>{text('mainGuest', { mainGuest: name })}</BCText>
      </InfoLine>
      <BCDivider my="0" />
      <InfoLine icon="alarm-clock" size={17}>
        <BCText {...setTestId(ids.NEXT_BOOKING_INFO)}>
          {text('nextGuests')} <BCText textStyle="headline1">{stay.join(', ')}</BCText>
        </BCText>
        {adults || children || infants ? (
          <BCText textStyle="body2">
            {[
              text('adults', { count: adults ?? 0 }),
              text('children', { count: children ?? 0 }),
              text('infants', { count: infants ?? 0 }),
            ].join('   ')}
          </BCText>
        ) : null}
      </InfoLine>
      <BCDivider my="0" />
    </>
  );
}

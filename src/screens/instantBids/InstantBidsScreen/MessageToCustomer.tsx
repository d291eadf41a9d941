import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { BidMessageInput } from '../../../components/BidMessageInput';
import { BoxInfo } from '../../../components/BoxInfo';
import { Picture } from '../../../components/Picture';
import { useT } from '../../../hooks/useT';
import { pointingFinger } from '../../../images/marketplaceOffers/pointingFinger';
import { themeColors } from '../../../utils/themeColors';
import { NumberedCard } from './NumberedCard';

type MessageToCustomerProps = { message: string; setMessage: (message: string) => void; disabled: boolean };

export function MessageToCustomer({ message, setMessage, disabled }: MessageToCustomerProps) {
  const t = useT();
  return (
    <NumberedCard sectionNumber={3} disabled={disabled}>
      <BCCard.Content p="3" pl="4">
        <BCText textStyle="title3">{t('instantBidsSettings.card3.title')}</BCText>
        <BCText color={themeColors.midGrey} my="2">
          {t('instantBidsTips.step2.body')}
        </BCText>
        <BoxInfo
          bgColor={themeColors.midGrey}
          icon={<Picture source={pointingFinger} style={{ width: 25, height: 25 }} />}
          text={t('marketplaceFlow.bidding.doNotIncludePhone')}
        />
        <BidMessageInput placeholder={t('editProjectScreen.projectIssues.leaveTheHostANote')} message={message} setMessage={setMessage} />
      </BCCard.Content>
    </NumberedCard>
  );
}

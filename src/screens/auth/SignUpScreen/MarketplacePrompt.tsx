import { useState } from 'react';
import { InformationPrompt } from '../../../components/InformationPrompt';
import { MarketplaceCarousel } from '../../../components/MarketplaceCarousel';
import { useT } from '../../../hooks/useT';
import { PROMPTS } from '../../../utils/prompts';
import { signUpTestIds } from '../../../utils/signUp';
import { setTestId } from '../../../utils/testIds';

export function MarketplacePrompt() {
  const t = useT();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <InformationPrompt
        {...setTestId(signUpTestIds.MARKETPLACE_INFO_PROMPT, false)}
        addContainer
        p="0"
        mb="3"
        flag={PROMPTS.MARKETPLACE_SIGN_UP}
        title={t('marketplaceFlow.joinMarketplaceCard.growBusiness')}
        onPromptPress={() => setIsOpen(true)}
      />
      <MarketplaceCarousel isModalVisible={isOpen} closeModal={() => setIsOpen(false)} />
    </>
  );
}

import type { BCContainer } from '@brcv/brindlecove-shared-react';
import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type ComponentProps, type ComponentType, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { refreshContractorAfterBrowser } from '../../actions/contractor';
import { useT } from '../../hooks/useT';
import { useAppDispatch, useAppSelector } from '../../reducers/store';
import type { MissingRequirement } from '../../services/contractor';
import { redirectToLink } from '../../services/magicLinks';
import { navigate } from '../../utils/navigation';
import { STATUS } from '../../utils/requirements/accountSetup';
import { CANT_BID_TYPES, LINKS, requirementPage } from '../../utils/requirements/cantBid';
import { themeColors } from '../../utils/themeColors';
import { ColorSet, GenericPrompt } from '../GenericPrompt';
import { BackgroundCheckModal } from '../modals/BackgroundCheckModal';
import type { ExplanationProps } from '../modals/ExplanationModal';
import { PhotoIdModal } from '../modals/PhotoIdModal';
import { WelcomeCallModal } from '../modals/WelcomeCallModal';
import { ParsedText, UnderlinedText } from '../ParsedText';
import { textsOfOne, textsOfSeveral } from './texts';

type MissingRequirementsProps = ComponentProps<typeof BCContainer> & {
  missing: readonly MissingRequirement[];
  updateExternalLoader: (isLoading: boolean) => void;
};

/** Explains what still keeps the cleaner from bidding, and opens the page or screen for it. */
export function MissingRequirements({ missing, updateExternalLoader, ...container }: MissingRequirementsProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  const cleaner = useAppSelector((state) => state.contractor);
  const [loading, setLoading] = useState(false);
  const [isModalVisible, setIsModalVisible] = useState(false);

  const single = missing.length === 1 ? missing[0] : undefined;
  const ownTexts = single && textsOfOne(t, single, cleaner.phoneNumber);
  const { description, buttonLabel } = ownTexts ?? textsOfSeveral(t, missing);
  const { icon = 'handshake', waiting = [], why } = (ownTexts && looks[single?.requirement ?? '']) || {};
  const Explanation = why?.Modal;

  const openPage = () => {
    const page = single?.requirement === CANT_BID_TYPES.PAYMENT_ACCOUNT ? LINKS.disabledPayments : requirementPage(missing, cleaner);
    const stopLoading = () => setLoading(false);
    const afterOpeningLink = () => {
      stopLoading();
      dispatch(refreshContractorAfterBrowser(1000, updateExternalLoader));
    };
    redirectToLink(page, page === LINKS.disabledPayments, afterOpeningLink, () => setLoading(true), undefined, stopLoading);
  };
  const act = () => {
    if (single?.requirement === CANT_BID_TYPES.WELCOME_CALL) navigate('WelcomeCallScreen', { reloadRequirements: true });
    else openPage();
  };

  return (
    <>
      <GenericPrompt
        {...container}
        customColorSet={single && waiting.includes(single.status) ? ColorSet.INFO : ColorSet.WARNING}
        renderDescription={() => (
          <>
            {!ownTexts && (
              <View style={styles.row}>
                <Icon name="handshake" size={16} color={themeColors.white} style={styles.icon} />
                <BCText textStyle="headline1" color="white" style={styles.lead}>
                  {t('withColon', { label: t('marketplaceFlow.bidding.missingRequirements.mandatoryMarketplaceRequirements') })}
                </BCText>
              </View>
            )}
            <View style={styles.row}>
              {ownTexts && <Icon name={icon} size={16} color={themeColors.white} style={styles.icon} />}
              <ParsedText color="white" style={styles.text}>
                {description}
              </ParsedText>
            </View>
            {why?.statuses.includes(single?.status ?? '') && (
              <TouchableOpacity accessibilityRole="button" hitSlop={4} style={styles.why} onPress={() => setIsModalVisible(true)}>
                <Icon name="circle-info" size={14} color={themeColors.white} />
                <UnderlinedText textStyle="body2" color="white" m="0" style={styles.lead}>
                  {t(why.text)}
                </UnderlinedText>
              </TouchableOpacity>
            )}
          </>
        )}
        action={act}
        actionLabel={buttonLabel}
        loading={loading}
      />
      {Explanation && <Explanation isModalVisible={isModalVisible} closeModal={() => setIsModalVisible(false)} />}
    </>
  );
}

type Look = {
  icon: GlyphName;
  /** Statuses in which the cleaner doesn't have to act, or not yet. */
  waiting?: readonly string[];
  /** Explanation of the requirement, and the statuses in which it is offered. */
  why?: { text: string; statuses: readonly string[]; Modal: ComponentType<ExplanationProps> };
};

const { INITIAL_STATE, PENDING, RENEW, EXPIRED, PURCHASE_EXPIRED, SCHEDULED, MISSED, REJECTED } = STATUS;

const looks: Readonly<Record<string, Look | undefined>> = {
  [CANT_BID_TYPES.BACKGROUND_CHECK]: {
    icon: 'shield',
    waiting: [PENDING, RENEW],
    why: {
      text: 'marketplaceAccountSetup.backgroundCheck.whyWeNeed',
      statuses: [INITIAL_STATE, RENEW, EXPIRED, PURCHASE_EXPIRED],
      Modal: BackgroundCheckModal,
    },
  },
  [CANT_BID_TYPES.WELCOME_CALL]: {
    icon: 'phone-flip',
    waiting: [PENDING, SCHEDULED],
    why: { text: 'welcomeCallModal.whatsThisCallFor', statuses: [INITIAL_STATE, MISSED], Modal: WelcomeCallModal },
  },
  [CANT_BID_TYPES.NO_VERIFIED_ID]: {
    icon: 'id-card',
    waiting: [PENDING],
    why: { text: 'photoIdModal.whyWeNeed', statuses: [INITIAL_STATE, REJECTED], Modal: PhotoIdModal },
  },
  [CANT_BID_TYPES.COVID19_COURSE]: { icon: 'shield-virus' },
  [CANT_BID_TYPES.DISABLED_PAYMENTS]: { icon: 'credit-card' },
  [CANT_BID_TYPES.PAYMENT_ACCOUNT]: { icon: 'credit-card' },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { marginTop: 3 },
  text: { flex: 1 },
  // Overrides the colour of the named text styles.
  lead: { flexShrink: 1, color: themeColors.white },
  why: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
});

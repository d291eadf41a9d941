import { BottomOptionsModal } from '../../../components/modals/BottomOptionsModal';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { EXPRESS_STRIPE_TYPE } from '../../../utils/stripeExpress';
import { useStripeLogin } from './useStripeLogin';

export const paymentsMoreOptionsTestIds = { BUTTON_MODAL_INVITE_TO_PAY: 'button-modal-invite-to-pay' };

type PaymentsMoreOptionsModalProps = { isVisible: boolean; hasInstantPayoutsEnabled: boolean; onClose: () => void };

export function PaymentsMoreOptionsModal({ isVisible, hasInstantPayoutsEnabled, onClose }: PaymentsMoreOptionsModalProps) {
  const t = useT();
  const stripeType = useAppSelector((state) => state.contractor.stripeType);
  const { isLoading, open } = useStripeLogin();

  const thenClose = (open: () => void) => () => {
    open();
    onClose();
  };
  const settings = {
    title: t('instantPayoutsPage.menuSettings'),
    onPress: thenClose(() =>
      navigate({ stack: 'MoreOptionsStack', screen: 'InstantPayoutsSettingsScreen' }, { isEnabled: hasInstantPayoutsEnabled }),
    ),
  };
  const invite = {
    title: t('stripeDashboard.inviteToPay.button'),
    testId: paymentsMoreOptionsTestIds.BUTTON_MODAL_INVITE_TO_PAY,
    onPress: thenClose(() => navigate({ stack: 'MoreOptionsStack', screen: 'InviteCustomerToPayScreen' })),
  };
  const dashboard = { title: t('stripeDashboard.redirectLink'), isLoading, onPress: () => open(onClose) };

  return (
    <BottomOptionsModal
      isVisible={isVisible}
      onClose={onClose}
      options={[...(hasInstantPayoutsEnabled ? [settings] : []), invite, ...(stripeType === EXPRESS_STRIPE_TYPE ? [dashboard] : [])]}
    />
  );
}

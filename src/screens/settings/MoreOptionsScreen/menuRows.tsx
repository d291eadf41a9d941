import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { themeColors } from '../../../utils/themeColors';
import { moreOptionsScreenTestIds as ids } from './testIds';

const icon = (name: GlyphName) => <Icon name={name} size={20} color={themeColors.gray2} />;

const payouts = { icon: icon('credit-card'), text: 'payouts_menu', screen: 'PaymentsScreen', testId: ids.PAYOUTS } as const;

const always = [
  { icon: icon('user-group'), text: 'myCustomersScreen.myCustomers', screen: 'MyCustomersScreen', testId: ids.MY_CUSTOMERS },
  { icon: icon('lock'), text: 'signUpScreen.privacyPolicy', screen: 'PrivacyPolicyScreen', testId: ids.PRIVACY_POLICY },
] as const;

/** Without the marketplace, the payouts have their own tab. */
export const menuRows = (isMarketplaceVisible: boolean) => (isMarketplaceVisible ? [payouts, ...always] : always);

/*
 * Shows a gradient banner that leads to the Ardenic onboarding screen, provided the contractor's
 * state in the store meets all three conditions. Hiding is tied to the account through the email
 * address.
 */
import { GenericBanner } from '../../../../components/GenericBanner';
import { Picture } from '../../../../components/Picture';
import { useT } from '../../../../hooks/useT';
import { house } from '../../../../images/house';
import { useAppSelector } from '../../../../reducers/store';
import { hiddenFlagKey } from '../../../../utils/hiddenFlags';
import { navigate } from '../../../../utils/navigation';
import { themeColors } from '../../../../utils/themeColors';

/** Promotes Ardenic, a marketplace for move-out cleanings. Cleaners need a confirmed phone number and a Stripe account. */
export function BannerArdenic() {
  const t = useT();
  const { email, phoneConfirmed, isStripeAccountEnabled, canOptInArdenic } = useAppSelector((state) => state.contractor);
  // One missing condition is enough to hide the banner. The check comes after both hooks, because
  // React needs the same hooks in the same order on each render.
  if (!phoneConfirmed || !isStripeAccountEnabled || !canOptInArdenic) return null;

  const { primary, secondary, pink } = themeColors.ardenic;
  // The email is part of `idControl`, so each account gets its own hidden flag. As the `key`, it
  // also makes React mount a fresh banner when the account changes, instead of carrying over the
  // former one's state.
  return (
    <GenericBanner
      key={email}
      idControl={hiddenFlagKey(`banner_ardenic_${email}`)}
      title={t('ardenic.ardenicBanner.title')}
      titleButton={t('ardenic.ardenicBanner.buttonTitle')}
      buttonLink={() => navigate({ stack: 'MoreOptionsStack', screen: 'ArdenicIntegrationOnboardingScreen' })}
      icon={<Picture source={house} />}
      styles={{ containerBackgroundColor: { startColor: primary, endColor: secondary }, buttonBackgroundColor: pink }}
    />
  );
}

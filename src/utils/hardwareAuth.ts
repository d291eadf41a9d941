import { type BiometricMethod, type BiometricResult, biometrics } from '../platform/biometrics';
import { localisation } from '../platform/localisation';
import { secureStorage } from '../platform/secureStorage';
import { type Onboarding, readOnboarding } from './onboarding';
import { t } from './translation';

/** What the phone keeps of the last account, so that a finger or a face can stand for its password. */
export const HardwareAuthHelper = {
  isHardwareAuthEnabled: async (): Promise<boolean> => (await secureStorage.getItem('hwAuthEnabled')) === 'true',
  setHardwareAuthEnabled: (isEnabled: boolean): Promise<void> => secureStorage.setItem('hwAuthEnabled', String(isEnabled)),

  saveOnboarding: ({ hasInvitationToken, joinToMarketplace }: Onboarding): Promise<void> =>
    secureStorage.setItem('onboarding', JSON.stringify({ hasInvitationToken, joinToMarketplace })),
  async getOnboardingData(): Promise<Onboarding | null> {
    const stored = await secureStorage.getItem('onboarding');
    return stored === null ? null : readOnboarding(stored);
  },

  /** Forgets the stored account; with `false` all but its e-mail. */
  async clearData(withEmail = true): Promise<void> {
    const keys = ['password', ...(withEmail ? ['email'] : []), 'picture', 'name'];
    await Promise.all(keys.map(secureStorage.removeItem));
  },

  isUserEnrolled: (): Promise<boolean> => biometrics.isEnrolled().catch(() => false),
  /** A face where the phone knows both. */
  async getSupportedAuthType(): Promise<BiometricMethod | null> {
    const methods = await biometrics.methods().catch((): BiometricMethod[] => []);
    return (['face', 'fingerprint'] as const).find((method) => methods.includes(method)) ?? null;
  },
  /** Shows the phone's prompt in the phone's language, like all else that it shows then. */
  authenticate(): Promise<BiometricResult> {
    const locale = promptLocale(localisation.locale());
    return biometrics.authenticate({ promptMessage: t('loginScreen.login', { locale }), cancelLabel: t('cancel', { locale }) });
  },
};

const promptLocales = [
  ['fr', 'fr'],
  ['pt', 'xbr'],
  ['es', 'es'],
  ['el', 'en'],
] as const;

const promptLocale = (deviceLocale: string) => promptLocales.find(([part]) => deviceLocale.includes(part))?.[1] ?? deviceLocale;

import { type BiometricMethod, type BiometricResult, biometrics } from '../platform/biometrics';
import { localisation } from '../platform/localisation';
import { secureStorage } from '../platform/secureStorage';
import { type Onboarding, readOnboarding } from './onboarding';
import { t } from './translation';

/** Biometric log-in, and the stored account that it is for. */
export const HardwareAuthHelper = {
  isHardwareAuthEnabled: async (): Promise<boolean> => (await secureStorage.getItem('hwAuthEnabled')) === 'true',
  setHardwareAuthEnabled: (isEnabled: boolean): Promise<void> => secureStorage.setItem('hwAuthEnabled', String(isEnabled)),

  saveOnboarding: ({ hasInvitationToken, joinToMarketplace }: Onboarding): Promise<void> =>
    secureStorage.setItem('onboarding', JSON.stringify({ hasInvitationToken, joinToMarketplace })),
  async getOnboardingData(): Promise<Onboarding | null> {
    const stored = await secureStorage.getItem('onboarding');
    return stored === null ? null : readOnboarding(stored);
  },

  /** Deletes the stored account. With `false`, keeps its e-mail address. */
  async clearData(withEmail = true): Promise<void> {
    const keys = ['password', ...(withEmail ? ['email'] : []), 'picture', 'name'];
    await Promise.all(keys.map(secureStorage.removeItem));
  },

  isUserEnrolled: (): Promise<boolean> => biometrics.isEnrolled().catch(() => false),
  /** Prefers the face if the phone supports both. */
  async getSupportedAuthType(): Promise<BiometricMethod | null> {
    const methods = await biometrics.methods().catch((): BiometricMethod[] => []);
    return (['face', 'fingerprint'] as const).find((method) => methods.includes(method)) ?? null;
  },
  /** Passes texts in the phone's language, because the rest of the system's prompt uses it too. */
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

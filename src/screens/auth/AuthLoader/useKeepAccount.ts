import { useAdminSession } from '../../../hooks/useAdminSession';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import type { ContractorAnswer } from '../../../services/contractor';
import { HardwareAuthHelper } from '../../../utils/hardwareAuth';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { type AuthLoaderParams, isAutomatic } from './steps';

/** Keeps on the phone who has logged in. In an admin session it stays the phone's own cleaner. */
export function useKeepAccount(params: AuthLoaderParams) {
  const { adminSession } = useAdminSession().authState;
  const { forgetOtherAccount, mergeHardwareAuthState } = useHardwareAuthContext();

  return async (contractor: ContractorAnswer) => {
    const onboarding =
      contractor.completed_onboarding === false ? (params.onboarding ?? (await HardwareAuthHelper.getOnboardingData())) : null;
    if (adminSession) return mergeHardwareAuthState({ onboarding });

    const { email, first_name, last_name, image_full_url: picture } = contractor;
    // An e-mail that changed while nobody logged in here is the same account's.
    if (!isAutomatic(params)) await Promise.all([forgetOtherAccount(email), unfinishedLogout.forget()]);
    mergeHardwareAuthState({
      email,
      onboarding,
      ...(params.password && { password: params.password }),
      ...((await HardwareAuthHelper.isHardwareAuthEnabled()) && {
        name: `${first_name} ${last_name}`.trim(),
        ...(picture && { picture }),
      }),
    });
  };
}

import { useAdminSession } from '../../../hooks/useAdminSession';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import type { ContractorAnswer } from '../../../services/contractor';
import { HardwareAuthHelper } from '../../../utils/hardwareAuth';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { fullName } from '../../../utils/wording';
import { type AuthLoaderParams, isAutomatic } from './steps';

/** Returns a function that stores the account on the phone, except in an admin session. Resolves with whether the account has changed. */
export function useKeepAccount(params: AuthLoaderParams) {
  const { adminSession } = useAdminSession().authState;
  const { forgetOtherAccount, mergeHardwareAuthState } = useHardwareAuthContext();

  return async (contractor: ContractorAnswer): Promise<boolean> => {
    const onboarding =
      contractor.completed_onboarding === false ? (params.onboarding ?? (await HardwareAuthHelper.getOnboardingData())) : null;
    if (adminSession) {
      mergeHardwareAuthState({ onboarding });
      return true;
    }

    const { email, first_name, last_name, image_full_url: picture } = contractor;
    // An automatic log-in always uses the stored account, even if its e-mail address has changed.
    const isLogIn = !isAutomatic(params);
    const isOther = isLogIn && (await forgetOtherAccount(email));
    if (isLogIn) await unfinishedLogout.forget();
    mergeHardwareAuthState({
      email,
      onboarding,
      ...(params.password && { password: params.password }),
      ...((await HardwareAuthHelper.isHardwareAuthEnabled()) && {
        name: fullName(first_name, last_name),
        ...(picture && { picture }),
      }),
    });
    return isOther;
  };
}

import { useAdminSession } from '../../../hooks/useAdminSession';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import type { ContractorAnswer } from '../../../services/contractor';
import { HardwareAuthHelper } from '../../../utils/hardwareAuth';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { type AuthLoaderParams, isAutomatic } from './steps';

/**
 * Keeps on the phone who has logged in. In an admin session it stays the phone's own cleaner.
 * Gives whether it is somebody else than the phone has known.
 */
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
    // An e-mail that changed while nobody logged in here is the same account's.
    const isLogIn = !isAutomatic(params);
    const isOther = isLogIn && (await forgetOtherAccount(email));
    if (isLogIn) await unfinishedLogout.forget();
    mergeHardwareAuthState({
      email,
      onboarding,
      ...(params.password && { password: params.password }),
      ...((await HardwareAuthHelper.isHardwareAuthEnabled()) && {
        name: `${first_name} ${last_name}`.trim(),
        ...(picture && { picture }),
      }),
    });
    return isOther;
  };
}

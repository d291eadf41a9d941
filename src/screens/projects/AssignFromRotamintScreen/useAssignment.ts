import { DOUBLE_TAP } from '@brcv/brindlecove-shared-react/doubleTap';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { assignRotamintEmployeesToProject, fetchRotamintAssignees, fetchRotamintEmployees, whenAssigned } from '../../../actions/crew';
import { useScreenProject } from '../../../components/ScreenRecord/useScreenProject';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

const CREWS = 1;

/**
 * Loads the available people and crews, and manages the selection: people on the first tab, crews on the second. Waits for the current
 * assignees, because sending the selection removes everybody else from the job.
 */
export function useAssignment() {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { project, isInStore, cover } = useScreenProject();
  const { assignmentId, rotamintIntegration, rotamint_employees, rotamint_project_assignees } = project;
  const { employees, crews = [], company_name: companyName = '' } = rotamint_employees;
  const [isLoaded, setIsLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [startLoad] = useState(newestWins);
  const [tab, setTab] = useState(0);
  /** Undefined until the cleaner selects something on the tab. */
  const [chosen, setChosen] = useState<number[]>();
  const selected = chosen ?? (tab === CREWS ? [] : rotamint_project_assignees.map(({ id }) => id));
  const [isSent, setIsSent] = useState(false);
  const isLoading = !isLoaded || !employees;

  const load = async () => {
    const isNewest = startLoad();
    const isPossible = assignmentId && rotamintIntegration;
    setHasFailed(!isPossible);
    if (!isPossible) return;
    const { user_id, access_token } = rotamintIntegration;
    await whenAssigned(assignmentId);
    if (!isNewest()) return;
    const fetches = [fetchRotamintAssignees, fetchRotamintEmployees].map((fetch) => dispatch(fetch(assignmentId, user_id, access_token)));
    Promise.all(fetches).then(
      () => isNewest() && setIsLoaded(true),
      (error) => {
        logError(error);
        if (isNewest()) setHasFailed(true);
      },
    );
  };
  // While another project is open, responses are dropped. A load that was in flight then doesn't count, and starts again on return.
  const loadEmployees = useEffectEvent(load);
  useEffect(() => {
    if (isInStore) loadEmployees();
    return () => void startLoad();
  }, [isInStore, startLoad]);

  const startSelection = (index: number) => {
    setTab(index);
    setChosen(undefined);
  };

  const sendAssignmentsToRotamint = () => {
    if (!assignmentId || !rotamintIntegration || isSent) return;
    setIsSent(true);
    const { user_id, access_token } = rotamintIntegration;
    const members = selected.flatMap((id) => crews.find((crew) => crew.id === id)?.members.map((member) => member.id) ?? []);
    const employeeIds = tab === CREWS ? [...new Set(members)] : selected;
    dispatch(assignRotamintEmployeesToProject(assignmentId, user_id, employeeIds, access_token)).catch((error) =>
      logError(error, { userMessage: t('generalError') }),
    );
    // The tab bar replaces the button when the screen closes. Wait, because the second tap of a double tap would hit it.
    setTimeout(() => {
      setIsSent(false);
      if (navigation.isFocused()) navigation.goBack();
    }, DOUBLE_TAP);
  };

  const buttonText = () => {
    if (selected.length === 0) return t('assignFromRotamint.leaveUnassigned.button');
    if (tab === CREWS) return t('buttons.assignToCrew');
    if (selected.length === 1) return t('assignFromRotamint.assignToOneTeammate');
    return t('assignFromRotamint.assignToTeammates', { number: selected.length });
  };

  return {
    isLoading,
    hasFailed,
    load,
    employees: employees ?? [],
    crews,
    companyName,
    selected,
    setSelected: setChosen,
    startSelection,
    sendAssignmentsToRotamint,
    buttonText: buttonText(),
    cover,
  };
}

import { useEffect, useState } from 'react';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { useTryAgain } from '../../../../hooks/useTryAgain';
import { useAppSelector } from '../../../../reducers/store';
import {
  type FirstProjectReminder,
  fetchFirstProjectReminders,
  fetchRecentConnections,
  type MarketplaceConnection,
} from '../../../../services/reminders';
import { appEnv } from '../../../../utils/config';
import { deviceEvents } from '../../../../utils/deviceEvents';
import { logError } from '../../../../utils/logError';
import { navigate } from '../../../../utils/navigation';

/** Pause in ms between the reminders for different customers. */
const PAUSE = 2000;

/** Shows the rules for each new marketplace customer, then reminders of the first projects for them. */
export function useCheckForReminders(isBusy: boolean) {
  const id = useAppSelector((state) => state.contractor.id);
  const [due, setDue] = useState<{ open: () => void }>();
  const [failure, setFailure] = useState<unknown>();
  const [tries, setTries] = useState(0);
  useOnceInFront(!isBusy && due, () => due?.open());
  useTryAgain(failure, () => setTries(tries + 1));

  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run again for another cleaner and after a failure
  useEffect(() => {
    // Late responses of an earlier check would open a reminder again that the cleaner has closed.
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    const openLater = (open: () => void, delay: number) => {
      clearTimeout(timer);
      if (isCurrent) timer = setTimeout(() => setDue({ open }), delay);
    };
    const remindOfRules = (connection: MarketplaceConnection[], delay: number) =>
      openLater(() => navigate('RulesReminder', { connection }), delay);
    const remindOfProjects = (reminders: FirstProjectReminder[], delay: number) => {
      const day = new Date().toDateString();
      openLater(() => {
        if (new Date().toDateString() === day) navigate('FirstMarketplaceProjectReminder', { reminders });
        // The reminders say "today" or "tomorrow", so load them again on another day.
        else run(checkForFirstProjectReminders);
      }, delay);
    };

    const checkForFirstProjectReminders = async () => {
      const reminders = await fetchFirstProjectReminders();
      if (reminders.length > 0) remindOfProjects(reminders, 1000);
    };
    const checkForNewMarketplaceConnections = async () => {
      const connections = await fetchRecentConnections();
      if (connections?.length) remindOfRules(connections, 1000);
      else if (connections) await checkForFirstProjectReminders();
    };

    const run = async (check: () => Promise<void>) => {
      try {
        await check();
        if (isCurrent) setFailure(undefined);
      } catch (error) {
        logError(error);
        if (isCurrent) setFailure(error);
      }
    };

    run(checkForNewMarketplaceConnections);
    const stops = [
      deviceEvents.on('ConnectionCheckContinues', (connections) => remindOfRules(connections, PAUSE)),
      deviceEvents.on('ConnectionCheckCompleted', () => void run(checkForFirstProjectReminders)),
      deviceEvents.on('FirstProjectPutOff', (others) =>
        remindOfProjects(others, appEnv === 'testing' || appEnv === 'automation' ? 0 : PAUSE),
      ),
    ];
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, [id, tries]);
}

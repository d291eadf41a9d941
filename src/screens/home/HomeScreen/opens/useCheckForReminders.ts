import { useEffect } from 'react';
import { useAppSelector } from '../../../../reducers/store';
import { fetchFirstProjectReminders, fetchRecentConnections, type MarketplaceConnection } from '../../../../services/reminders';
import { deviceEvents } from '../../../../utils/deviceEvents';
import { logError } from '../../../../utils/logError';
import { navigate } from '../../../../utils/navigation';

/** The rules for each new customer of the marketplace first; only then what the first projects for them need. */
export function useCheckForReminders() {
  const id = useAppSelector((state) => state.contractor.id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each cleaner anew
  useEffect(() => {
    let isLoggedIn = true;
    let timer: ReturnType<typeof setTimeout>;
    const openLater = (open: () => void, delay: number) => {
      clearTimeout(timer);
      if (isLoggedIn) timer = setTimeout(open, delay);
    };
    const remindOfRules = (connection: MarketplaceConnection[], delay: number) =>
      openLater(() => navigate('RulesReminder', { connection }), delay);

    const checkForFirstProjectReminders = async () => {
      const reminders = await fetchFirstProjectReminders();
      if (reminders.length > 0) openLater(() => navigate('FirstMarketplaceProjectReminder', { reminders }), 1000);
    };
    const checkForNewMarketplaceConnections = async () => {
      const connections = await fetchRecentConnections();
      if (connections?.length) remindOfRules(connections, 1000);
      else if (connections) await checkForFirstProjectReminders();
    };

    checkForNewMarketplaceConnections().catch(logError);
    const stops = [
      deviceEvents.on('ConnectionCheckContinues', (connections) => remindOfRules(connections, 2000)),
      deviceEvents.on('ConnectionCheckCompleted', () => void checkForFirstProjectReminders().catch(logError)),
    ];
    return () => {
      isLoggedIn = false;
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, [id]);
}

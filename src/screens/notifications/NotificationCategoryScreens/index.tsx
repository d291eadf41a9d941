/*
 * Defines four screens that differ only in their translated title and in the category that
 * `GeneralBaseScreen` requests.
 */
import { useT } from '../../../hooks/useT';
import { GeneralBaseScreen } from './GeneralBaseScreen';

export function TeammatesAndBids() {
  const t = useT();
  return <GeneralBaseScreen titlePage={t('notificationsSettings.cleanerSection1.marketplaceCleaners')} requestTitle="teammatesAndBids" />;
}

export function Projects() {
  const t = useT();
  return <GeneralBaseScreen titlePage={t('notificationsSettings.hostSection2')} requestTitle="projects" />;
}

export function Messages() {
  const t = useT();
  return <GeneralBaseScreen titlePage={t('notificationsSettings.hostSection3')} requestTitle="messages" />;
}

export function UserFeedback() {
  const t = useT();
  // This value must equal `USER_FEEDBACK` in `settings.ts`, because `ofCategory` uses it to
  // separate these settings from the others.
  return <GeneralBaseScreen titlePage={t('notificationsSettings.userFeedback.sectionTitle')} requestTitle="user_feedback" />;
}

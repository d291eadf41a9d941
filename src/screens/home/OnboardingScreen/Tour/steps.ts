import type { PictureSource } from '../../../../components/Picture';
import { automateSchedule, introduction, inviteCustomers } from '../../../../images/onboarding';
import { paidAutomatically } from '../../../../images/paidAutomatically';
import type { Translate } from '../../../../utils/translation';

type TourStep = { title: string; description: readonly string[]; image: PictureSource; buttonText: string; event: string };

/** Returns the pages of the tour. The first one differs for cleaners who were invited by a customer. */
export function onboardingTourSteps(t: Translate, hasInvitationToken: boolean): readonly TourStep[] {
  const text = (key: string) => t(`onboarding.tour.${key}`);
  const next = (key: string) => `${t('withColon', { label: t('next') })} ${text(key)}`;
  const invited = hasInvitationToken ? 'Invited' : '';
  return [
    {
      title: text('brcvIntroTitle'),
      description: [text(`brcvGivesYou${invited}`), text(`ourMarketplace${invited}`)],
      image: introduction,
      buttonText: next('inviteCurrentCustomers'),
      event: 'Cleaner Open Page View Introducing Zelmo',
    },
    {
      title: text('inviteYourCustomers'),
      description: [text('inviteYourCustomersText')],
      image: inviteCustomers,
      buttonText: next('automateYourSchedule'),
      event: 'Cleaner Open Page Invite You Current Customers',
    },
    {
      title: text('automateYourSchedule'),
      description: [text('afterConnectingCustomers'), text('everyTimeYourCustomers')],
      image: automateSchedule,
      buttonText: next('getPaidAutomatically'),
      event: 'Cleaner Open Page Automate Your Schedule',
    },
    {
      title: text('getPaidTitle'),
      description: [text('getPaidText')],
      image: paidAutomatically,
      buttonText: text('goToMyDashboard'),
      event: 'Cleaner Open Page Get Paid Automatically to Your Bank Account',
    },
  ];
}

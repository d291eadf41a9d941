import { useT } from '../../../hooks/useT';
import { callCalendar } from '../../../images/callCalendar';
import { themeColors } from '../../../utils/themeColors';
import { ExplanationModal, type ExplanationProps } from '../ExplanationModal';

/** `isFromSuspension` explains the call that lifts a suspension, instead of the one for new cleaners. */
type WelcomeCallModalProps = ExplanationProps & { isFromSuspension?: boolean };

const welcome = {
  title: 'whatsThisCallFor',
  lead: 'inABriefCall',
  points: ['bestPractices', 'howBiddingWorks', 'completingProject', 'receivingPayments', 'workingWithATeam', 'retainingCustomers'],
};
const suspension = {
  title: 'suspension.whatsThisCallFor',
  lead: 'suspension.dontWorry',
  points: ['suspension.items.1', 'suspension.items.2', 'suspension.items.3'],
};

/** Explains what the call with an account manager is for. */
export function WelcomeCallModal({ isFromSuspension = false, ...props }: WelcomeCallModalProps) {
  const t = useT();
  const getToken = (key: string) => t(`welcomeCallModal.${key}`);
  const { title, lead, points } = isFromSuspension ? suspension : welcome;
  return (
    <ExplanationModal
      {...props}
      image={callCalendar}
      imageBackgroundColor={themeColors.white}
      title={getToken(title)}
      lead={getToken(lead)}
      points={points.map(getToken)}
    />
  );
}

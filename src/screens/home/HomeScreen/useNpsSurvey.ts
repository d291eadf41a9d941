import { useEffect, useState } from 'react';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { randomId } from '../../../platform/random';
import { type SurveyAnswer, survey } from '../../../platform/survey';
import type { ContractorState } from '../../../reducers/contractor';
import { useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { reportClosedSurvey, reportCompletedSurvey } from '../../../services/survey';
import { logError } from '../../../utils/logError';

const screen = 'HomeScreen';

/** Ids of the survey's questions, by step. */
const steps = {
  rating: [3014019, 3013177],
  feedback: [3014020, 3013180, 3014022, 3013179, 3014021, 3013178],
  participation: [3013181, 3014023],
};

/** Lets the survey service ask for the cleaner's opinion, except in an admin session, and reports the answers. */
export function useNpsSurvey() {
  const contractor = useAppSelector((state) => state.contractor);
  const [traits] = useState(() => traitsOf(contractor));
  const { adminSession } = useAdminSession().authState;

  useEffect(() => {
    if (adminSession) return;
    let hasShown = false;
    const onDisplayed = () => {
      if (hasShown) return survey.leaveScreen(screen);
      hasShown = true;
      track('NPS Survey View');
    };
    const stop = survey.listen({ onDisplayed, onAnswered, onClosed });
    survey.enterScreen(screen);
    for (const [key, value] of Object.entries(traits)) survey.setTrait(key, String(value ?? ''));
    return () => {
      stop();
      survey.leaveScreen(screen);
    };
  }, [traits, adminSession]);
}

const traitsOf = ({ survicateData, email, userId }: ContractorState) => ({
  signup_days: survicateData.signupDays,
  completed_marketplace_projects: survicateData.completedMarketplaceProjects,
  completed_non_marketplace_projects: survicateData.completedNonMarketplaceProjects,
  incomplete_non_expired_projects: survicateData.incompleteNonExpiredProjects,
  incomplete_expired_projects: survicateData.incompleteExpiredProjects,
  is_cleaner: survicateData.isCleaner ?? true,
  email,
  user_id: userId,
});

function onAnswered({ surveyId, visitorId, questionId, value }: SurveyAnswer) {
  const isOf = (step: keyof typeof steps) => steps[step].includes(Number(questionId));
  if (isOf('rating')) track('NPS - First Step - Rating Click', { Rating: value });
  else if (isOf('feedback')) track('NPS - Second Step - Feedback Message', { 'Feedback Message': value });
  else if (isOf('participation')) {
    track('NPS - Third Step - Participation Selection', { 'Participation Selection': value === 'Yes' ? 'True' : 'False' });
    reportCompletedSurvey(surveyId, visitorId).catch(logError);
  }
}

function onClosed(surveyId: string) {
  track('NPS Survey Dismiss');
  reportClosedSurvey(surveyId, randomId()).catch(logError);
}

import { BCText } from '@brcv/brindlecove-shared-react';
import { PulsatingItem } from '../../../components/PulsatingItem';
import { useT } from '../../../hooks/useT';
import type { ProjectAnswer } from '../../../services/projects';
import { PROJECT_STATUS } from '../../../utils/projectStatus';
import { InfoLine } from './InfoLine';

/** Planned or actual times of the cleaning. */
export function CleaningTimes({ project }: { project: ProjectAnswer }) {
  const t = useT();
  const { projectStatus } = project;
  const plannedEnd = [project.endDateAlternative, project.end_time];

  if (projectStatus === PROJECT_STATUS.requested || projectStatus === PROJECT_STATUS.notStarted) {
    return (
      <>
        <TimeLine label={t('startTimeSectionWithColon')} dateAndTime={[project.startDateAlternative, project.start_time]} />
        <TimeLine label={t('endTimeSectionWithColon')} dateAndTime={plannedEnd} />
      </>
    );
  }
  const isCompleted = projectStatus === PROJECT_STATUS.completed;
  return (
    <>
      <TimeLine
        label={t('startedSectionWithColonFollowedByDateWithWeekday')}
        dateAndTime={[project.assignmentStartedDate, project.assignmentStartedTime]}
      />
      <TimeLine
        label={t('endedSectionWithColonFollowedByDateWithWeekday')}
        isRunning={projectStatus === PROJECT_STATUS.inProgress}
        dateAndTime={isCompleted ? [project.assignmentCompletedDate, project.assignmentCompletedTime] : plannedEnd}
      />
    </>
  );
}

type TimeLineProps = { label: string; dateAndTime: (string | null | undefined)[]; isRunning?: boolean };

function TimeLine({ label, dateAndTime: [date, time], isRunning = false }: TimeLineProps) {
  const t = useT();
  return (
    <InfoLine icon="clock" size={15}>
      <BCText>{label.trim()}</BCText>
      {isRunning ? (
        <>
          <PulsatingItem min={5} max={10} />
          <BCText>{t('projectDetailsScreen.inProgress')}</BCText>
        </>
      ) : (
        <>
          <BCText>{date}</BCText>
          <BCText>{time}</BCText>
        </>
      )}
    </InfoLine>
  );
}

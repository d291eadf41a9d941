import { StyleSheet, View } from 'react-native';
import { LongList } from '../../../../components/LongList';
import { type NavigateToProject, ProjectCard } from '../../../../components/ProjectCard';
import { useAppSelector } from '../../../../reducers/store';
import { AgendaDay } from './AgendaDay';
import type { AgendaRow } from './agendaItems';
import { addDays, monthOf } from './days';

type AgendaListProps = {
  rows: AgendaRow[];
  /** Day at the top when the list opens. */
  startDay: string;
  hasFailed: (day: string) => boolean;
  height: number;
  getMonthItems: (month: string) => void;
  /** Called with each day that reaches the top. */
  onReachDay: (day: string) => void;
  navigateToProjectDetails: NavigateToProject;
};

/** Days with their projects. More days are loaded when the cleaner scrolls up or down. */
export function AgendaList({ rows, startDay, hasFailed, height, getMonthItems, onReachDay, navigateToProjectDetails }: AgendaListProps) {
  const usesMilitaryTime = useAppSelector(({ contractor }) => Boolean(contractor.usesMilitaryTime));

  const dayBefore = addDays(rows[0]?.day ?? startDay, -1);
  const dayAfter = addDays(rows.at(-1)?.day ?? startDay, 1);
  const reportTopDay = (index: number) => {
    const day = rows[index]?.day;
    if (day) onReachDay(day);
  };

  return (
    <LongList
      data={rows}
      keyExtractor={keyOf}
      typeOf={typeOf}
      rowHeight={100}
      initialIndex={rows.findIndex(({ day }) => day === startDay)}
      renderItem={({ day, event, isEmptyDay }) =>
        event ? (
          <View style={styles.card}>
            <ProjectCard event={event} navigate={navigateToProjectDetails} usesMilitaryTime={usesMilitaryTime} />
          </View>
        ) : (
          <AgendaDay day={day} isEmpty={isEmptyDay} />
        )
      }
      moreBefore={{ load: () => getMonthItems(monthOf(dayBefore)), hasFailed: hasFailed(dayBefore) }}
      moreAfter={{ load: () => getMonthItems(monthOf(dayAfter)), hasFailed: hasFailed(dayAfter), height }}
      onTopIndex={reportTopDay}
    />
  );
}

const keyOf = ({ day, event }: AgendaRow) => (event ? `${day} ${event.projectId}` : day);
const typeOf = ({ event, isEmptyDay }: AgendaRow) => (event ? 'project' : isEmptyDay ? 'empty day' : 'day');

const styles = StyleSheet.create({
  card: { paddingHorizontal: 10, paddingBottom: 10 },
});

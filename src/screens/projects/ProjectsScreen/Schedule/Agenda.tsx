import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Loader } from '../../../../components/Loader';
import { LoadFailed } from '../../../../components/LoadFailed';
import type { NavigateToProject } from '../../../../components/ProjectCard';
import { useAppState } from '../../../../hooks/useAppState';
import { useCloseOutdatedQuestion } from '../useCloseOutdatedQuestion';
import { useProjectNews } from '../useProjectNews';
import { AgendaList } from './AgendaList';
import { agendaRows } from './agendaItems';
import { AgendaCalendar, FOLDED_HEIGHT } from './calendar/AgendaCalendar';
import { monthOf, today } from './days';
import { useSchedule } from './useSchedule';

/** Calendar above a list of its days. Both follow each other. */
export function Agenda({ navigateToProjectDetails }: { navigateToProjectDetails: NavigateToProject }) {
  const { calendarItems, hasFailed, getMonthItems, refresh } = useSchedule();
  const [selectedDay, setSelectedDay] = useState(today);
  useProjectNews(() => refresh(selectedDay));
  useCloseOutdatedQuestion(Object.values(calendarItems).flat());
  const [start, setStart] = useState({ day: selectedDay, visit: 0 });
  const rows = agendaRows(calendarItems, start.day);
  const window = useWindowDimensions();
  const [listHeight, setListHeight] = useState(0);

  const followList = (day: string) => {
    setSelectedDay(day);
    if (monthOf(day) !== monthOf(selectedDay)) getMonthItems(monthOf(day));
  };

  const openDay = (day: string) => {
    setSelectedDay(day);
    setStart({ day, visit: start.visit + 1 });
    getMonthItems(monthOf(day));
  };

  // If the app stayed open overnight, go on to the new day. Keep the loaded days, because there may be no connection.
  const lastVisit = useRef(selectedDay);
  useAppState({
    onAppStateActive: () => {
      if (lastVisit.current !== today()) openDay(today());
      lastVisit.current = today();
    },
  });

  return (
    <>
      <View style={styles.list} onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}>
        {rows.length > 0 ? (
          <AgendaList
            key={start.visit}
            rows={rows}
            startDay={start.day}
            hasFailed={hasFailed}
            height={listHeight || window.height}
            getMonthItems={getMonthItems}
            onReachDay={followList}
            navigateToProjectDetails={navigateToProjectDetails}
          />
        ) : hasFailed(start.day) ? (
          <LoadFailed reload={() => getMonthItems(monthOf(start.day))} />
        ) : (
          <Loader />
        )}
      </View>
      <AgendaCalendar items={calendarItems} selectedDay={selectedDay} onPressDay={openDay} onShowMonth={getMonthItems} />
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, marginTop: FOLDED_HEIGHT } });

import { changesOf, isSame } from '../../../utils/changes';
import type { AreaValues, EditorValues } from './values';

/** The form once the profile has changed: what the cleaner has typed over `before` stays, all else is as it is `now`. */
export function follow(form: EditorValues, before: EditorValues, now: EditorValues): EditorValues {
  const areas = followAreas(form.serviceAreas, before.serviceAreas, now.serviceAreas);
  return { ...now, ...changesOf(form, before), serviceAreas: areas };
}

function followAreas(form: AreaValues[], before: AreaValues[], now: AreaValues[]): AreaValues[] {
  // A new one has no number yet.
  const nameOf = (area: AreaValues) => area.id ?? JSON.stringify(area);
  const isIn = (areas: AreaValues[], area: AreaValues) => areas.some((one) => nameOf(one) === nameOf(area));

  const added = form.filter((area) => area.id === null && !isIn(before, area) && !isIn(now, area));
  // Where the cleaner lives counts only without any area of their own.
  const isNew = (area: AreaValues) => !isIn(before, area) && (area.id !== null || added.length === 0);
  const typed = form.filter((area) => area.id !== null && !before.some((one) => isSame(one, area)));
  const kept = now.filter((area) => isIn(form, area) || isNew(area));
  return [...kept.map((area) => typed.find(({ id }) => id === area.id) ?? area), ...added];
}

import { changesOf, isSame } from '../../../utils/changes';
import type { AreaValues, EditorValues } from './values';

/** Updates the form when the profile has changed: keeps the cleaner's own changes since `before` and takes the rest from `now`. */
export function follow(form: EditorValues, before: EditorValues, now: EditorValues): EditorValues {
  const areas = followAreas(form.serviceAreas, before.serviceAreas, now.serviceAreas);
  return { ...now, ...changesOf(form, before), serviceAreas: areas };
}

function followAreas(form: AreaValues[], before: AreaValues[], now: AreaValues[]): AreaValues[] {
  // New areas have no id yet.
  const nameOf = (area: AreaValues) => area.id ?? JSON.stringify(area);
  const isIn = (areas: AreaValues[], area: AreaValues) => areas.some((one) => nameOf(one) === nameOf(area));

  const added = form.filter((area) => area.id === null && !isIn(before, area) && !isIn(now, area));
  // The cleaner's home address, which has no id either, only counts if the cleaner hasn't added an area.
  const isNew = (area: AreaValues) => !isIn(before, area) && (area.id !== null || added.length === 0);
  const typed = form.filter((area) => area.id !== null && !before.some((one) => isSame(one, area)));
  const kept = now.filter((area) => isIn(form, area) || isNew(area));
  return [...kept.map((area) => typed.find(({ id }) => id === area.id) ?? area), ...added];
}

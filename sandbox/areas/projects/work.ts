/*
 * Derives a project's checklist, inventory and photos from its property and its progress when they
 * are first asked for, and stores them in the world. Later calls return the stored lists, so
 * changes to them last, and later progress of the project doesn't rebuild them.
 */
import type { InventoryItem, StoredMedia } from '../../../src/services/job';
import { needsMedia } from '../../../src/utils/checklist';
import type { World } from '../../world';
import { propertyOf } from './event';
import type { Project } from './project';

export type ChecklistItem = {
  id: number;
  description: string;
  checked: 0 | 1;
  comment: string | null;
  image_required: 0 | 1;
  note_required: 0 | 1;
  is_subtitle: 0 | 1;
  is_highlighted: 0 | 1;
  photo_url: string | null;
  cleanerImages: StoredMedia[];
};

/** Returns the share of the checklist that is done when it is first loaded. */
const doneShare = ({ startedAt, completedAt }: Project) => (completedAt ? 1 : startedAt ? 0.5 : 0);

/** Item of a property's checklist: a text, or an object with more options. */
export type Task = string | (Partial<ChecklistItem> & { description: string });

/**
 * The task's own fields come last, so they replace the defaults.
 */
export const taskOf = (task: Task): Omit<ChecklistItem, 'id'> => ({
  checked: 0,
  comment: null,
  image_required: 0,
  note_required: 0,
  is_subtitle: 0,
  is_highlighted: 0,
  photo_url: null,
  cleanerImages: [],
  ...(typeof task === 'string' ? { description: task } : task),
});

export function checklistOf(world: World, project: Project): ChecklistItem[] {
  const { checklist } = propertyOf(world, project);
  // Subtitles count too: of 7 items, a started project gives floor(3.5) = 3, so only those at
  // index 0 to 2 can be checked.
  const done = Math.floor(checklist.length * doneShare(project));
  world.checklists[project.id] ??= checklist.map(taskOf).map((task, i) => {
    // Project 12 gets the ids 1200, 1201 and so on, which stay unique across projects up to 100
    // items each.
    const id = project.id * 100 + i;
    // Copies the list and its media, because the push below would otherwise change the property's
    // own checklist.
    const cleanerImages = project.startedAt ? task.cleanerImages.map((medium) => ({ ...medium })) : [];
    if (project.completedAt && task.image_required) cleanerImages.push(photo(id, 'Bathroom'));
    // Passes the images from above, so that the photo added for a completed project counts.
    const isDone = i < done && !task.is_subtitle && !needsMedia({ ...task, cleanerImages });
    return { ...task, id, cleanerImages, checked: isDone ? 1 : 0 };
  });
  return world.checklists[project.id] ?? [];
}

const photo = (id: number, name: string): StoredMedia => {
  const url = `/pictures/${name}.png`;
  return { id, url, thumbnail: url, type: 'image' };
};

export function inventoryOf(world: World, project: Project): InventoryItem[] {
  const { inventory } = propertyOf(world, project);
  world.inventories[project.id] ??= inventory.map(({ name, tracking_type }, i) => ({
    id: project.id * 100 + i,
    name,
    tracking_type,
    quantity: project.completedAt ? (tracking_type === 'precise' ? 6 : 'medium') : null,
  }));
  return world.inventories[project.id] ?? [];
}

const rooms = ['Kitchen', 'Bathroom', 'Bedroom', 'Balcony'];

export function photosOf(world: World, { assignmentId, ...project }: Project): StoredMedia[] {
  if (!assignmentId) return [];
  const taken = project.startedAt ? rooms : [];
  // For a started project with assignment 7, the ids are 700 to 703, one for each room.
  world.photos[assignmentId] ??= taken.map((room, i) => photo(assignmentId * 100 + i, room));
  return world.photos[assignmentId] ?? [];
}

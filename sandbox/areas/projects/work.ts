import type { InventoryItem, StoredMedia } from '../../../src/services/job';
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

/** How much of its work a project shows as done at the first look. */
const doneShare = ({ startedAt, completedAt }: Project) => (completedAt ? 1 : startedAt ? 0.5 : 0);

export function checklistOf(world: World, project: Project): ChecklistItem[] {
  const { checklist } = propertyOf(world, project);
  const done = Math.floor(checklist.length * doneShare(project));
  world.checklists[project.id] ??= checklist.map((description, i) => ({
    id: project.id * 100 + i,
    description,
    checked: i < done ? 1 : 0,
    comment: null,
    image_required: 0,
    note_required: 0,
    is_subtitle: 0,
    is_highlighted: 0,
    photo_url: null,
    cleanerImages: [],
  }));
  return world.checklists[project.id] ?? [];
}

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
  world.photos[assignmentId] ??= taken.map((room, i) => {
    const url = `/pictures/${room}.svg`;
    return { id: assignmentId * 100 + i, url, thumbnail: url, type: 'image' };
  });
  return world.photos[assignmentId] ?? [];
}

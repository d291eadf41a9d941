import type { ProblemApiModel } from '../../../src/services/problems';
import { clockOf, DAY, longDateOf, moment, monthDayOf } from '../../times';

const zone = 'America/New_York';

const reporter = {
  id: 2301,
  name: 'Olivia Bennett',
  has_profile_image: false,
  background_color: '#29C2AF',
  initials: 'OB',
  image_full_url: null,
};

type Reported = Pick<ProblemApiModel, 'id' | 'title' | 'description' | 'status'> & {
  daysAgo: number;
  property: { id: number; alias: string };
};

function problem({ daysAgo, ...fields }: Reported): ProblemApiModel & { property: { id: number } } {
  const created = moment(Date.now() - daysAgo * DAY);
  return {
    ...fields,
    is_inventory: false,
    created_at: created,
    created_at_date: longDateOf(created, zone),
    created_at_date_month_only: monthDayOf(created, zone),
    created_at_date_day_only: created.slice(8, 10),
    created_at_time: clockOf(created, zone),
    project: null,
    tags: null,
    reporter,
    color: '#FF3B30',
    users: null,
  };
}

const loft = { id: 601, alias: 'Ocean View Loft' };
const cottage = { id: 602, alias: 'Pelican Cottage' };

export const problems = () => [
  problem({ id: 801, daysAgo: 2, status: 'unresolved', property: loft, title: 'Dripping tap', description: 'In the small bathroom.' }),
  problem({ id: 802, daysAgo: 5, status: 'assigned', property: loft, title: 'Balcony door sticks', description: null }),
  problem({ id: 803, daysAgo: 30, status: 'solved', property: loft, title: 'Broken lamp', description: 'Beside the sofa.' }),
  problem({ id: 804, daysAgo: 1, status: 'unresolved', property: cottage, title: 'No hot water', description: 'Since this morning.' }),
];

import { house } from '../../images/ardenic';
import { IconPill } from '../IconPill';
import { Picture } from '../Picture';

/** Label of offers from Ardenic, the sibling marketplace. */
export const ArdenicPill = () => (
  <IconPill circle={23} icon={<Picture source={house} style={{ width: 15, height: 15 }} />} text="Ardenic" />
);

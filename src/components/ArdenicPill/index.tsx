import { house } from '../../images/ardenic';
import { IconPill } from '../IconPill';
import { Picture } from '../Picture';

/** Names the sibling marketplace from which an offer comes. */
export const ArdenicPill = () => (
  <IconPill circle={23} icon={<Picture source={house} style={{ width: 15, height: 15 }} />} text="Ardenic" />
);

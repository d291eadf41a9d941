import { BCAvatar } from '@brcv/brindlecove-shared-react';
import type { RotamintEmployee } from '../../../services/rotamint';
import { fullName } from '../../../utils/wording';
import { SelectionCard } from './SelectionCard';

type EmployeeSelectorProps = { options: RotamintEmployee[]; selected: number[]; setSelected: (ids: number[]) => void };

export const EmployeeSelector = ({ options, ...selection }: EmployeeSelectorProps) => (
  <SelectionCard
    {...selection}
    options={options.map(({ id, first_name, last_name, full_photo_url }) => {
      const name = fullName(first_name, last_name);
      return { id, name, picture: <BCAvatar size={35} name={name} source={{ uri: full_photo_url }} /> };
    })}
  />
);

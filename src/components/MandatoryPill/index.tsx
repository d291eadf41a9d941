import type { ComponentProps } from 'react';
import { useT } from '../../hooks/useT';
import { GenericPill } from '../GenericPill';

export function MandatoryPill(place: Pick<ComponentProps<typeof GenericPill>, 'alignSelf' | 'mt'>) {
  const t = useT();
  return <GenericPill title={t('mandatory')} {...place} />;
}

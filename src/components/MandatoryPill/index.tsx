import { useT } from '../../hooks/useT';
import { GenericPill } from '../GenericPill';

export function MandatoryPill() {
  const t = useT();
  return <GenericPill title={t('mandatory')} />;
}

import { type ComponentProps, useState } from 'react';
import { Loader } from '../../../../components/Loader';
import { LoadFailed } from '../../../../components/LoadFailed';
import { useList } from '../../../../hooks/application/useList';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { useAppSelector } from '../../../../reducers/store';
import { track } from '../../../../services/analytics';
import { fetchProfileStep, type ProfileRecord } from '../../../../services/application';
import { logError } from '../../../../utils/logError';
import { ProfileForm } from './ProfileForm';
import { startValues } from './values';

type ProfileProps = Omit<ComponentProps<typeof ProfileForm>, 'start' | 'revisions'>;

/** Profile step of the application, prefilled with the values stored on the server. */
export function Profile(props: ProfileProps) {
  const { facebook, instagram, tiktok, twitter } = useAppSelector((state) => state.contractor);
  const { current: application, handleGetCurrent } = useList();
  const [record, setRecord] = useState<ProfileRecord>();
  const [isLoading, setIsLoading] = useState(true);

  const load = async () => {
    setIsLoading(true);
    const [stored] = await Promise.all([fetchProfileStep().catch(logError), handleGetCurrent()]);
    if (stored) setRecord(stored);
    setIsLoading(false);
  };
  useMountEffect(() => {
    load().then(() => track('Marketplace Application - Profile Section Started'));
  });

  if (isLoading) return <Loader />;
  if (!record || !application) return <LoadFailed reload={load} />;
  const start = startValues(record, { facebook, instagram, tiktok, twitter });
  return <ProfileForm {...props} start={start} revisions={application.revisions ?? []} />;
}

import { useState } from 'react';
import { getAllProjectTypes } from '../actions/projectTypes';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** The kinds of projects that the platform offers; with `reload` as long as none could be loaded. */
export function useProjectTypes() {
  const dispatch = useAppDispatch();
  const { projectTypes } = useAppSelector((state) => state.projectTypes);
  const [isLoading, setIsLoading] = useState(false);

  const load = async () => {
    setIsLoading(true);
    await dispatch(getAllProjectTypes());
    setIsLoading(false);
  };
  return { projectTypes, isLoading, reload: projectTypes.length === 0 ? load : undefined };
}

import { useState } from 'react';
import { getAllProjectTypes } from '../actions/projectTypes';
import { useAppDispatch, useAppSelector } from '../reducers/store';

/** Returns the available types of projects. `reload` is defined only while there are none. */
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

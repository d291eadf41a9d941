import { useState } from 'react';

/** Whether a picture could not be loaded, for views that then stop showing it. */
export function useLoadImageError() {
  const [loadImageError, setLoadImageError] = useState(false);
  return { loadImageError, handleLoadImageError: () => setLoadImageError(true) };
}

import { useState } from 'react';
import { z } from 'zod';
import { fetchKeyNestKeyAvailability } from '../actions/keyNest';
import type { ProjectState } from '../reducers/project';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import type { KeyAvailability } from '../services/job';
import { dayjs, now } from '../utils/date';
import { logError } from '../utils/logError';
import { isWithin } from '../utils/timing';
import { useFormatDate } from './useFormatDate';
import { useT } from './useT';

const FRESH_FOR = 5 * 60_000;

/** Returns where the key of a property is deposited, whether it is there now, and how long its code is valid. */
export function useKeynest({ propertyAccessIntegration, beginTimeIso, endTimeIso }: ProjectState) {
  const t = useT();
  const formatDate = useFormatDate();
  const dispatch = useAppDispatch();
  const listingId = propertyAccessIntegration?.listing_id ?? '';
  const known = useAppSelector(({ keyNestStores }) => keyNestStores.stores[listingId]);
  const [loading, setLoading] = useState(false);
  const [availability, setAvailability] = useState<KeyAvailability>();

  const firstDay = dayjs(beginTimeIso).startOf('day');
  const dayAfter = dayjs(endTimeIso).add(1, 'day').startOf('day');
  const isBefore = now().isBefore(firstDay);

  return {
    loading,
    isAvailable: availability?.isAvailable ?? false,
    lastUser: availability?.lastUser || undefined,
    /** Comes from the property's own data until the server has responded. */
    keyNestStoreInfo: availability?.storeData ?? readStore(propertyAccessIntegration?.extra_data),
    /** A function, because the result changes while the screen is open. */
    isWithinProject: () => !now().isBefore(firstDay) && now().isBefore(dayAfter),
    fetchKeyAvailability: async () => {
      if (known && isWithin(FRESH_FOR, known.lastUpdated.valueOf())) return setAvailability(known.data);
      setLoading(true);
      await dispatch(fetchKeyNestKeyAvailability(listingId, propertyAccessIntegration?.url ?? '')).then(setAvailability, logError);
      setLoading(false);
    },
    getAvailabilityText: () => {
      const [text, date] = isBefore ? ['availableOn', firstDay] : ['expiresIn', dayAfter];
      return `${t(`keyNestPickupDetails.${text}`)} ${formatDate(date, t('dateFormats.shortWithYear'))}`;
    },
  };
}

const storeSchema = z.object({
  storeName: z.string(),
  storeStreetAddress: z.string(),
  storeLatitude: z.coerce.number(),
  storeLongitude: z.coerce.number(),
});

/** Returns undefined if the data is invalid. */
function readStore(text?: string | null) {
  try {
    return storeSchema.safeParse(JSON.parse(text ?? '')).data;
  } catch {
    return undefined;
  }
}

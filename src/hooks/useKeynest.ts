import { useState } from 'react';
import { z } from 'zod';
import { fetchKeyNestKeyAvailability } from '../actions/keyNest';
import type { ProjectState } from '../reducers/project';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import type { KeyAvailability } from '../services/job';
import { dayjs } from '../utils/date';
import { logError } from '../utils/logError';
import { useFormatDate } from './useFormatDate';
import { useT } from './useT';

const FRESH_FOR = 5;

/** Where the key of a property waits, whether it is there now, and how long its code is good for. */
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
  const isBefore = dayjs().isBefore(firstDay);

  return {
    loading,
    isAvailable: availability?.isAvailable ?? false,
    lastUser: availability?.lastUser || undefined,
    /** From the property's own record until the platform has answered. */
    keyNestStoreInfo: availability?.storeData ?? readStore(propertyAccessIntegration?.extra_data),
    isWithinProject: !isBefore && dayjs().isBefore(dayAfter),
    fetchKeyAvailability: async () => {
      if (known && dayjs().isBefore(known.lastUpdated.add(FRESH_FOR, 'minute'))) return setAvailability(known.data);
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

/** Nothing where the record can't be read. */
function readStore(text?: string | null) {
  try {
    return storeSchema.safeParse(JSON.parse(text ?? '')).data;
  } catch {
    return undefined;
  }
}

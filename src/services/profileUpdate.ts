import { appendFile } from '../platform/formFile';
import type { ServiceArea, WorkPhoto } from './contractor';
import { http, UPLOAD_TIMEOUT } from './http';

/** A new area has no `id`. */
export type SentArea = Omit<ServiceArea, 'id'> & { id?: number };

/** Fields of the public profile that the cleaner can change. */
export type ProfileValues = {
  firstName: string;
  lastName: string;
  bio: string;
  businessName: string;
  website: string;
  facebook: string;
  instagram: string;
  tiktok: string;
  twitter: string;
  /** Marketplace cleaners have a list of service areas, others a single address. */
  isMarketplaceContractor: boolean;
  serviceAreas: SentArea[];
  deleteVideo?: boolean;
  /** New picture on this device. */
  photoUrl?: string;
  /** New photos on this device. */
  photosOfMyWork?: WorkPhoto[];
};

export type ProfileUpdateAnswer = { message?: string; service_areas?: ServiceArea[] };

/** `force` confirms the changes after the server's warning. */
export async function saveProfile(values: ProfileValues, force: boolean): Promise<ProfileUpdateAnswer> {
  const form = new FormData();
  // Unknown coordinates are null. They are left out, because the server may read empty ones as 0.
  for (const [name, value] of fieldsOf(values, force)) if (value !== null) form.append(name, String(value ?? ''));
  for (const [field, uri, name] of picturesOf(values)) await appendFile(form, field, { uri, name, type: 'image/jpg' });
  const { data } = await http.postForm<ProfileUpdateAnswer | null>('/api/3.0/cleaner/settings/profile', form, {
    params: { new_service_area_version: values.isMarketplaceContractor },
    errorHandle: false,
    timeout: UPLOAD_TIMEOUT,
  });
  return data || {};
}

type Field = [name: string, value: unknown];

const fieldsOf = (values: ProfileValues, force: boolean): Field[] => [
  ['first_name', values.firstName],
  ['last_name', values.lastName],
  ['short_bio', values.bio],
  ['business_name', values.businessName],
  ['website', values.website],
  ['facebook', values.facebook],
  ['instagram', values.instagram],
  ['tiktok', values.tiktok],
  ['twitter', values.twitter],
  ...(force ? [['force_confirmation', true] satisfies Field] : []),
  ...(values.isMarketplaceContractor ? areaFields(values.serviceAreas) : addressFields(values.serviceAreas[0])),
  ...(values.deleteVideo ? [['video_bio_removed', true] satisfies Field] : []),
];

const areaKeys = ['street', 'city', 'state', 'country', 'latitude', 'longitude', 'zip_code', 'max_distance_meters', 'id'] as const;

const areaFields = (areas: ProfileValues['serviceAreas']) =>
  areas.flatMap((area, i) =>
    areaKeys.filter((key) => key !== 'id' || area.id).map((key): Field => [`service_areas[${i}][${key}]`, area[key]]),
  );

const addressFields = (area?: ProfileValues['serviceAreas'][number]): Field[] => [
  ['city', area?.city],
  ['state', area?.state],
  ['country', area?.country],
  ['street_address', area?.street],
  ['latitude', area?.latitude],
  ['longitude', area?.longitude],
  ['zip_code', area?.zip_code],
  // The server's name is wrong: the distance is in meters.
  ['miles_willing_to_travel', area?.max_distance_meters],
];

const picturesOf = ({ photoUrl, photosOfMyWork = [] }: ProfileValues): [field: string, uri: string, name: string][] => [
  ...(photoUrl ? [['picture', photoUrl, 'newProfileImage.jpg'] satisfies [string, string, string]] : []),
  ...photosOfMyWork.flatMap(({ photoUrl: after, beforeUrl: before }, i): [string, string, string][] =>
    before
      ? [
          [`images[${i}][before]`, before, `before_photo_${i}.jpg`],
          [`images[${i}][after]`, after, `after_photo_${i}.jpg`],
        ]
      : [[`images[${i}][single]`, after, `single_photo_${i}.jpg`]],
  ),
];

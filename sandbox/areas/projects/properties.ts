/*
 * Supplies the homes that projects refer to by `propertyId`, together with their checklists,
 * inventories and guests. `properties` builds a new list on each call: every home starts from
 * `usual`, and its own values, written later, replace the defaults. `openToBids` adds the
 * marketplace homes, which put a second layer, `miami`, between the two. The guest lists carry no
 * dates; `staysAt` in stays.ts spreads them over the days of the cleanings.
 */
import type { StoredMedia } from '../../../src/services/job';
import { homesOnMarket } from './homesOnMarket';
import type { Task } from './work';

/**
 * A party without dates. `Stay` in stays.ts adds the days of arrival and departure.
 */
export type Guests = {
  /**
   * Two words with one space between them: `bookingOf` splits it there into first and last name.
   */
  name: string;
  email: string;
  phone: string;
  adults: number;
  children: number;
  infants: number;
  /**
   * Passed on with the booking, but not part of the total number of guests that `guestsOf` works
   * out.
   */
  pets: number;
};

export type Property = {
  /**
   * Projects point here through `propertyId`, so it must be unique across `properties`,
   * `openToBids` and `homesOnMarket`.
   */
  id: number;
  /**
   * Its first three words also become the title of the checklist in the project details.
   */
  alias: string;
  address: string;
  latitude: number;
  longitude: number;
  /**
   * IANA name of the zone. Project details show their dates and times in it, and it decides on
   * which day a cleaning ends and thus when guests arrive.
   */
  timezone: string;
  color: string;
  /** The customer's `userId`. */
  ownerId: number;
  /**
   * 0 for a studio, so don't take it for a missing value. `beds` can be 0 as well.
   */
  bedrooms: number;
  beds: number;
  bathrooms: number;
  /**
   * Measured in `sizeUnit`, without conversion: 54 with `SQ_M` means square meters. 0 occurs too.
   */
  size: number;
  sizeUnit: 'SQ_FT' | 'SQ_M';
  /**
   * ISO code. A new reimbursement request takes its currency symbol from it.
   */
  currency: string;
  description: string | null;
  /**
   * Project details contain it only once the job is accepted; an offer gets null instead.
   */
  accessCode: string;
  /**
   * Null means that the keys aren't kept with KeyNest. Any other value makes `accessOf` add the
   * details of the store.
   */
  keyNestListing: string | null;
  /**
   * Null if there is no network, while a null password belongs to a network that is given without
   * one. Project details show a null password in both cases.
   */
  wifi: { name: string; password: string | null } | null;
  /**
   * Plain strings are tasks without extras. Objects add flags or pictures, and those with
   * `is_subtitle` are headings that don't count as tasks.
   */
  checklist: Task[];
  /** Whether cleaners can't add items to the checklist. */
  isChecklistFixed: boolean;
  /**
   * In the sample data, things that can be counted are `precise` and supplies that run down are
   * `estimate`.
   */
  inventory: { name: string; tracking_type: 'precise' | 'estimate' }[];
  /** Guests in the order of their arrival, starting with the next ones. They return when all have been there. */
  guests: Guests[];
  isDeleted: boolean;
};

const guests = (name: string, phone: string, adults: number, children = 0, infants = 0, pets = 0): Guests => ({
  name,
  email: `${name.toLowerCase().replace(' ', '.')}@example.com`,
  phone,
  adults,
  children,
  infants,
  pets,
});

/**
 * Owner of homes 601 and 606, so that one customer has several homes.
 */
const olivia = 2301;
const noah = 2302;

/**
 * Called once per home, so that no two homes share the arrays created here. Spread it first, or it
 * would overwrite the home's own values. `satisfies` checks the fields but keeps their exact
 * types; with a return type of `Partial<Property>`, each default could be undefined and the spread
 * would no longer make a complete `Property`.
 */
const usual = () =>
  ({
    sizeUnit: 'SQ_FT' as const,
    currency: 'USD',
    description: null,
    keyNestListing: null,
    wifi: null,
    isDeleted: false,
    isChecklistFixed: false,
    checklist: ['Change the bed linen', 'Clean the bathrooms', 'Mop the floors', 'Take out the trash'],
    inventory: [],
    guests: [],
  }) satisfies Partial<Property>;

/**
 * Ids follow the order of the names, from 8801 for the oven to 8804 for the cupboard, and the
 * video comes next with 8805. A fifth picture would therefore need a new id for the video. The
 * names are also the file names.
 */
const kitchen: StoredMedia[] = [
  ...['Oven', 'Sink', 'Worktop', 'Cupboard'].map((name, i) => ({
    id: 8801 + i,
    type: 'image' as const,
    url: `/pictures/${name}.png`,
    thumbnail: `/pictures/${name}.png`,
  })),
  { id: 8805, type: 'video', url: '/pictures/Kitchen.mp4', thumbnail: '/pictures/Kitchen.png', video_thumbnail: '/pictures/Kitchen.png' },
];

/** For homes that the cleaner looks after by video call. */
const videoCall = ['Call the guests on time', 'Show them where everything is', 'Ask whether anything is missing or broken'];

/** Some homes are in distant time zones, so that a time in the wrong zone is noticed. */
export const properties = (): Property[] => [
  {
    ...usual(),
    id: 601,
    alias: 'Ocean View Loft',
    address: '1500 Ocean Drive, Miami Beach, FL 33139, United States',
    latitude: 25.7877,
    longitude: -80.1299,
    timezone: 'America/New_York',
    color: '#F57846',
    ownerId: olivia,
    bedrooms: 2,
    beds: 3,
    bathrooms: 2,
    size: 1150,
    accessCode: '4711#',
    guests: [
      guests('Emma Johnson', '13055550177', 2, 1, 0, 1),
      guests('Lucas Moreau', '13055550118', 1),
      guests('Hannah Becker', '13055550163', 2),
      guests('Daniel Rossi', '13055550149', 4),
      guests('Aisha Rahman', '13055550125', 2, 2),
      guests('Jack Sullivan', '13055550186', 2, 0, 0, 1),
      guests('Mia Larsen', '13055550132', 3, 0, 1),
      guests('Liam Walker', '13055550154', 1),
    ],
    wifi: { name: 'OceanView-Guest', password: 'sunrise-2023' },
    description: 'Top floor, elevator on the left. The balcony door sticks: pull it up, then out.',
    checklist: [
      { description: 'Before you begin', is_subtitle: 1 },
      'Open the windows and check for damage',
      { description: 'Start the washing machine', is_highlighted: 1 },
      { description: 'Bedrooms and bathrooms', is_subtitle: 1 },
      { description: 'Change the bed linen', photo_url: '/pictures/Bed-Linen.png' },
      { description: 'Clean both bathrooms', image_required: 1 },
      { description: 'Restock soap, paper and coffee', note_required: 1 },
      { description: 'Everywhere else', is_subtitle: 1 },
      { description: 'Clean the kitchen, also behind the coffee machine', cleanerImages: kitchen },
      'Sweep the balcony',
      'Mop the floors',
    ],
    inventory: [
      { name: 'Bath towels', tracking_type: 'precise' },
      { name: 'Coffee capsules', tracking_type: 'precise' },
      { name: 'Dish soap', tracking_type: 'estimate' },
      { name: 'Toilet paper', tracking_type: 'estimate' },
    ],
  },
  {
    ...usual(),
    id: 602,
    alias: 'Pelican Cottage',
    address: '22 Ocean Bay Drive, Key Largo, FL 33037, United States',
    latitude: 25.0936,
    longitude: -80.4395,
    timezone: 'America/New_York',
    color: '#408FE5',
    ownerId: noah,
    bedrooms: 3,
    beds: 5,
    bathrooms: 1,
    size: 1480,
    accessCode: 'KN-2291',
    keyNestListing: '88120',
    wifi: { name: 'Pelican', password: null },
    isChecklistFixed: true,
    inventory: [{ name: 'Beach towels', tracking_type: 'precise' }],
  },
  {
    ...usual(),
    id: 603,
    alias: 'Mid-Century Canyon House with Heated Pool, Hot Tub and Sunset Views over the Whole City',
    address: '7800 Laurel Canyon Boulevard, Los Angeles, CA 90046, United States',
    latitude: 34.1224,
    longitude: -118.3761,
    timezone: 'America/Los_Angeles',
    color: '#7070EF',
    ownerId: 2304,
    bedrooms: 5,
    beds: 8,
    bathrooms: 4,
    size: 3900,
    accessCode: '90046',
    wifi: { name: 'CanyonHouse', password: '' },
    checklist: videoCall,
  },
  {
    ...usual(),
    id: 604,
    alias: 'Wohnung am Park',
    description: 'Der Hausmeister wohnt im Erdgeschoss.',
    address: 'Choriner Straße 12, 10119 Berlin, Germany',
    latitude: 52.5323,
    longitude: 13.4052,
    timezone: 'Europe/Berlin',
    color: '#29C2AF',
    ownerId: noah,
    bedrooms: 1,
    beds: 0,
    bathrooms: 1,
    size: 54,
    sizeUnit: 'SQ_M',
    currency: 'EUR',
    accessCode: '',
    checklist: videoCall,
  },
  {
    ...usual(),
    id: 605,
    alias: 'Machiya Gion',
    address: '570 Gionmachi Minamigawa, Higashiyama Ward, Kyoto 605-0074, Japan',
    latitude: 35.0037,
    longitude: 135.7751,
    timezone: 'Asia/Tokyo',
    color: '#FE7B7C',
    ownerId: 2305,
    bedrooms: 2,
    beds: 4,
    bathrooms: 1,
    size: 0,
    sizeUnit: 'SQ_M',
    accessCode: '1180',
    checklist: videoCall,
    guests: [
      { ...guests('Haruto Sato', '+81 75-555-0134', 2, 1), email: 'haruto.sato+kyoto@example.com' },
      guests('Sakura Ito', '+81 75-555-0158', 2),
    ],
  },
  {
    ...usual(),
    id: 606,
    alias: 'Garden Studio',
    address: '18 Palm Street, Miami, FL 33101, United States',
    latitude: 25.7743,
    longitude: -80.1937,
    timezone: 'America/New_York',
    color: '#42CB83',
    ownerId: olivia,
    bedrooms: 0,
    beds: 1,
    bathrooms: 1,
    size: 420,
    accessCode: '0606',
  },
  {
    ...usual(),
    id: 607,
    alias: 'Lakeside Cabin',
    address: '5300 Blue Lagoon Drive, Miami, FL 33126, United States',
    latitude: 25.7813,
    longitude: -80.2918,
    timezone: 'America/New_York',
    color: '#F9B954',
    ownerId: 2303,
    bedrooms: 3,
    beds: 4,
    bathrooms: 2,
    size: 1320,
    accessCode: '8044',
  },
  ...openToBids(),
];

/**
 * Spread between `usual` and a home's own values, so its checklist replaces the usual one. The
 * difference is that the bathrooms need a photo. The spread copies only the reference, so these
 * homes share one array: replace it for a home rather than change it in place. As `properties`
 * stands above this constant, it can be called only after the module has loaded.
 */
const miami = {
  timezone: 'America/New_York',
  color: '#408FE5',
  accessCode: '2580',
  checklist: [
    'Change the bed linen',
    { description: 'Clean the bathrooms', image_required: 1 as const },
    'Mop the floors',
    'Take out the trash',
  ],
};

/** Homes whose owners look for a cleaner in the marketplace. */
const openToBids = (): Property[] => [
  {
    ...usual(),
    ...miami,
    id: 701,
    alias: 'Biscayne Bay Suite',
    address: '900 Biscayne Boulevard, Miami, FL 33132, United States',
    latitude: 25.7836,
    longitude: -80.1893,
    ownerId: 2306,
    bedrooms: 2,
    beds: 2,
    bathrooms: 2,
    size: 1050,
  },
  {
    ...usual(),
    ...miami,
    id: 702,
    alias: 'Coconut Grove Bungalow',
    address: '3400 Main Highway, Miami, FL 33133, United States',
    latitude: 25.7268,
    longitude: -80.2424,
    ownerId: 2307,
    bedrooms: 3,
    beds: 4,
    bathrooms: 2,
    size: 1600,
  },
  {
    ...usual(),
    ...miami,
    id: 703,
    alias: 'Wynwood Studio',
    address: '250 NW 24th Street, Miami, FL 33127, United States',
    latitude: 25.8005,
    longitude: -80.1994,
    ownerId: 2308,
    bedrooms: 0,
    beds: 1,
    bathrooms: 1,
    size: 480,
  },
  {
    ...usual(),
    ...miami,
    id: 704,
    alias: 'Key Biscayne Villa',
    address: '40 Island Drive, Key Biscayne, FL 33149, United States',
    latitude: 25.6935,
    longitude: -80.1627,
    ownerId: 2307,
    bedrooms: 5,
    beds: 7,
    bathrooms: 4,
    size: 3400,
  },
  {
    ...usual(),
    ...miami,
    id: 705,
    alias: 'Brickell Tower 2104',
    address: '88 SW 7th Street, Miami, FL 33130, United States',
    latitude: 25.7669,
    longitude: -80.1951,
    ownerId: 2306,
    bedrooms: 1,
    beds: 1,
    bathrooms: 1,
    size: 710,
  },
  ...homesOnMarket().map((home) => ({ ...usual(), ...miami, ...home })),
];

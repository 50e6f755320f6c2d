/*
 * Holds what a resident meets in the building: request categories, service requests, broadcasts,
 * packages, amenities, reservations and the pictures that go with them. Records with dates sit
 * behind functions, so their times are counted from the moment of seeding and not from the loading
 * of the module. Comments come as pairs of key and list, ready for a `Map`, and the keys have to
 * match the records they belong to. Pictures are named through `stored`, which gives both their
 * addresses and the entries of the upload store.
 */
import { TZDate } from '@date-fns/tz'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { doorCode, type Amenity, type AmenityReservation } from '../sections/amenities'
import type { BroadcastMessageRecord } from '../sections/notifications'
import type { PackageComment, PackageRecord } from '../sections/packages'
import {
  fileServiceRequest,
  photoOf,
  residentPerson,
  staff,
  type ServicedUnit,
  type ServiceRequestCategory,
  type ServiceRequestComment,
  type ServiceRequestRecord,
} from '../sections/serviceRequests'
import type { StoredFile } from '../sections/uploads'
import { residents } from './accounts'
import { daysAgo, hoursAgo, hoursAhead } from './dates'

/**
 * The property, the amenities and the reservations all use this zone. It also decides which day
 * counts as today for a reservation.
 */
export const timezone = 'America/Chicago'

/**
 * Runs while the module loads, before the lines below it. That works because `category` and
 * `subcategory` are function declarations, which are hoisted; as `const` arrows they would throw
 * here.
 */
export const categories: ServiceRequestCategory[] = [
  category('appliances', 'Appliances', 'Electrodomésticos'),
  subcategory('appliances', 'appliances-dishwasher', 'Dishwasher', 'Lavavajillas'),
  subcategory('appliances', 'appliances-refrigerator', 'Refrigerator', 'Refrigerador'),
  category('plumbing', 'Plumbing', 'Plomería'),
  subcategory('plumbing', 'plumbing-faucet', 'Faucet', 'Grifo'),
  {
    ...subcategory('plumbing', 'plumbing-leak', 'Leak', 'Fuga'),
    set_task_to_urgent: true,
    res_confirm_urgent_text: {
      en: 'Is water running **right now**? We come at any hour.',
      es: '¿Sale agua **en este momento**? Venimos a cualquier hora.',
    },
  },
  category('noise', 'Noise', 'Ruido', 'resident-issue'),
  category('parking', 'Parking', 'Estacionamiento', 'resident-issue'),
]

/**
 * A top category has its workspace as parent, which gives a chain such as `work-order`,
 * `plumbing`, `plumbing-leak`. The id also names the icon.
 */
function category(
  id: string,
  en: string,
  es: string,
  workspace: ServiceRequestCategory['workspace'] = 'work-order',
): ServiceRequestCategory {
  return { id, workspace, parent: workspace, display_names: { en, es }, enabled: true, type: 'category', icon_id: id }
}

/**
 * Reuses `category` and then replaces parent and type. The workspace stays `work-order`, so this
 * doesn't suit a child of `noise` or `parking`, which belong to `resident-issue`.
 */
function subcategory(parent: string, id: string, en: string, es: string): ServiceRequestCategory {
  return { ...category(id, en, es), parent, type: 'subcategory' }
}

/** Pictures and a film in the store of the upload service. */
const stored = {
  'faucet.jpg': '4d7f5a52-90c1-4c0b-9f2e-6a1de3b0c7f4',
  'grill.jpg': '0b7a6c1e-5f0d-4a3c-8f7e-2d9b61c4e5a0',
  'grill-table.jpg': '0b7a6c1e-5f0d-4a3c-8f7e-2d9b61c4e5a1',
  'grill-fire.jpg': '0b7a6c1e-5f0d-4a3c-8f7e-2d9b61c4e5a2',
  'gym.jpg': '0b7a6c1e-5f0d-4a3c-8f7e-2d9b61c4e5a3',
  'hallway.mp4': 'c1d0a7e2-6b3f-4e58-9a41-7f20d9b8e6c5',
}
/**
 * The first part of the path is the id under which `files` stores the content, the second the file
 * name. A name that isn't in `stored` fails to compile.
 */
const addressOf = (name: keyof typeof stored) => `/${stored[name]}/${name}`

/**
 * Reads the files next to this module from disk on each call, so a missing one throws and stops
 * the seeding. Any name that doesn't end in `.mp4` is declared a JPEG; another format needs a case
 * of its own.
 */
export const files = () =>
  Object.entries(stored).map(([name, id]): [string, StoredFile] => [
    id,
    {
      name,
      type: name.endsWith('.mp4') ? 'video/mp4' : 'image/jpeg',
      content: readFileSync(join(__dirname, name)),
      asked: 0,
    },
  ])

/** Somebody walks past a door, with a tone; any browser plays it. */
export const hallwayFilm = addressOf('hallway.mp4')

const ana = residentPerson(residents.ana)

/**
 * One open request and one finished. The finished one keeps its dates in order: created six days
 * ago, completed four days ago, and open to reopening for another 72 hours.
 */
export const serviceRequests = (unit: ServicedUnit): ServiceRequestRecord[] => [
  fileServiceRequest(unit, 1042, {
    category_id: 'plumbing',
    subcategory_id: 'plumbing-faucet',
    objective_text: 'The kitchen faucet drips since this morning.',
    created_at: hoursAgo(20),
    created_by: ana,
    entry_instructions: 'The cat may be asleep in the hallway.',
    assignee_id: staff.id,
    assignee: staff,
    objective_media: [photoOf('image/jpeg', addressOf('faucet.jpg'))],
  }),
  fileServiceRequest(unit, 1017, {
    category_id: 'appliances',
    subcategory_id: 'appliances-dishwasher',
    objective_text: 'The dishwasher leaves the glasses cloudy.',
    created_at: daysAgo(6),
    created_by: ana,
    is_open: false,
    can_rate: true,
    can_reopen: true,
    reopen_until: hoursAhead(72),
    completed_at: daysAgo(4),
    completed_by_id: staff.id,
    completed_by: staff,
  }),
]

/**
 * The key must be the id of the request numbered 1042. The reply comes 18 hours ago, two hours
 * after the request was made.
 */
export const serviceRequestComments = (): [string, ServiceRequestComment[]][] => [
  [
    'request-1042',
    [
      {
        id: 'comment-1',
        created_by_id: staff.id,
        created_by: staff,
        created_at: hoursAgo(18),
        text: 'Thank you, Ana. I come by tomorrow with a new seal.',
        resident_visible: true,
      },
    ],
  ],
]

/**
 * Newest first. `message-2` is also named by a seeded notification, so its id and its five hours
 * are used in two places. The bodies contain Markdown, with blank lines between paragraphs.
 */
export const broadcasts = (): BroadcastMessageRecord[] => [
  {
    message_id: 'message-2',
    subject: { en: 'Rooftop garden opens on Saturday', es: 'El jardín de la azotea abre el sábado' },
    body: {
      en: 'The beds are planted and the benches are back.\n\n**Saturday, 10 am to 8 pm.** Bring a mug, we bring the tea.',
      es: 'Los canteros están plantados y los bancos han vuelto.\n\n**Sábado, de 10 a 20 h.** Trae tu taza, nosotros el té.',
    },
    sent_by: { display_name: 'Morgan Ellis', title: 'Community Manager' },
    sent_at: hoursAgo(5),
  },
  {
    message_id: 'message-1',
    subject: { en: 'Window cleaning next week', es: 'Limpieza de ventanas la próxima semana' },
    body: {
      en: 'The cleaners start on the upper floors. Please close your windows in the morning.',
      es: 'La limpieza empieza en los pisos altos. Por favor, cierra tus ventanas por la mañana.',
    },
    sent_by: { display_name: 'Morgan Ellis', title: 'Community Manager' },
    sent_at: daysAgo(3),
    attachments: [
      {
        id: 'attachment-1',
        name: 'Which window when.pdf',
        size: 182_400,
        content_type: 'application/pdf',
        url: 'https://files.example.com/windows.pdf',
        type: 'attachment',
      },
      { id: 'attachment-2', name: 'What the cleaners use', url: 'https://example.com/soap', type: 'link' },
    ],
  },
]

/**
 * One package still waits, so `completed_at` and `received_by` are null; the other was handed over
 * and has both. Each unit calls this for itself and gets its own records, with the same ids.
 */
export const packages = (): PackageRecord[] => [
  {
    id: 7002,
    friendly_id: 'P-7002',
    sub_type: 'handheld-box',
    carrier: 'ups',
    condition: 'good',
    description: 'Shelf B, second row',
    tracking_number: '1Z999AA10123456784',
    status: 'received',
    created_at: hoursAgo(3),
    completed_at: null,
    created_by: { display_name: 'Front Desk' },
    received_by: null,
    photos: [],
  },
  {
    id: 7001,
    friendly_id: 'P-7001',
    sub_type: 'envelope',
    carrier: 'usps',
    condition: 'good',
    description: null,
    tracking_number: null,
    status: 'released',
    created_at: daysAgo(5),
    completed_at: daysAgo(4),
    created_by: { display_name: 'Front Desk' },
    received_by: 'Ana Morales',
    photos: [],
  },
]

/**
 * The keys are numbers like the package ids. A `Map` compares strictly, so `'7002'` would not be
 * found.
 */
export const packageComments = (): [number, PackageComment[]][] => [
  [
    7002,
    [
      {
        id: 1,
        text: 'Waiting at the front desk until 8 pm.',
        created_at: hoursAgo(3),
        created_by: { display_name: 'Front Desk' },
      },
    ],
  ],
]

/**
 * Uses one picture for all three sizes. The content type is fixed, so pass only pictures, although
 * the type of `name` admits the film too.
 */
const mediaOf = (name: keyof typeof stored) => {
  const url = addressOf(name)
  return { content_type: 'image/jpeg', fullUrl: url, previewUrl: url, thumbnailUrl: url }
}

/**
 * The grill can be reserved, and the seeded reservations from 18:00 to 20:00 lie within its hours.
 * The gym can't, and so leaves out the limits for reservations.
 */
export const amenities = (): Amenity[] => [
  {
    id: 'amenity-rooftop',
    location_id: '31',
    created_date_time: daysAgo(300),
    published: true,
    name: 'Rooftop Grill',
    description: 'Two grills, a long table and the evening sun.',
    media_urls: [mediaOf('grill.jpg'), mediaOf('grill-table.jpg'), mediaOf('grill-fire.jpg')],
    guest_capacity: 12,
    place: { id: 'place-roof', name: 'Roof, east side' },
    enable_reservations: true,
    days_in_advance: 14,
    min_duration: 60,
    max_duration: 180,
    end_buffer: 30,
    interval: 30,
    schedule_hours: [{ days: [1, 2, 3, 4, 5, 6, 7], start_time: '10:00', end_time: '22:00' }],
    timezone,
  },
  {
    id: 'amenity-gym',
    location_id: '31',
    created_date_time: daysAgo(300),
    published: true,
    name: 'Gym',
    description: 'Open to every resident, no reservation needed.',
    media_urls: [mediaOf('gym.jpg')],
    guest_capacity: null,
    place: { id: 'place-ground', name: 'Ground floor' },
    enable_reservations: false,
    schedule_hours: [{ days: [1, 2, 3, 4, 5, 6, 7], start_time: '05:00', end_time: '23:00' }],
    timezone,
  },
]

/** Two hours in the evening, so many days from now. */
function grillReservation(id: number, days: number): AmenityReservation {
  // Today in the zone of the community, not of the machine: at 02:00 UTC on June 10 it is still
  // June 9 in Chicago.
  const today = TZDate.tz(timezone)
  // Counts calendar days instead of adding 24 hours, so 18 stays 18:00 across a clock change. A
  // day outside the month rolls over: June 30 plus 2 becomes July 2. The outer `Date` makes the
  // string come out in UTC, where a `TZDate` would write its own offset.
  const at = (hour: number) =>
    new Date(new TZDate(today.getFullYear(), today.getMonth(), today.getDate() + days, hour, 0, timezone)).toISOString()
  const times = { start_date_time: at(18), end_date_time: at(20) }
  // Creation always lies in the past and before the start. For 2 days ahead it is 1 day ago, for
  // -7 it is 9 days ago, and for -28 it is 30.
  return {
    id: `reservation-${id}`,
    rev: 1,
    amenity_id: 'amenity-rooftop',
    ...times,
    created_date_time: daysAgo(Math.max(1, 2 - days)),
    timezone,
    access_codes: [doorCode(5500 + id, times)],
  }
}

export const reservations = () => [grillReservation(1, 2), grillReservation(2, -7), grillReservation(3, -28)]

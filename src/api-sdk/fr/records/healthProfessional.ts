import { ifMissing, orElse, orFalse, type FieldShapes } from '../../core/shape'

export interface PlaceOfPracticeReview {
  completedCount: number
  rating: number
  /** For each trait, how many members chose it. */
  traits?: Record<string, number>
}

/** A review that the member may still give. */
export interface ReviewRequest {
  careEventId: number
  careReceiverUserId: number
}

/** The times read "08:30". The registers send any of these fields wrong or not at all. */
export interface OpenTimeSlot {
  availabilityType?: string | null
  startTime?: string | null
  endTime?: string | null
}

/** By day of the week, from "0" for Sunday. */
export type OpenTimes = Record<string, OpenTimeSlot[]>

/** One address at which a professional practises one speciality. */
export interface PlaceOfPractice {
  id: string
  executantSpecialityId?: string
  executantSpecialityLabel?: string
  emoji?: string
  street?: string
  city?: string
  postalCode?: string
  geoloc?: { lat: number; lng: number }
  phoneNumbers?: string[]
  emails?: string[]
  bookingUrl?: string
  sector?: string
  /** The practitioner has signed the agreement on controlled fees. */
  optam?: boolean
  reimbursementIsBasedOnOptamAndSector?: boolean
  acceptsCarteVitale?: boolean
  openTimes?: OpenTimes | null
  review?: PlaceOfPracticeReview | null
  reviewRequests?: ReviewRequest[]
}

const placeOfPracticeShape: FieldShapes<PlaceOfPractice> = {
  id: 'string',
  'executantSpecialityId?': 'string',
  'executantSpecialityLabel?': 'string',
  'emoji?': 'string',
  'street?': 'string',
  'city?': 'string',
  'postalCode?': 'string',
  'geoloc?': { lat: 'number', lng: 'number' },
  'phoneNumbers?': ['string'],
  'emails?': ['string'],
  'bookingUrl?': 'string',
  'sector?': 'string',
  'openTimes?': orElse(
    { '*': orElse([{ 'availabilityType?': 'string', 'startTime?': 'string', 'endTime?': 'string' }], []) },
    {},
  ),
}

export interface HealthProfessional {
  id: number
  /** As it is registered: often in capitals. */
  name?: string | null
  gender?: string | null
  isFavorite?: boolean
  isPrimaryCare?: boolean
  /** The record is retired. */
  isTombstoned?: boolean
  additionalPhoneNumbers?: string[]
  additionalEmails?: string[]
  additionalAddresses?: string[]
  additionalNotes?: string
  /** The first is the default. */
  placeOfPractices: PlaceOfPractice[]
}

export const healthProfessionalShape: FieldShapes<HealthProfessional> = {
  id: 'number',
  'name?': 'string',
  'gender?': 'string',
  'additionalPhoneNumbers?': ['string'],
  'additionalEmails?': ['string'],
  'additionalAddresses?': ['string'],
  'additionalNotes?': 'string',
  placeOfPractices: ifMissing([placeOfPracticeShape], []),
}

export interface ExecutantSpeciality {
  id: string
  label: string
  shortLabel: string
  keywords: string[]
  emoji?: string
  /** -1 hides the tag, and 0 shows it only when the typed text matches. */
  suggestedSearchTagPosition: number
  searchOpticalNetwork?: boolean
  reviewEnabled: boolean
}

export const executantSpecialityShape: FieldShapes<ExecutantSpeciality> = {
  id: 'string',
  label: 'string',
  shortLabel: orElse('string', ''),
  keywords: orElse(['string'], []),
  suggestedSearchTagPosition: orElse('number', 0),
  reviewEnabled: orFalse,
}

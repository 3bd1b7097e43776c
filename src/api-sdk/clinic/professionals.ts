import { createQueryString, query, search, url } from '../core'
import type { MedicalAdminCountry, MedicalAdminSpecialty, SourceAppId } from './enums'
import type { ConversationSpecialtyAvailability, MedicalAdmin } from './records'

const medicalAdminShape = {
  id: 'string',
  medicalSpecialty: 'string',
  'firstName?': 'string',
  'lastName?': 'string',
  'professions?': ['string'],
  'accessTypes?': ['string'],
  'languages?': ['string'],
  'specialties?': ['string'],
  'subspecialties?': [{ slug: 'string', name: 'string' }],
  'therapyMethods?': ['string'],
  'answersToProactiveConversationTopics?': ['string'],
  'booking?': { 'cachedNextAvailability?': 'string' },
} as const

interface MedicalAdminsParams {
  /** The app's id on the server. */
  app: string
  includeOnLeave?: boolean
  locale?: string
  country?: MedicalAdminCountry
}

const listParams = ({ app, includeOnLeave, locale, country }: MedicalAdminsParams) => ({
  app,
  include_on_leave: includeOnLeave,
  locale,
  country,
})

export const useMedicalAdminsQuery = query((params: MedicalAdminsParams) => ({
  key: ['useMedicalAdminsQuery', createQueryString(listParams(params))],
  get: search<MedicalAdmin[]>('/clinic/medical_admins/', listParams(params)),
  shape: [medicalAdminShape],
}))

export const useMedicalConversationSpecialtyAvailabilitiesQuery = query((params: { app: SourceAppId }) => ({
  key: ['useMedicalConversationSpecialtyAvailabilitiesQuery', createQueryString(params)],
  get: search(
    url<ConversationSpecialtyAvailability[]>`/clinic/medical_conversation_specialty_availabilities`,
    params,
  ),
  shape: [{ specialty: 'string', isAvailable: 'boolean', 'returnDate?': 'string' }],
  own: { staleTime: 0, refetchOnWindowFocus: 'always' },
}))

/** Those who can be booked, each with their `booking`. */
export const useMedicalAdminsWithBookingQuery = query(
  (wanted: MedicalAdminsParams & { medicalSpecialty?: MedicalAdminSpecialty }) => {
    const params = { ...listParams(wanted), medical_specialty: wanted.medicalSpecialty, is_bookable: true }
    return {
      key: ['useMedicalAdminsWithBookingQuery', createQueryString(params)],
      get: search<MedicalAdmin[]>('/clinic/medical_admins/', params),
      shape: [medicalAdminShape],
    }
  },
)

export const useMedicalAdminWithBookingQuery = query(
  ({ medicalAdminId, locale }: { medicalAdminId: string | undefined; locale?: string }) => ({
    key: ['useMedicalAdminWithBookingQuery', medicalAdminId, locale],
    get: search(url<MedicalAdmin>`/clinic/member_booking/medical_admins/${medicalAdminId}`, { locale }),
    shape: medicalAdminShape,
  }),
)

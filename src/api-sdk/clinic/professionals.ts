import { createQueryString, query, search, url } from '../core'
import type { MedicalAdminCountry, SourceAppId } from './enums'
import type { ConversationSpecialtyAvailability, MedicalAdmin } from './records'

export const medicalAdminShape = {
  id: 'string',
  medicalSpecialty: 'string',
  'firstName?': 'string',
  'lastName?': 'string',
  'professions?': ['string'],
  'accessTypes?': ['string'],
  'languages?': ['string'],
  'specialties?': ['string'],
} as const

interface MedicalAdminsParams {
  /** The app's id on the server. */
  app: string
  includeOnLeave?: boolean
  locale?: string
  country?: MedicalAdminCountry
}

export const useMedicalAdminsQuery = query(
  ({ app, includeOnLeave, locale, country }: MedicalAdminsParams) => {
    const params = { app, include_on_leave: includeOnLeave, locale, country }
    return {
      key: ['useMedicalAdminsQuery', createQueryString(params)],
      get: search<MedicalAdmin[]>('/clinic/medical_admins/', params),
      shape: [medicalAdminShape],
    }
  },
)

export const useMedicalConversationSpecialtyAvailabilitiesQuery = query((params: { app: SourceAppId }) => ({
  key: ['useMedicalConversationSpecialtyAvailabilitiesQuery', createQueryString(params)],
  get: search(
    url<ConversationSpecialtyAvailability[]>`/clinic/medical_conversation_specialty_availabilities`,
    params,
  ),
  shape: [{ specialty: 'string', isAvailable: 'boolean', 'returnDate?': 'string' }],
  own: { staleTime: 0, refetchOnWindowFocus: 'always' },
}))

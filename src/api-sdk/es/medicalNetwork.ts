import { forCurrentUser, mutation, orElse, query, search, url, type Id } from '../core/endpoints'
import { mapAlgoliaItem, type DoctorRecord, type DoctorSearchResult } from './doctorRecords'
import { FeatureFlag } from './featureFlags'
import { QueryKeyTag } from './keys'
import { fitShape } from '../core/shape'

export interface SpecialtyTag {
  /** The network's code, of five digits. */
  code: string
  name: string
}

const tagShape = { code: 'string', name: 'string' } as const

export const useGetPopularSpecialtiesQuery = query(() => ({
  key: ['useGetPopularSpecialtiesQuery'],
  // They come as a list, or as the values of a record.
  get: url<unknown>`/network_doctors/popular_specialties`,
  shape: 'unknown',
  pick(answer): SpecialtyTag[] {
    const fit = fitShape<SpecialtyTag[]>(Object.values(answer ?? {}), [tagShape])
    return fit.fits ? fit.value : []
  },
  pickedShape: [tagShape],
}))

export const useNetworkDoctorsQuery = query((clinic: { clinicZirId: string; specialtyCode?: string }) => ({
  key: [
    QueryKeyTag.MedicalNetwork,
    'useNetworkDoctorsQuery',
    clinic.clinicZirId,
    clinic.specialtyCode ?? null,
  ],
  get: search<DoctorRecord[]>('/network_clinics/network_doctors', {
    clinic_zir_id: clinic.clinicZirId,
    specialty_code: clinic.specialtyCode,
  }),
  raw: true,
  shape: [{ objectID: 'string', 'professional_name?': 'string' }],
  pick: (records) => records.map(mapAlgoliaItem),
  saved: false,
}))

export const usePostSearchResultsAnalyticsMutation = mutation({
  ifLost: 'unknown',
  send: (results: DoctorSearchResult[], { api }) =>
    api.post('/medical_network/search_analytics', {
      source: 'map',
      network_doctors: results.filter((result) => !result.isPointOfService).map(({ kivoId }) => kivoId),
      network_clinics: results.filter((result) => result.isPointOfService).map(({ kivoId }) => kivoId),
    }),
})

export const useGetHealthyTipsQuery = query(({ lang }: { lang: string }) => ({
  key: ['healthy_tips', lang],
  get: search<{ text: string }[]>('/healthy_tips', { lang }),
  shape: [{ text: 'string' }],
  own: { staleTime: Infinity },
}))

const DEFAULT_SETTINGS = {
  healthyTipsDurationSeconds: 8,
  healthyTipsFadingTimeMillis: 800,
  healthyTipsMaxLength: 134,
  searchDoctorMaxResults: 40,
  searchDoctorRadiusKm: 30,
  loadAvailabilitiesTimeoutSeconds: 20,
  loadAvailabilitiesNumberDays: 7,
  maxLocationLabelLength: 25,
  /** For these, one calls the clinic and asks for no doctor in particular. */
  specialtiesWithoutDoctors: ['68000', '04000', '37004', '17012', '17001', '17002'],
}
type Settings = typeof DEFAULT_SETTINGS

const useSearchSettingsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useFeatureDetailsQuery', FeatureFlag.SearchDoctorsV2, { userId }],
    get: url<Settings | null>`/users/${userId}/features/${FeatureFlag.SearchDoctorsV2}`,
    shape: orElse(
      {
        healthyTipsDurationSeconds: orElse('number', DEFAULT_SETTINGS.healthyTipsDurationSeconds),
        healthyTipsFadingTimeMillis: orElse('number', DEFAULT_SETTINGS.healthyTipsFadingTimeMillis),
        healthyTipsMaxLength: orElse('number', DEFAULT_SETTINGS.healthyTipsMaxLength),
        searchDoctorMaxResults: orElse('number', DEFAULT_SETTINGS.searchDoctorMaxResults),
        searchDoctorRadiusKm: orElse('number', DEFAULT_SETTINGS.searchDoctorRadiusKm),
        loadAvailabilitiesTimeoutSeconds: orElse('number', DEFAULT_SETTINGS.loadAvailabilitiesTimeoutSeconds),
        loadAvailabilitiesNumberDays: orElse('number', DEFAULT_SETTINGS.loadAvailabilitiesNumberDays),
        maxLocationLabelLength: orElse('number', DEFAULT_SETTINGS.maxLocationLabelLength),
        specialtiesWithoutDoctors: orElse(['string'], DEFAULT_SETTINGS.specialtiesWithoutDoctors),
      },
      null,
    ),
    // A failure is kept as "no settings", or each part of a screen that reads them would ask again.
    recover: () => null,
  })),
)

/** The server may override each setting for a member. Visitors get the defaults. */
export function useSearchDoctorConfig() {
  const { data, isLoading } = useSearchSettingsQuery()
  return { isInitialLoading: isLoading, data: data ?? DEFAULT_SETTINGS }
}

import type { CareEstimatorConfiguration } from '@/api-sdk/fr/careEstimator'
import {
  HEALTH_PROFESSIONAL_SECTORS,
  HEALTH_PROFESSIONAL_SECTORS_BACKEND,
  HORS_PARCOURS_DE_SOINS,
  type Parcours,
} from '@/api-sdk/fr/enums/healthProfessionals'
import type { PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { ADULT_AGE } from '../../../identity/family'
import { FLAT_RATE_CHARGE } from '../../../policy/flatRateCharge'
import { isPlaceOfPracticeOptamOrSector1 } from '../placeRules'

const PUBLIC_RATE = 0.7
const PUBLIC_RATE_OUTSIDE_PATHWAY = 0.3

/** The place's own sector first, then the dearest: where its fee is unknown, the estimate errs on the safe side. */
export const getFeeChoices = ({ fees }: CareEstimatorConfiguration, place: PlaceOfPractice) =>
  Object.values(HEALTH_PROFESSIONAL_SECTORS)
    .map((sector) => ({ sector, fee: fees[HEALTH_PROFESSIONAL_SECTORS_BACKEND[sector]] ?? 0 }))
    .filter(({ fee }) => fee > 0)
    .sort((a, b) => Number(b.sector === place.sector) - Number(a.sector === place.sector) || b.fee - a.fee)

interface Visit {
  place: PlaceOfPractice
  fee: number
  parcours: Parcours
  /** Without it, an adult's. */
  age?: number | null
}

/** Who pays what, in cents. The insurer never makes up for what is lost outside the pathway. */
export function estimateVisit(
  configuration: CareEstimatorConfiguration,
  { place, fee, parcours, age }: Visit,
) {
  const { coverageOptam, coverageNonOptam } = configuration
  // For a doctor without an agreement the reference price is about a euro, and the plan pays by it too.
  const ssBase = place.sector === HEALTH_PROFESSIONAL_SECTORS.sector_3 ? 0 : configuration.ssBase
  const base = Math.min(ssBase, fee)
  const rate = parcours === HORS_PARCOURS_DE_SOINS ? PUBLIC_RATE_OUTSIDE_PATHWAY : PUBLIC_RATE
  const charge = (age ?? ADULT_AGE) >= ADULT_AGE ? FLAT_RATE_CHARGE : 0
  const ceiling = (ssBase * (isPlaceOfPracticeOptamOrSector1(place) ? coverageOptam : coverageNonOptam)) / 100
  const ss = Math.round(Math.max(0, base * rate - charge))
  const kivo = Math.round(Math.max(0, Math.min(fee, ceiling) - base * PUBLIC_RATE))
  return { ss, kivo, leftover: fee - ss - kivo }
}

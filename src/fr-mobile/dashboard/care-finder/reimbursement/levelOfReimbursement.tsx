/*
 * Turns a place of practice and the member's cover into a price sign, a colour and an explanation.
 * Laboratories, pharmacies and dentists have texts of their own; other places are graded by their
 * sector, and by optam where the sector calls for it. The plan's grade for that sector wins if it
 * is a known one, else a default level stands in. The results hold rendered nodes, so a screen can
 * place them directly.
 */
import type { ReactNode } from 'react'
import {
  HEALTH_PROFESSIONAL_REIMBURSEMENT_LEVEL_COLORS as LEVEL_COLORS,
  HEALTH_PROFESSIONAL_REIMBURSEMENT_SECTOR_COVERAGE_DEFAULTS as DEFAULT_LEVELS,
  HEALTH_PROFESSIONAL_REIMBURSEMENT_SYMBOLS as SYMBOLS,
  HEALTH_PROFESSIONAL_SECTORS_BACKEND,
  type Sector,
} from '@/api-sdk/fr/enums/healthProfessionals'
import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import type { HealthProfessional, PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { Paragraph, Text, type Color } from '@/design-system'
import type { FrT } from '../../../typed'
import {
  isPlaceOfPracticeADentist,
  isPlaceOfPracticeALaboratory,
  isPlaceOfPracticeAPharmacy,
} from '../placeRules'
import { getHealthProfessionalPlaceOfPractice, type PlaceSelector } from '../professionalRules'

export interface LevelOfReimbursement {
  /**
   * Set, like the price sign, only when the level comes from a sector.
   */
  color?: Color
  /** One to three euro signs, as a text. */
  priceLevel?: ReactNode
  detailCopy: ReactNode
}

type Coverage = HealthCoverage | null | undefined

/**
 * The grades that have a "covered" text and a colour. A grade the plan sends beyond these is
 * treated as none.
 */
const KNOWN_LEVELS = ['good', 'fair', 'poor'] as const

const paragraph = (words: ReactNode, color: Color = 'grey700') => (
  <Paragraph size="size16" color={color}>
    {words}
  </Paragraph>
)

const twoParagraphs = (first: ReactNode, second: ReactNode) => ({
  detailCopy: (
    <>
      {first}
      {second}
    </>
  ),
})

export const getHealthProfessionalLevelOfReimbursement = (
  professional: HealthProfessional,
  coverage: Coverage,
  t: FrT,
  selector?: PlaceSelector,
) =>
  getPlaceOfPracticeLevelOfReimbursement(
    getHealthProfessionalPlaceOfPractice(professional, selector),
    coverage,
    t,
  )

export function getPlaceOfPracticeLevelOfReimbursement(
  place: PlaceOfPractice | null | undefined,
  coverage: Coverage,
  t: FrT,
): LevelOfReimbursement | null {
  if (!place) return null
  // The kind of place is tested before the sector: a laboratory with sector_1 and optam still gets
  // the laboratory text.
  if (isPlaceOfPracticeALaboratory(place)) return getLaboratoryLevelOfReimbursement(coverage, t)
  if (isPlaceOfPracticeAPharmacy(place)) return getPharmacyLevelOfReimbursement(t)
  if (isPlaceOfPracticeADentist(place)) return getDentistLevelOfReimbursement(coverage, t)
  const { optam, sector } = place
  // False is a real answer for optam and only a missing one blocks the grading, hence the type
  // test instead of a truthy one.
  if (place.reimbursementIsBasedOnOptamAndSector && typeof optam === 'boolean' && sector)
    return getOptamAndSectorLevelOfReimbursement(optam, sector, coverage, t)
  return { detailCopy: paragraph(t('app:levelOfReimbursement.noInformation')) }
}

/**
 * Optam matters only for sector_2 and sector_1_with_depassement, which are graded alike. Any
 * unrecognised sector counts as sector 3: 'sector_9' with optam true ends there, not in sector 2.
 */
function getOptamAndSectorLevelOfReimbursement(optam: boolean, sector: string, coverage: Coverage, t: FrT) {
  const levelFor = (key: Sector) => getLevelOfReimbursementForSector(key, coverage, t)
  if (sector === 'sector_1') return levelFor('sector_1')
  if (sector !== 'sector_2' && sector !== 'sector_1_with_depassement') return levelFor('sector_3')
  return levelFor(optam ? 'sector_2_with_optam' : 'sector_2_without_optam')
}

/** Where the plan doesn't grade the sector, the text says what is usual there. */
function getLevelOfReimbursementForSector(sector: Sector, coverage: Coverage, t: FrT): LevelOfReimbursement {
  const graded = coverage?.doctorReimbursementLevels?.[HEALTH_PROFESSIONAL_SECTORS_BACKEND[sector]]
  // Looking the grade up in the list also narrows its type, so it can safely complete a
  // translation key. A plan grade of 'new' gives undefined here, and the default applies.
  const own = KNOWN_LEVELS.find((level) => level === graded)
  const level = own ?? DEFAULT_LEVELS[sector]
  const color = LEVEL_COLORS[level]
  // A function, so that this text is built only when the plan has no usable grade.
  const usual = () =>
    t.rich(
      'app:levelOfReimbursement.levelOfReimbursementForSector.unknown',
      { colorText: <Text color={color} /> },
      {
        sector: t(`app:healthProfessional.sectorLabels.${sector}`),
        levelText: t(`app:levelOfReimbursement.levelOfReimbursementForSector.levelText.unknown.${level}`),
      },
    )
  // The sign depends on the sector alone, while the colour follows the level: the same sign can
  // turn from a default colour to a better one under a generous plan.
  return {
    color,
    priceLevel: (
      <Text size="size16" color={color}>
        {SYMBOLS[sector]}
      </Text>
    ),
    detailCopy: own
      ? paragraph(t(`app:levelOfReimbursement.levelOfReimbursementForSector.levelText.covered.${own}`), color)
      : paragraph(usual()),
  }
}

/**
 * Only the presence of a cover counts here; its grades are not read.
 */
const getLaboratoryLevelOfReimbursement = (coverage: Coverage, t: FrT) =>
  twoParagraphs(
    paragraph(t('app:levelOfReimbursement.laboratory.samePrice'), LEVEL_COLORS.good),
    paragraph(t(`app:levelOfReimbursement.laboratory.${coverage ? 'covered' : 'notCovered'}`)),
  )

const getPharmacyLevelOfReimbursement = (t: FrT) =>
  twoParagraphs(
    paragraph(t('app:levelOfReimbursement.pharmacy.samePrice'), LEVEL_COLORS.good),
    paragraph(t('app:levelOfReimbursement.pharmacy.otherwise')),
  )

/**
 * Without a cover the second paragraph is null or undefined, which React renders as nothing.
 */
const getDentistLevelOfReimbursement = (coverage: Coverage, t: FrT) =>
  twoParagraphs(
    paragraph(t('app:levelOfReimbursement.dentist.noInformation')),
    coverage && paragraph(t.rich('app:levelOfReimbursement.dentist.askForQuote')),
  )

/*
 * Sorts Tirvela's coverage cards into two lists, covered and not covered, according to a
 * contract's options. Five cards are always covered. Four more are described in a table that says
 * whether each is shown and whether it is covered; the hidden ones are dropped, and the rest are
 * split between the two lists.
 */
import type { CoverageCardContent, CoverageCardSubsection } from './CoverageContentCard'
import { teleconsultation } from './useDravoCoverageContent'
import { useT } from './useT'

/** What differs from one company's contract to another. Without them, nothing more is covered. */
export interface TirvelaOptions {
  /** Whether illnesses that a member already has are spoken of at all. */
  shouldDisplayPecCoverage?: boolean
  /**
   * Has no effect unless `shouldDisplayPecCoverage` is set: a hidden card is on neither list.
   */
  preExistingConditionsCovered?: boolean
  /**
   * Decides whether there is an optics card at all; `opticsCovered` then decides on which list.
   */
  shouldDisplayOpticsCoverage?: boolean
  opticsCovered?: boolean
  /**
   * This one and the next have no option to hide them, so leaving them out puts their cards on the
   * not covered list.
   */
  physioNutritionCovered?: boolean
  premiumReimbursementsCovered?: boolean
}

export function useTirvelaCoverageContent({
  shouldDisplayPecCoverage,
  preExistingConditionsCovered,
  shouldDisplayOpticsCoverage,
  opticsCovered,
  physioNutritionCovered,
  premiumReimbursementsCovered,
}: TirvelaOptions): [covered: CoverageCardContent[], notCovered: CoverageCardContent[]] {
  const t = useT()
  // Makes a card with a single subsection. The empty lists come before the spread, so a caller
  // names only what it has, and what it gives replaces them.
  const card = (
    iconName: CoverageCardContent['iconName'],
    title: string,
    subsection: Partial<CoverageCardSubsection>,
  ): CoverageCardContent => ({
    iconName,
    title,
    subsections: [{ specialties: [], details: [], ...subsection }],
  })

  // No option touches these cards, and they come before the optional covered ones.
  const always = [
    card('Stethoscope', t('esShared:specialty.consultations'), {
      specialties: [
        t('esShared:specialty.general_medicine'),
        t('esShared:specialty.paediatrics'),
        t('esShared:specialty.specialists'),
      ],
      details: [{ iconName: 'Piggy', text: t('esShared:coverage.tirvela.nothing_up_front') }],
      howItWorksDetails: t('esShared:coverage.tirvela.consultations'),
    }),
    card('Microscope', t('esShared:specialty.tests'), {
      specialties: [t('esShared:specialty.blood_tests'), t('esShared:specialty.scans')],
      details: [
        { iconName: 'Piggy', text: t('esShared:coverage.tirvela.nothing_up_front') },
        { iconName: 'DocumentHeart', text: t('esShared:you_need_a_prescription') },
      ],
      howItWorksDetails: t('esShared:coverage.tirvela.authorisation'),
    }),
    card('Hospital', t('esShared:specialty.hospital'), {
      specialties: [t('esShared:specialty.surgery'), t('esShared:specialty.childbirth')],
      details: [{ iconName: 'Piggy', text: t('esShared:coverage.tirvela.nothing_up_front') }],
      howItWorksDetails: t('esShared:coverage.tirvela.hospital'),
    }),
    card('AmbulanceSiren', t('esShared:specialty.emergencies'), {
      details: [{ iconName: 'Time', text: t('esShared:coverage.tirvela.day_and_night') }],
      howItWorksDetails: t('esShared:coverage.tirvela.emergencies'),
    }),
    teleconsultation(t),
  ]

  // `as const` keeps the icon names as literals, which `card` needs, rather than plain strings. It
  // also makes the `specialties` readonly, which is why they are copied into a new array below.
  const options = [
    {
      isShown: shouldDisplayOpticsCoverage,
      isCovered: opticsCovered,
      iconName: 'Glasses',
      title: t('esShared:specialty.optics'),
      specialties: [t('esShared:specialty.glasses_and_frames'), t('esShared:specialty.contact_lenses')],
    },
    {
      isShown: true,
      isCovered: physioNutritionCovered,
      iconName: 'Dumbbells',
      title: t('esShared:specialty.physiotherapy_and_nutrition'),
      specialties: [t('esShared:specialty.physiotherapy'), t('esShared:specialty.nutrition')],
    },
    {
      isShown: true,
      isCovered: premiumReimbursementsCovered,
      iconName: 'Bills',
      title: t('esShared:specialty.reimbursements'),
      specialties: [],
    },
    {
      isShown: shouldDisplayPecCoverage,
      isCovered: preExistingConditionsCovered,
      iconName: 'BookHeart',
      title: t('esShared:specialty.existing_illnesses'),
      specialties: [],
    },
  ] as const
  // An option left out is undefined and hides its card just as false does.
  const shown = options.filter(({ isShown }) => isShown)
  // `!!` makes a missing option count as not covered. Without it, undefined would equal neither
  // true nor false, and the card would be lost from both lists.
  const optional = (isIncluded: boolean) =>
    shown
      .filter(({ isCovered }) => !!isCovered === isIncluded)
      .map(({ iconName, title, specialties }) =>
        card(iconName, title, {
          specialties: [...specialties],
          details: [
            isIncluded
              ? { iconName: 'RoundedCheck', text: t('esShared:coverage.included') }
              : { iconName: 'RoundedCross', text: t('esShared:coverage.not_included') },
          ],
        }),
      )
  // Each shown option ends up on exactly one list. With optics shown and covered and nothing else
  // set, the first list has 5 + 1 = 6 cards and the second has 2, physiotherapy with nutrition and
  // the reimbursements.
  return [[...always, ...optional(true)], optional(false)]
}

/*
 * Builds the content of Dravo's coverage cards out of translated texts, as plain data that other
 * components draw. The hook takes no options and gives the same five cards in a fixed order. The
 * teleconsultation card comes from a function of its own, which Tirvela's hook calls too, so a
 * change to it shows up in both products.
 */
import { ListNext } from '@/design-system'
import type { CoverageCardContent } from './CoverageContentCard'
import { useT } from './useT'

/**
 * Taken from the hook itself, so `teleconsultation` accepts exactly what `useT` returns and needs
 * no second definition to be kept in step.
 */
type T = ReturnType<typeof useT>

/**
 * Says which components stand for the list and the list items inside a rich text. The texts given
 * to `t.rich` here need both; the others are plain strings and go through `t`.
 */
const bullets = { ul: ListNext, li: ListNext.Item }

/** Both products have it. */
export const teleconsultation = (t: T): CoverageCardContent => ({
  iconName: 'VideoOn',
  title: t('esShared:specialty.teleconsultation'),
  subsections: [
    {
      specialties: [t('esShared:specialty.general_medicine')],
      details: [{ iconName: 'RoundedInfo', text: t('esShared:free_and_unlimited') }],
      howItWorksDetails: t.rich('esShared:coverage.coverage_details_dravo_teleconsultation', bullets),
    },
  ],
})

/** "kivo_dravo" covers the same for everybody. */
export function useDravoCoverageContent(): CoverageCardContent[] {
  // The hook is called once here and `t` is handed to `teleconsultation`, which is an ordinary
  // function and may therefore be called in the middle of the array. Each render builds a new
  // array, so its identity can't tell whether the content has changed.
  const t = useT()
  return [
    {
      iconName: 'Lotus',
      title: t('esShared:specialty.wellness_specialties'),
      subsections: [
        {
          specialties: [
            t('esShared:specialty.psychology'),
            t('esShared:specialty.nutrition'),
            t('esShared:specialty.physiotherapy'),
          ],
          details: [
            { iconName: 'Piggy', text: t('esShared:coverage.coverage_details_dravo_wellness_1') },
            { iconName: 'DocumentHeart', text: t('esShared:you_dont_need_a_prescription') },
          ],
          howItWorksDetails: t('esShared:coverage.coverage_details_dravo_wellness_2'),
        },
      ],
    },
    {
      iconName: 'Glasses',
      title: t('esShared:specialty.optics'),
      subsections: [
        {
          specialties: [t('esShared:specialty.glasses_and_frames'), t('esShared:specialty.contact_lenses')],
          details: [
            { iconName: 'Piggy', text: t('esShared:coverage.coverage_details_dravo_optics_1') },
            {
              iconName: 'DocumentHeart',
              text: t('esShared:you_need_prescription_from_ophtalmologist'),
            },
          ],
          howItWorksDetails: t('esShared:coverage.coverage_details_dravo_optics_2'),
        },
      ],
    },
    teleconsultation(t),
    {
      iconName: 'Tooth',
      title: t('esShared:specialty.dental_cleaning'),
      subsections: [
        {
          specialties: [],
          details: [{ iconName: 'Piggy', text: t('esShared:coverage.coverage_details_dravo_dental_1') }],
          howItWorksDetails: t.rich('esShared:coverage.coverage_details_dravo_dental_2', bullets),
        },
      ],
    },
    {
      iconName: 'World',
      title: t('esShared:specialty.travel_assistance'),
      subsections: [
        {
          specialties: [
            t('esShared:specialty.medical_expenses_abroad'),
            t('esShared:specialty.repatriation'),
          ],
          details: [{ iconName: 'Piggy', text: t('esShared:coverage.coverage_details_dravo_travel_1') }],
          howItWorksDetails: t('esShared:coverage.coverage_details_dravo_travel_2'),
        },
      ],
    },
  ]
}

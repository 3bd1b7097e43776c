/*
 * Turns the values found among the therapists into labelled options for three filter chips. Each
 * chip reports only its own list, which is merged into the other filters before the parent gets
 * them. The filters therefore stay in the parent, and this component only sorts and labels.
 */
import { Box, capitalize } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../../typed'
import { localizeTherapistLanguage } from '../labels'
import type { Filters, filterValues } from './choosing'
import { FilterSheet } from './FilterSheet'

interface Props {
  values: ReturnType<typeof filterValues>
  filters: Filters
  onChange(filters: Filters): void
}

export function TherapistFilters({ values, filters, onChange }: Props) {
  const t = useT()
  const own = useLanguage()
  // The copy matters because sort works in place and these values are memoized by the hook. With
  // "nl" as own language, "fr", "en", "nl" becomes "nl", "fr", "en": the own one leads and the
  // others keep their order.
  const languages = [...values.availableLanguages]
    .sort((a, b) => Number(b === own) - Number(a === own))
    .flatMap((value) => {
      // A language without a label is dropped, as the empty array adds nothing in flatMap.
      const label = localizeTherapistLanguage(value, t)
      return label ? { value, label: capitalize(label) } : []
    })
  // Sorted by the visible name under the rules of the member's language, while the slug is what
  // gets selected.
  const subspecialties = values.availableSubspecialties
    .map(({ slug, name }) => ({ value: slug, label: name }))
    .sort((a, b) => a.label.localeCompare(b.label, own))

  return (
    <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', gap: '$px8', marginBottom: '$px8' }}>
      <FilterSheet
        title={t('medicalChat:mobileClinicBooking.therapistList.language')}
        options={languages}
        selected={filters.languages}
        onChange={(selected) => onChange({ ...filters, languages: selected })}
      />
      <FilterSheet
        title={t('medicalChat:hpProfile.therapySpecialties')}
        options={subspecialties}
        selected={filters.subspecialties}
        onChange={(selected) => onChange({ ...filters, subspecialties: selected })}
      />
      <FilterSheet
        title={t('medicalChat:mobileClinicBooking.therapistList.methods')}
        options={values.availableTherapyMethods.map((method) => ({ value: method, label: method }))}
        selected={filters.therapyMethods}
        onChange={(selected) => onChange({ ...filters, therapyMethods: selected })}
      />
    </Box>
  )
}

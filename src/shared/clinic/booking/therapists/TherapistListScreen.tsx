/*
 * Lists the bookable therapists, soonest first, with filters above and emergency help below. The
 * filters live here and go into the hook, which returns the matching therapists together with the
 * values the chips can offer. While the list loads the page is already there, with placeholder
 * rows in place of the cards. The orientation card carries the chosen languages along to its own
 * screen.
 */
import { useState } from 'react'
import { Box, Button, EmptyPlaceholder } from '@/design-system'
import { useOpen } from '@/shared/common-mobile/navigation/useOpen'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useT, type ClinicRoutes } from '../../typed'
import { EmergencySection } from '../EmergencySection'
import { LoadFailureScreen } from '../LoadFailureScreen'
import { useTherapistsSortedByAvailability } from './bookable'
import type { Filters } from './choosing'
import { OrientationSessionCard } from './OrientationSessionCard'
import { TherapistCard } from './TherapistCard'
import { TherapistFilters } from './TherapistFilters'
import { useShouldDisplayOrientation } from './useShouldDisplayOrientation'

export default function TherapistListScreen() {
  const t = useT()
  const open = useOpen<ClinicRoutes>()
  const { app } = useClinicConfigurationContext()
  const [filters, setFilters] = useState<Filters>({})
  // What remains after the named fields are the three lists of available values, which go to the
  // filters as one object.
  const { therapists, isLoading, isIncomplete, error, refetch, ...values } =
    useTherapistsSortedByAvailability({ app, ...filters })
  const offersOrientation = useShouldDisplayOrientation()

  // The hook sets an error only while it has no list at all, so a failed refresh leaves the cards
  // in place.
  if (error)
    return (
      <LoadFailureScreen
        title={t('medicalChat:mobileClinicBooking.professionals.failed')}
        error={error}
        onRetry={refetch}
      />
    )

  // Counts values, not keys: a filter that was cleared remains as an empty list, and { languages:
  // [], therapyMethods: [] } flattens to nothing.
  const isFiltered = Object.values(filters).flat().length > 0
  // Keeps the chosen languages that are still on offer. With no language chosen the result is
  // empty, and the orientation screen then goes by the member's own language.
  const languages = values.availableLanguages.filter((language) => filters.languages?.includes(language))
  return (
    <StepPage title={t('medicalChat:mobileClinicBooking.therapistList.title')}>
      <TherapistFilters values={values} filters={filters} onChange={setFilters} />
      {offersOrientation && !isLoading && (
        <OrientationSessionCard
          onPress={open(
            'OrientationDescription',
            { languages, hideTherapistsListLink: true },
            { button: 'orientation_card' },
          )}
        />
      )}
      {isLoading && <LoadingRows picture={60} />}
      {isIncomplete && <IncompleteNotice onRetry={refetch} />}
      {therapists.map((therapist) => (
        <TherapistCard
          key={therapist.id}
          therapist={therapist}
          nextAvailability={therapist.booking?.cachedNextAvailability}
          onPress={open('TherapistProfile', { therapistId: therapist.id })}
        />
      ))}
      {!isLoading && therapists.length === 0 && (
        <Nobody onClear={isFiltered ? () => setFilters({}) : undefined} />
      )}
      <Box sx={{ marginTop: '$px16' }}>
        <EmergencySection psychologicalSupport onPress={open('EmergencyResources')} />
      </Box>
    </StepPage>
  )
}

/**
 * The presence of onClear decides both the words and the button: with filters set it says that
 * nothing matches and offers to remove them, without them it says that nobody is there.
 */
function Nobody({ onClear }: { onClear?: () => void }) {
  const t = useT()
  return (
    <EmptyPlaceholder
      icon={{ visual: 'MagnifyingGlass' }}
      title={t(
        onClear
          ? 'medicalChat:mobileClinicBooking.therapistList.noMatch'
          : 'medicalChat:mobileClinicBooking.professionals.nobody',
      )}
    >
      {onClear && (
        <Button variant="secondary" onPress={onClear}>
          {t('medicalChat:mobileClinicBooking.therapistList.removeFilters')}
        </Button>
      )}
    </EmptyPlaceholder>
  )
}

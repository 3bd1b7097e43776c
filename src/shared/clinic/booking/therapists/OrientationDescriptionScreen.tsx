/*
 * Presents the orientation talk and leads to a slot search over several therapists at once. The
 * therapists come from the sorted hook, narrowed by the languages in the route when there are
 * some. The configuration supplies the duration shown and goes into the search. An empty list of
 * ids disables the main button and adds an alert.
 */
import { useSessionConfigurationsQuery } from '@/api-sdk/clinic/booking'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { Alert, Button, ListItem } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useT, type ClinicScreen } from '../../typed'
import { LoadFailureScreen } from '../LoadFailureScreen'
import { slotSearchFor } from '../steps'
import { useTherapistsSortedByAvailability } from './bookable'
import { matching } from './choosing'

const { Orientation } = TherapistBookingSessionType

export default function OrientationDescriptionScreen({
  navigation,
  route,
}: ClinicScreen<'OrientationDescription'>) {
  const t = useT()
  const { app } = useClinicConfigurationContext()
  // The booking entry opens this screen without params, hence the fallback to an empty object.
  const { languages, hideTherapistsListLink } = route.params ?? {}
  const ownLanguage = useLanguage()
  // An empty or missing languages list filters nothing here, and the member's own language is then
  // tried below.
  const { therapists, isLoading, error, refetch } = useTherapistsSortedByAvailability({ app, languages })
  const configurations = useSessionConfigurationsQuery(Orientation)
  const configuration = configurations.data?.[0]

  if (isLoading || configurations.isLoading) return <LoadingScreenContainer />
  // Unlike the consultation picker, this screen can't do without a configuration, since its
  // duration is part of the text.
  if (error || !configuration) {
    return (
      <LoadFailureScreen
        title={t('medicalChat:mobileClinicBooking.professionals.failed')}
        error={error ?? configurations.error}
        onRetry={() => Promise.all([refetch(), configurations.refetch()])}
      />
    )
  }

  // Nobody chooses who holds the talk, so where some speak the member's language, it is one of them.
  const understood = languages?.length ? therapists : matching(therapists, { languages: [ownLanguage] })
  // If the member reads English and no therapist speaks it, the first list is empty and all
  // therapists are taken instead. Languages given by the route get no such widening: when nobody
  // matches them, both lists are empty and so are the ids.
  const ids = (understood.length ? understood : therapists).map(({ id }) => id)
  const search = slotSearchFor(ids, Orientation, configuration)
  // Each visual is also the key of its row, so the visuals must differ from one another.
  const facts = [
    {
      visual: 'VideoOn',
      title: t('medicalChat:mobileClinicBooking.orientation.length', { duration: configuration.duration }),
    },
    { visual: 'MagnifyingGlass', title: t('medicalChat:mobileClinicBooking.orientation.purpose') },
    { visual: 'Check', title: t('medicalChat:mobileClinicBooking.orientation.free') },
  ] as const
  // The link to the list is left out when the list itself opened this screen, as it passes
  // hideTherapistsListLink.
  return (
    <StepPage
      title={t('medicalChat:mobileClinicBooking.sessionType.orientation')}
      subtitle={t('medicalChat:mobileClinicBooking.orientation.description')}
      footer={
        <>
          <Button
            size="lg"
            disabled={ids.length === 0}
            onPress={() => navigation.navigate('AvailabilitiesSelection', search)}
          >
            {t('medicalChat:mobileClinicBooking.orientation.chooseSlot')}
          </Button>
          {!hideTherapistsListLink && (
            <Button variant="plain" onPress={() => navigation.navigate('TherapistList')}>
              {t('medicalChat:mobileClinicBooking.orientation.seeTherapists')}
            </Button>
          )}
        </>
      }
    >
      {facts.map(({ visual, title }) => (
        <ListItem
          key={visual}
          size="md"
          title={title}
          decorProps={{ type: 'icon', visual, color: 'grey800' }}
        />
      ))}
      {ids.length === 0 && <Alert description={t('medicalChat:mobileClinicBooking.professionals.nobody')} />}
    </StepPage>
  )
}

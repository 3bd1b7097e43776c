import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { ServiceButton, type ServiceButtonProps } from '@/design-system'
import { useOpen, useT } from '../typed'
import { useRunningCohort } from './experiments'
import { useTrackedCTA } from './useTrackedCTA'

interface Props extends Pick<ServiceButtonProps, 'style' | 'titleSize'> {
  isExperiment?: boolean
  displaySubtitles?: boolean
}

/** For a member whose plan holds these sessions. */
export function TalkToPsychologistCTA({ isExperiment, displaySubtitles, ...look }: Props) {
  const t = useT()
  const tracked = useTrackedCTA(useRunningCohort())
  const book = useOpen()('BookingEntrypoint', { sessionType: TherapistBookingSessionType.Therapy })
  const { data: capabilities } = useCapabilitiesQuery()
  const wording = isExperiment ? 'ctaExperiment' : 'cta'
  if (!capabilities?.videoTherapy) return null
  return (
    <ServiceButton
      {...look}
      icon="VideoOn"
      iconGradient="yellow-to-orange"
      title={t(`app:healthTab.therapyxp.${wording}.title`)}
      subtitle={displaySubtitles && t(`app:healthTab.therapyxp.${wording}.description`)}
      onPress={tracked('kivo_clinic_therapy_cta', 1, book)}
    />
  )
}

import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { HealthSpace } from '@/api-sdk/content/spaces'
import { ServiceButton, VStack } from '@/design-system'
import { useFrNavigation, useT } from '../../../../typed'
import { useItemsForTriage } from '../../../help/professionals/offeredTopics'
import { useStartClinicConversation } from '../../spaces/useStartClinicConversation'
import { useTrackArticleButton, type ArticleOfButtons } from './useTrackArticleButton'

type Space = Pick<
  HealthSpace,
  'clinicCtaTitle' | 'defaultMedicalConversationSpecialty' | 'medicalConversationSpecialties'
>

interface Props {
  medicalSpecialty?: string
  medicalTopic?: string
  preventionArticle: ArticleOfButtons
  space?: Space
  /** The clinic's topics that the space names. */
  triageItemKeys?: string[]
}

const { Psychology, Therapy } = MedicalConversationSpecialty

const leadsToTherapists = (space: Space) =>
  [space.defaultMedicalConversationSpecialty, ...space.medicalConversationSpecialties].some(
    (specialty) => specialty === Psychology || specialty === Therapy,
  )

/** The ways to the clinic: a therapist, the medical team, a doctor by video. */
export function PreventionArticleClinicCTA(props: Props) {
  const { medicalSpecialty, medicalTopic, preventionArticle, space, triageItemKeys = [] } = props
  const t = useT()
  const navigation = useFrNavigation()
  const track = useTrackArticleButton(preventionArticle)
  const startClinicConversation = useStartClinicConversation()
  const isVideoPossible = useItemsForTriage().some(
    ({ key, modalities }) => triageItemKeys.includes(key) && modalities?.includes('video'),
  )

  function bookTherapist() {
    track('therapy_redirection_from_prevention_article')
    navigation.navigate('BookingEntrypoint', { sessionType: TherapistBookingSessionType.Therapy })
  }
  function ask() {
    track('clinic_redirection_from_prevention_article', medicalTopic)
    startClinicConversation({ specialty: medicalSpecialty, topic: medicalTopic, triageItemKeys })
  }
  function openTeleconsultation() {
    track('teleconsultation_from_prevention_article')
    navigation.navigate('Telemedicine')
  }
  return (
    <VStack gap="$px8">
      {space && leadsToTherapists(space) && (
        <ServiceButton
          icon="VideoHeart"
          iconGradient="orange-to-purple"
          title={t('app:kivoClinicNavigation.body.therapy.therapy.title')}
          subtitle={t('app:kivoClinicNavigation.body.therapy.therapy.subtitle')}
          onPress={bookTherapist}
        />
      )}
      <ServiceButton
        icon="MedicalChat"
        iconGradient="orange-to-purple"
        title={space?.clinicCtaTitle || t('app:preventionArticleScreen.clinicCTA.title')}
        subtitle={t('app:preventionArticleScreen.clinicCTA.subtitle')}
        onPress={ask}
      />
      {isVideoPossible && (
        <ServiceButton
          icon="VideoCall"
          iconGradient="orange-to-purple"
          title={t('app:preventionArticleScreen.teleconsultationCTA.title')}
          subtitle={t('app:preventionArticleScreen.teleconsultationCTA.subtitle')}
          onPress={openTeleconsultation}
        />
      )}
    </VStack>
  )
}

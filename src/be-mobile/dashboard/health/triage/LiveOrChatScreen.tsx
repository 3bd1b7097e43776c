/*
 * Lets the member choose between a video session and a chat for the topic in the route. The
 * topic's entry in TOPICS decides which of them appear, which facts the chat card lists and
 * whether the emergency section mentions psychological support.
 */
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import { capitalizeFirst, VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useOpen, useT, type BeScreen, type BeT } from '../../../typed'
import { HealthServices } from '../consent/feature'
import { useShowWeValuePrivacyConsentNotice } from '../consent/notices'
import { ConsultationMethodBulletPoint, ConsultationMethodCard } from './ConsultationMethodCard'
import { conversationAbout, expertsOf, TOPICS, topicTitle, type HealthTopic } from './topics'
import { VideoChoices } from './VideoChoices'

const { Therapy, Consultation } = TherapistBookingSessionType

/**
 * The texts also serve as React keys on the card, so they have to differ from each other.
 */
function chatFacts(topic: HealthTopic, t: BeT) {
  const expertType = expertsOf(topic, t)
  const cost = t('app:healthTab.medicalChat.triage.chat.cost')
  // A topic without experts of its own gets the general doctor's facts, 4 in all. One with experts
  // gets 3, which name the type of expert.
  if (!expertType)
    return [
      cost,
      t('app:healthTab.medicalChat.triage.chat.doctorType'),
      t('app:healthTab.medicalChat.triage.chat.waitTime'),
      t('app:healthTab.medicalChat.triage.chat.doctorOnCall'),
    ]
  return [
    cost,
    capitalizeFirst(t('app:healthTab.medicalChat.triage.chat.expertDoctorType', { expertType })),
    t('app:healthTab.medicalChat.triage.chat.expertsWaitTime'),
  ]
}

export default function HealthTopicLiveOrChatSelector({ route }: BeScreen<'HealthTopicLiveOrChatSelector'>) {
  const key = route.params.topic
  const topic = TOPICS[key]
  // A topic may leave these out. The defaults turn a missing flag into false, which the filter
  // below removes. An undefined would get past it.
  const { proposeChat, proposeConsultation = false, proposeTherapy = false } = topic
  // Therapy comes before consultation. A topic that proposes only therapy gives first therapy and
  // false, then just therapy. One that proposes neither gives an empty list.
  const sessionTypes = [proposeTherapy && Therapy, proposeConsultation && Consultation].filter(
    (type) => type !== false,
  )
  const t = useT()
  const open = useOpen()
  // The notice is about video, so a topic that only proposes a chat passes false here.
  useShowWeValuePrivacyConsentNotice(HealthServices.VideoConsultation, proposeConsultation || proposeTherapy)

  return (
    <ScreenContainer
      title={topicTitle(key, t)}
      footerElement={
        // Also for whoever can only write, and may wait days for an answer.
        <EmergencySection
          psychologicalSupport={topic.specialty === MedicalConversationSpecialty.Psychology}
          onPress={open('EmergencyResources')}
        />
      }
    >
      <VStack gap="$px16">
        <VideoChoices sessionTypes={sessionTypes} />
        {proposeChat && (
          <ConsultationMethodCard
            icon="MedicalChat"
            heading={t('app:healthTab.medicalChat.triage.chat.title')}
            onPress={open('MedicalConversation', conversationAbout(key, t))}
          >
            {chatFacts(topic, t).map((text) => (
              <ConsultationMethodBulletPoint key={text} text={text} />
            ))}
          </ConsultationMethodCard>
        )}
      </VStack>
    </ScreenContainer>
  )
}

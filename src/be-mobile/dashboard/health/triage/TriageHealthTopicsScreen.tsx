import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { Button, HStack, ListItem, Screen, Text } from '@/design-system'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useOpen, useT } from '../../../typed'
import { offeredTopics, TOPICS, topicTitle } from './topics'

const EMERGENCY_NUMBER = '112'

export default function TriageHealthTopics() {
  const t = useT()
  const open = useOpen()
  const { data: capabilities } = useCapabilitiesQuery()
  return (
    <ScreenContainer
      title={t('app:healthTab.medicalChat.triage.title')}
      navProps={{ leftItem: <Screen.BackButton onPress={open('Health')} /> }}
      footerElement={<Emergency />}
    >
      {offeredTopics(capabilities).map((topic) => (
        <ListItem
          key={topic}
          size="md"
          decorProps={{ type: 'icon', visual: TOPICS[topic].visual, size: 'size32', color: 'grey800' }}
          title={topicTitle(topic, t)}
          onPress={open(
            'HealthTopicLiveOrChatSelector',
            { topic },
            { button: `medical_conversation_triage_${topic}` },
          )}
        />
      ))}
    </ScreenContainer>
  )
}

function Emergency() {
  const t = useT()
  const { trackEvent } = useTracking()

  function call() {
    trackEvent({ name: 'button_clicked', properties: { name: 'medical_conversation_triage_emergency' } })
    void dial(EMERGENCY_NUMBER)
  }

  return (
    <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap' }}>
      <Text weight="medium">{t('app:healthTab.medicalChat.triage.emergency.question')}</Text>
      <Button size="sm" variant="secondary" onPress={call}>
        {t('app:healthTab.medicalChat.triage.emergency.button')}
      </Button>
    </HStack>
  )
}

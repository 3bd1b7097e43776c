import { SourceAppId, type MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import { Button, Screen, Text, VStack } from '@/design-system'
import { useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { useT } from '../../typed'
import { getTimeToAnswer } from '../names'
import { useConversationSpecialtyAvailability } from '../useConversationSpecialtyAvailability'

interface Props {
  conversationSpecialty: MedicalConversationSpecialty
  onPress(): void
}

/** It shows only once the specialty is known to be open. */
export function ChatCTA({ conversationSpecialty, onPress }: Props) {
  const t = useT()
  const { country } = useCountry()
  // One team answers the conversations of every country, and the server knows its openings under this app.
  const { conversationSpecialtyAvailability } = useConversationSpecialtyAvailability({
    app: SourceAppId.KivoFr,
    specialty: conversationSpecialty,
  })
  if (!conversationSpecialtyAvailability?.isAvailable) return null

  return (
    <Screen.FixedActionArea>
      <VStack gap="$px8">
        <Button size="lg" onPress={onPress}>
          {t('medicalChat:hpProfile.actions.chat')}
        </Button>
        <Text size="size14" color="grey700" textAlign="center">
          {getTimeToAnswer({ conversationSpecialty, country }, t)}
        </Text>
      </VStack>
    </Screen.FixedActionArea>
  )
}

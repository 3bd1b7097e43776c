import { Button, Card, Text, VStack } from '@/design-system'
import { MedicalTeamPicture } from './MedicalTeamPicture'
import { useAssistantT } from './useAssistantT'

interface Props {
  localeForConversation: string
  onPress(): void
}

/** Follows the assistant's first message, and says that doctors check its answers. */
export function MedicalChatNuoPresentation({ localeForConversation, onPress }: Props) {
  const t = useAssistantT(localeForConversation)
  if (!t) return null
  return (
    <Card sx={{ width: '80%', alignSelf: 'center', marginTop: '$px16' }}>
      <VStack gap="$px8">
        <MedicalTeamPicture size="size32" />
        <Text size="size14" color="grey800" textAlign="center">
          {t('medicalChat:conversation.nuo.valueProposition.description')}
        </Text>
        <Button size="sm" variant="plain" onPress={onPress}>
          {t('medicalChat:conversation.nuo.valueProposition.button')}
        </Button>
      </VStack>
    </Card>
  )
}

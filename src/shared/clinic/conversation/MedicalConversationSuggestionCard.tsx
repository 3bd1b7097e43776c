import { useEffect } from 'react'
import { MedicalConversationPartSuggestionType } from '@/api-sdk/clinic/enums'
import { Box, Button, Emoji, Text } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'

const cards = [
  {
    type: MedicalConversationPartSuggestionType.OrientationCall,
    picture: 'EmojiconCheckHeart',
    texts: 'orientationCall',
  },
  {
    type: MedicalConversationPartSuggestionType.TherapySession,
    picture: 'EmojiconBeatingHeart',
    texts: 'therapySession',
  },
  {
    type: MedicalConversationPartSuggestionType.VideoConsultation,
    picture: 'EmojiconPhoneTelemed',
    texts: 'videoConsultation',
  },
  {
    type: MedicalConversationPartSuggestionType.VideoConsultationLivi,
    picture: 'EmojiconPhoneTelemed',
    texts: 'videoConsultationLivi',
  },
] as const

interface Props {
  medicalConversationPartId: string
  suggestionType: string
  /** Without it the card has no button. */
  onPress?(): void
}

/** What a professional proposes, under their message. */
export function MedicalConversationSuggestionCard({
  medicalConversationPartId,
  suggestionType,
  onPress,
}: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const card = cards.find(({ type }) => type === suggestionType)
  useEffect(() => {
    if (!card) Logger.error('HP suggestion not found', { suggestionType })
  }, [card, suggestionType])
  if (!card) return null

  function press() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: `suggestion_${suggestionType}`, content: medicalConversationPartId },
    })
    trackEvent({
      name: 'medical_conversation_suggestion_clicked',
      properties: {
        suggestion_type: suggestionType,
        medical_conversation_part_id: medicalConversationPartId,
      },
    })
    onPress?.()
  }

  return (
    <Box
      sx={{
        marginRight: 36,
        borderWidth: 1,
        borderColor: 'grey100',
        borderRadius: '$px16',
        overflow: 'hidden',
      }}
    >
      <Box sx={{ alignItems: 'center', paddingVertical: '$px24', backgroundColor: 'action50' }}>
        <Emoji visual={card.picture} size={64} />
      </Box>
      <Box sx={{ padding: '$px16' }}>
        <Text size="size16" weight="medium" textAlign="center">
          {t(`medicalChat:conversation.hpSuggestion.${card.texts}.title`)}
        </Text>
        <Text size="size14" color="grey700" textAlign="center">
          {t(`medicalChat:conversation.hpSuggestion.${card.texts}.subtitle`)}
        </Text>
        {onPress && (
          <Button size="sm" variant="secondary" onPress={press} sx={{ marginTop: '$px20' }}>
            {t(`medicalChat:conversation.hpSuggestion.${card.texts}.button`)}
          </Button>
        )}
      </Box>
    </Box>
  )
}

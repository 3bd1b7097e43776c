/*
 * Draws the rating card with one button for each face and reports a choice to `onChoice` with the
 * message's `_id`. Closing goes through the send guard: `close` tracks the click, deletes the
 * message on the server and returns `DONE`, after which the card draws nothing. A choice changes
 * nothing in the card itself; what follows is up to the caller.
 */
import { useMedicalConversationPartDelete } from '@/api-sdk/clinic/conversations'
import { Card, Emoji, HStack, IconButton, PressArea, Text } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { FACES } from '../rating/faces'
import { useT } from '../typed'
import type { ChatMessage } from './ChatMessage'
import type { MessageActions } from './listProps'

interface Props {
  message: ChatMessage
  onChoice: MessageActions['onSurveyChoiceClick']
}

/** Asks how the closed conversation went. Closing the card deletes it for good. */
export function GiveFeedbackMessage({ message, onChoice }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const deletion = useMedicalConversationPartDelete({
    onError: (error) => tellFailure(error, t.error(error) ?? ''),
  })
  const { guard, isSending, isDone } = useSendGuard()
  // Labels and faces are paired by position, so the translated list must keep the order of
  // `FACES`. The rating is that position too, counted from zero: the third face calls `onChoice`
  // with 2.
  const labels = t.list('medicalChat:conversation.ratingFaces')

  async function close() {
    trackEvent({ name: 'button_clicked', properties: { name: 'delete_rating_part', content: message._id } })
    // A failed deletion rejects here, so `DONE` is not returned and the card stays, while
    // `onError` above tells the member.
    await deletion.mutateAsync({ medicalConversationPartId: message._id })
    return DONE
  }

  // The card hides itself by its own state and need not wait for a list without this message.
  if (isDone) return null
  return (
    <Card>
      <HStack gap="$px8" sx={{ alignItems: 'center', marginBottom: '$px12' }}>
        <Text role="heading" aria-level={2} weight="medium" sx={{ flex: 1 }}>
          {message.text}
        </Text>
        <IconButton
          visual="Close"
          variant="secondary"
          size="sm"
          accessibilityLabel={t('medicalChat:conversation.dismissRating')}
          progress={isSending}
          onPress={() => guard(close)}
        />
      </HStack>
      <HStack gap="$px8">
        {FACES.map((face, rating) => (
          <PressArea
            key={face}
            aria-label={labels[rating]}
            sx={pill}
            onPress={() => onChoice(rating, message._id)}
          >
            <Emoji visual={face} size={28} />
          </PressArea>
        ))}
      </HStack>
    </Card>
  )
}

const pill = {
  flex: 1,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: '$px16',
  backgroundColor: 'grey50',
  pressStyle: { backgroundColor: 'action100' },
} as const

import { useEffect, useState, type RefObject } from 'react'
import { Keyboard } from 'react-native'
import { useCallNuoMutation, type EncryptedMessageForAi } from '@/api-sdk/clinic/assistant'
import { Button, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../typed'
import { useAssistantT } from './useAssistantT'

interface Props {
  medicalConversationId: string
  /** Gives nothing when the member refuses the consent: no answer leaves then. */
  getEncryptedMessagesForAi(continueWithNuo: boolean): Promise<EncryptedMessageForAi[] | undefined>
  localeForConversation: string
  /** What the member is typing. */
  unsentRef: RefObject<string>
  /** Called at the press, before the buttons go. */
  onChosen(): void
}

export function ContinueWithNuoButtons(props: Props) {
  const { medicalConversationId, getEncryptedMessagesForAi, localeForConversation, unsentRef, onChosen } =
    props
  const t = useT()
  const inConversation = useAssistantT(localeForConversation)
  const { mutateAsync: callNuo } = useCallNuoMutation()
  const { guard, isSending } = useSendGuard()
  const [choice, setChoice] = useState<boolean>()

  // The assistant may answer while the member is still writing, and goes on writing then.
  useEffect(() => {
    if (!unsentRef.current.trim()) Keyboard.dismiss()
  }, [unsentRef])

  async function answer(continueWithNuo: boolean, continueWithNuoText: string) {
    setChoice(continueWithNuo)
    onChosen()
    try {
      const messages = await getEncryptedMessagesForAi(continueWithNuo)
      if (messages) await callNuo({ medicalConversationId, messages, continueWithNuo, continueWithNuoText })
    } catch (error) {
      Logger.error('Failed to continue or not with Nuo', { error, continueWithNuo })
      tellFailure(error, t('medicalChat:conversation.continueWithNuo.error'))
    }
  }

  const button = (continueWithNuo: boolean, label: string) => (
    <Button
      size="md"
      variant="secondary"
      progress={isSending && choice === continueWithNuo}
      onPress={() => guard(() => answer(continueWithNuo, label))}
    >
      {label}
    </Button>
  )

  if (!inConversation) return null
  return (
    <VStack gap="$px8" sx={{ marginTop: '$px16' }}>
      {button(true, inConversation('medicalChat:conversation.continueWithNuo.yes'))}
      {button(false, inConversation('medicalChat:conversation.continueWithNuo.no'))}
    </VStack>
  )
}

import { useRef, useState } from 'react'
import { Platform } from 'react-native'
import { HStack, Icon, PressArea, type TextFieldHandle } from '@/design-system'
import { Composer } from '@/shared/common-mobile/chat/Composer'
import { useT } from '../../typed'
import { sendMessage, useAIExercise } from './aiExerciseService'

/** What is typed lives here alone, so that a key draws nothing else. */
export function MessageInput() {
  const t = useT()
  const field = useRef<TextFieldHandle>(null)
  const [text, setText] = useState('')
  const isTyping = useAIExercise((state) => state.isTyping)
  const canSend = text !== '' && !isTyping

  function send() {
    if (!sendMessage(text)) return
    setText('')
    // A browser has moved the focus to the button, which is disabled now.
    if (Platform.OS === 'web') field.current?.focus()
  }

  return (
    <HStack gap="$px8" sx={{ alignItems: 'flex-end' }}>
      <Composer
        ref={field}
        text={text}
        placeholder={t('aiExercise:conversation.inputPlaceholder')}
        onTextChanged={setText}
      />
      <PressArea
        aria-label={t('aiExercise:conversation.send')}
        disabled={!canSend}
        onPress={send}
        sx={{
          width: 44,
          height: 44,
          marginBottom: 2,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: '$px16',
          backgroundColor: canSend ? 'yellow300' : 'grey100',
          pressStyle: { opacity: 0.5 },
        }}
      >
        <Icon visual="ArrowUp" size="size32" color={canSend ? 'grey900' : 'grey400'} />
      </PressArea>
    </HStack>
  )
}

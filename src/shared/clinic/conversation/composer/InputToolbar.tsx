import { useRef } from 'react'
import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  Box,
  Icon,
  IconButton,
  PressArea,
  Text,
  useKeepToastsAbove,
  type Sx,
  type TextFieldHandle,
} from '@/design-system'
import type { SuggestedGoal } from '../../routes'
import { useT } from '../../typed'
import { Composer, type ComposerProps } from '@/shared/common-mobile/chat/Composer'
import { MedicalChatSuggestions } from './MedicalChatSuggestions'

export interface InputToolbarProps extends Omit<ComposerProps, 'ref'> {
  /** The first message is creating the conversation. */
  isSending: boolean
  suggestions?: SuggestedGoal[]
  /** What became of the words in the field. */
  notice?: string
  onCameraPress(): void
  onSend(text: string): void
}

/** The margin centres it on a field of one line. */
const square: Sx = { width: 44, height: 44, marginBottom: 2, borderRadius: '$px16' }

export function InputToolbar({
  isSending,
  suggestions,
  notice,
  onCameraPress,
  onSend,
  ...composer
}: InputToolbarProps) {
  const t = useT()
  const field = useRef<TextFieldHandle>(null)
  const { bottom } = useSafeAreaInsets()
  const keepToastsAbove = useKeepToastsAbove()
  const text = composer.text.trim()

  function send() {
    // A browser has moved the focus to the button, which is about to be disabled.
    if (Platform.OS === 'web') field.current?.focus()
    onSend(text)
  }

  return (
    <Box onLayout={keepToastsAbove} sx={{ borderTopWidth: 1, borderColor: 'grey100', paddingBottom: bottom }}>
      {suggestions?.length ? (
        <MedicalChatSuggestions suggestions={suggestions} setMessage={composer.onTextChanged} />
      ) : null}
      {notice && (
        <Text role="alert" color="grey800" sx={{ paddingHorizontal: '$px16', paddingTop: '$px8' }}>
          {notice}
        </Text>
      )}
      <Box
        sx={{
          flexDirection: 'row',
          alignItems: 'flex-end',
          gap: '$px8',
          paddingVertical: '$px8',
          paddingLeft: 10,
          paddingRight: '$px16',
        }}
      >
        <PressArea
          aria-label={t('medicalChat:conversation.composer.attach')}
          disabled={isSending}
          onPress={onCameraPress}
          sx={{ ...square, alignItems: 'center', justifyContent: 'center', pressStyle: { opacity: 0.5 } }}
        >
          <Icon visual="Camera" size="size32" color={isSending ? 'grey400' : 'action500'} />
        </PressArea>
        <Composer {...composer} ref={field} />
        <IconButton
          visual="ArrowUp"
          accessibilityLabel={t('medicalChat:conversation.composer.send')}
          disabled={isSending || !text}
          onPress={send}
          sx={square}
        />
      </Box>
    </Box>
  )
}

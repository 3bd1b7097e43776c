import { useState, type ComponentType } from 'react'
import { Alert, ANext, Box, Button, ListItem, Screen, TextArea, TextInput, VStack } from '@/design-system'
import { useCountry } from '../country/CountryProvider'
import { AttachmentPicker } from './AttachmentPicker'
import { MessageSent } from './MessageSent'
import { useT } from './typed'
import { useContactForm, type ContactFormOptions } from './useContactForm'
import { VoiceMessageRecorder } from './VoiceMessageRecorder'

interface Props extends ContactFormOptions {
  preventDocumentUpload?: boolean
  /** For members only. */
  voiceMessageEnabled?: boolean
  /** Offered when the message could not be sent. */
  displayIntercomChat?: (draft: string) => void
  CareOverloadMessageQuery?: ComponentType
  onClose(): void
}

const TEXTS = 'commonMobile:asyncContactForm'

export function AsyncContactForm(props: Props) {
  const { user, preventDocumentUpload, voiceMessageEnabled, displayIntercomChat, CareOverloadMessageQuery } =
    props
  const t = useT()
  const { country, intercomCountry } = useCountry()
  const { field, attachments, attach, detach, voice, status, error, sendMessage } = useContactForm(props)
  const [isPicking, setIsPicking] = useState(false)

  if (status === 'sent') return <MessageSent onClose={props.onClose} />

  const isSending = status === 'sending'
  const isRecording = voice.state === 'recording' || voice.state === 'preparing'
  const message = field('message', t(`${TEXTS}.messageMissing`))
  const offersChat = error === 'errorRetry' && displayIntercomChat && country === intercomCountry

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t(`${TEXTS}.title`)} leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        <Screen.Title title={t(`${TEXTS}.title`)} subtitle={t(`${TEXTS}.subtitle`)} />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {CareOverloadMessageQuery && <CareOverloadMessageQuery />}
          {!user && (
            <>
              <TextInput
                label={t(`${TEXTS}.email`)}
                inputMode="email"
                autoComplete="email"
                autoCapitalize="none"
                autoCorrect={false}
                {...field('email', t(`${TEXTS}.emailInputInvalid`))}
              />
              <TextInput label={t(`${TEXTS}.subject`)} {...field('subject', t(`${TEXTS}.subjectMissing`))} />
            </>
          )}
          <TextArea label={t(`${TEXTS}.message`)} minHeight={160} {...message} />
          {user && voiceMessageEnabled && <VoiceMessageRecorder voice={voice} disabled={isSending} />}
          {!preventDocumentUpload && (
            <Button
              variant="secondary"
              icon="Paperclip"
              progress={status === 'attaching'}
              disabled={isSending || isRecording}
              onPress={() => setIsPicking(true)}
            >
              {t(`${TEXTS}.attach`)}
            </Button>
          )}
          {attachments.length > 0 && (
            <Box>
              {attachments.map((file) => (
                <ListItem
                  key={file.uri}
                  title={file.name}
                  decorProps={{ type: 'icon', visual: 'Document', variant: 'action' }}
                  optionProps={{
                    type: 'icon_button',
                    visual: 'Trash',
                    variant: 'danger-secondary',
                    accessibilityLabel: t(`${TEXTS}.detach`, { name: file.name }),
                    disabled: isSending,
                    onPress: () => detach(file),
                  }}
                />
              ))}
            </Box>
          )}
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea>
        {error && (
          <Box sx={{ marginBottom: '$px12' }}>
            <Alert
              variant="negative"
              description={
                <>
                  {t(`${TEXTS}.${error}`)}{' '}
                  {offersChat && (
                    <ANext onPress={() => displayIntercomChat(message.value)}>
                      {t(`${TEXTS}.errorRetryOrChat`)}
                    </ANext>
                  )}
                </>
              }
            />
          </Box>
        )}
        <Button
          size="lg"
          progress={isSending}
          disabled={isRecording || status === 'attaching'}
          onPress={sendMessage}
        >
          {t(`${TEXTS}.send`)}
        </Button>
      </Screen.FixedActionArea>
      {isPicking && <AttachmentPicker onPicked={attach} onClose={() => setIsPicking(false)} />}
    </Screen.Container>
  )
}

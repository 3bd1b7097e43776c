import { useState, type ComponentType, type ReactNode } from 'react'
import { Alert, ANext, Box, Button, ListItem, Screen, TextArea, TextInput, VStack } from '@/design-system'
import { DONE } from '@/foundation/useSendGuard'
import { isEmailValid } from '@/foundation/validation'
import { useCountry } from '../country/CountryProvider'
import { useForm } from '../forms/useForm'
import { useIsUnfinished } from '../navigation/unfinished'
import { AttachmentPicker } from '../papers/choosing/AttachmentPicker'
import { UnsentMessages } from './UnsentMessages'
import { MessageSent } from './MessageSent'
import { useT } from './typed'
import { useSupportMessage, type Sender } from './useSupportMessage'
import { VoiceMessageRecorder } from './VoiceMessageRecorder'

interface Props extends Sender {
  initialMessage?: string | null
  preventDocumentUpload?: boolean
  /** For members only. */
  voiceMessageEnabled?: boolean
  /** Offered when the message could not be sent. */
  displayIntercomChat?: (draft: string) => void
  /** Stands above the fields. */
  Notice?: ComponentType
  /** The back button, unless given. */
  leftItem?: ReactNode
  onClose(): void
}

const TEXTS = 'commonMobile:asyncContactForm'

export function AsyncContactForm(props: Props) {
  const { user, preventDocumentUpload, voiceMessageEnabled, displayIntercomChat, Notice } = props
  const t = useT()
  const { country, intercomCountry } = useCountry()
  const { attachments, attach, detach, isAttaching, voice, error, send } = useSupportMessage(props)
  const isRecording = voice.state === 'recording' || voice.state === 'preparing'
  const prepared = (props.initialMessage ?? '').trim()
  /** "I have a question:" doesn't say which. */
  const isUnfinished = (message: string) => !message || (message === prepared && message.endsWith(':'))
  const form = useForm({
    initialValues: { email: '', subject: '', message: props.initialMessage ?? '' },
    rules: {
      email: (email) => !user && !isEmailValid(email.trim()) && t(`${TEXTS}.emailInputInvalid`),
      subject: (subject) => !user && !subject.trim() && t(`${TEXTS}.subjectMissing`),
      message: (message) =>
        isUnfinished(message.trim()) && !voice.recording && !isRecording && t(`${TEXTS}.messageMissing`),
    },
    disabled: isRecording || isAttaching,
    onSubmit: async ({ email, subject, message }) =>
      (await send({ email: email.trim(), subject: subject.trim(), message: message.trim() })) && DONE,
  })
  const [isPicking, setIsPicking] = useState(false)
  const hasWritten = form.values.message.trim() !== prepared
  const holdsWork = hasWritten || attachments.length > 0 || isRecording || Boolean(voice.recording)
  useIsUnfinished(holdsWork, form)

  if (form.isDone) return <MessageSent onClose={props.onClose} />

  const { isSending } = form
  const offersChat = error === 'errorRetry' && displayIntercomChat && country === intercomCountry

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t(`${TEXTS}.title`)} leftItem={props.leftItem ?? <Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        <Screen.Title
          title={t(`${TEXTS}.title`)}
          // The mailbox may have gone with a job, or belong to the relative whose phone this is.
          subtitle={user?.email ? t(`${TEXTS}.answersTo`, { email: user.email }) : t(`${TEXTS}.subtitle`)}
        />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {Notice && <Notice />}
          <UnsentMessages userId={user?.id} />
          {!user && (
            <>
              <TextInput
                label={t(`${TEXTS}.email`)}
                inputMode="email"
                autoComplete="email"
                autoCapitalize="none"
                autoCorrect={false}
                {...form.text('email')}
              />
              <TextInput label={t(`${TEXTS}.subject`)} {...form.text('subject')} />
            </>
          )}
          <TextArea label={t(`${TEXTS}.message`)} minHeight={160} {...form.field('message')} />
          {user && voiceMessageEnabled && <VoiceMessageRecorder voice={voice} disabled={isSending} />}
          {!preventDocumentUpload && (
            <Button
              variant="secondary"
              icon="Paperclip"
              progress={isAttaching}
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
                  key={file.fileUri}
                  title={file.fileName}
                  decorProps={{ type: 'icon', visual: 'Document', variant: 'action' }}
                  optionProps={{
                    type: 'icon_button',
                    visual: 'Trash',
                    variant: 'danger-secondary',
                    accessibilityLabel: t(`${TEXTS}.detach`, { name: file.fileName }),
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
                    <ANext onPress={() => displayIntercomChat(form.values.message)}>
                      {t(`${TEXTS}.errorRetryOrChat`)}
                    </ANext>
                  )}
                </>
              }
            />
          </Box>
        )}
        <Button size="lg" progress={isSending} disabled={isRecording || isAttaching} onPress={form.submit}>
          {t(`${TEXTS}.send`)}
        </Button>
      </Screen.FixedActionArea>
      {isPicking && <AttachmentPicker onPicked={attach} onClose={() => setIsPicking(false)} />}
    </Screen.Container>
  )
}

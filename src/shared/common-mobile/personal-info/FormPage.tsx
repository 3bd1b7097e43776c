import { useEffect, useRef, type ReactNode } from 'react'
import { Button, VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { SendFailure } from '../forms/failures'
import type { Form } from '../forms/useForm'
import { StepPage } from '../screens/StepPage'
import { useT } from './typed'

interface Props {
  title: string
  form: Pick<Form<object>, 'values' | 'isValid' | 'isSending' | 'failure' | 'submit'>
  /** False while there is nothing new to send. */
  isSaveWanted: boolean
  /** Also called when a save that seemed to fail turns out to be stored. */
  onSaved?(): void
  /** In place of the general words for a failed save. */
  failureMessage?: string
  children: ReactNode
}

/** The page around the fields of a profile form. After a failure the same values can be sent again. */
export function FormPage({ title, form, isSaveWanted, onSaved, failureMessage, children }: Props) {
  const t = useT()
  useLostAnswer({ form, isSaveWanted, onSaved })
  const saveButton = (
    <Button
      size="lg"
      disabled={!form.isValid || !isSaveWanted}
      progress={form.isSending}
      onPress={form.submit}
    >
      {t('userProfile:profile.personalInfo.update.save')}
    </Button>
  )
  return (
    <StepPage title={title} footer={saveButton}>
      <VStack gap="$px16">
        {children}
        <SendFailure failure={form.failure}>{failureMessage ?? t('app:errorGeneric')}</SendFailure>
      </VStack>
    </StepPage>
  )
}

/** When the reloaded record holds just what was sent, the save went through and only its answer was lost. */
function useLostAnswer({ form, isSaveWanted, onSaved }: Pick<Props, 'form' | 'isSaveWanted' | 'onSaved'>) {
  const sent = useRef('')
  const typed = JSON.stringify(form.values)
  const hasFailed = Boolean(form.failure)
  const latest = useLatest(onSaved)
  useEffect(() => {
    if (form.isSending) sent.current = typed
  }, [form.isSending, typed])
  useEffect(() => {
    if (hasFailed && !isSaveWanted && sent.current === typed) latest.current?.()
  }, [typed, hasFailed, isSaveWanted, latest])
}

import type { ReactNode } from 'react'
import { Box, Button, Text, VStack } from '@/design-system'
import type { Form } from '../forms/useForm'
import { StepPage } from '../screens/StepPage'
import { useT } from './typed'

interface Props {
  title: string
  form: Pick<Form<object>, 'isValid' | 'isSending' | 'failure' | 'submit'>
  /** False while there is nothing new to send. */
  isSaveWanted: boolean
  /** In place of the general words for a failed save. */
  failureMessage?: string
  children: ReactNode
}

/** The page around the fields of a profile form. After a failure the same values can be sent again. */
export function FormPage({ title, form, isSaveWanted, failureMessage, children }: Props) {
  const t = useT()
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
        {form.failure ? (
          <Box role="alert">
            <Text color="negative700">{failureMessage ?? t('app:errorGeneric')}</Text>
          </Box>
        ) : null}
      </VStack>
    </StepPage>
  )
}

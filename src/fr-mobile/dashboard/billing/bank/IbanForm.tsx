import type { ReactNode } from 'react'
import { Alert, Button, Text, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../identity/apiErrors'
import { useOpen, useT } from '../../../typed'
import { endOfIban, ibanError } from './iban'
import { IbanTextInput } from './IbanTextInput'

interface Props {
  title: string
  paragraph: string
  /** Only its end shows. */
  currentIban?: string
  /** The present account may be entered again, to sign for it. */
  acceptsCurrent?: boolean
  /** A warning above the field. */
  notice?: string
  buttonLabel: string
  /** At the right end of the bar. */
  rightItem?: ReactNode
  /** Runs inside `useSendGuard`. */
  onSubmit(iban: string): unknown
}

/** The page on which one account is replaced by another. */
export function IbanForm(props: Props) {
  const { title, paragraph, currentIban, acceptsCurrent, notice, buttonLabel, rightItem, onSubmit } = props
  const t = useT()
  const open = useOpen()
  const form = useForm({
    initialValues: { iban: '' },
    rules: {
      iban(iban) {
        const error = ibanError(iban, acceptsCurrent ? undefined : currentIban)
        return error ? t(error) : !iban
      },
    },
    onSubmit: ({ iban }) => onSubmit(iban),
  })

  return (
    <StepPage
      title={title}
      emoji="💰"
      rightItem={rightItem}
      footer={
        <Button size="lg" disabled={!form.values.iban} progress={form.isSending} onPress={form.submit}>
          {buttonLabel}
        </Button>
      }
    >
      <VStack gap="$px16">
        <Text>{paragraph}</Text>
        {notice ? <Alert variant="warning" highContrast description={notice} /> : null}
        {currentIban ? (
          <Text color="grey700">{t('app:formIban.current', { end: endOfIban(currentIban) })}</Text>
        ) : null}
        <IbanTextInput
          {...form.text('iban')}
          label={t('app:formIban.inputLabel')}
          helpText={t('app:formIban.help')}
          onHelpTextPress={open('IBANInfoModal')}
        />
        <SendFailure failure={form.failure}>{getErrorMessage(form.failure, t)}</SendFailure>
      </VStack>
    </StepPage>
  )
}

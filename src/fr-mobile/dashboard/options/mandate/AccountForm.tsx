import { useState } from 'react'
import { Button, RadioInput, Text, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../identity/apiErrors'
import { formatObfuscatedIban } from '../../../identity/masks'
import { useMandate, type DebitedAccount } from '../../../signing/useMandate'
import { useT } from '../../../typed'
import { ibanError } from '../../billing/bank/iban'
import { IbanTextInput } from '../../billing/bank/IbanTextInput'

const TEXTS = 'app:subscribeOptionIban'

interface Props {
  navTitle: string
  currentAccount: DebitedAccount | null
  /** Runs inside `useSendGuard`. */
  onChosen(account: DebitedAccount): Promise<void>
}

/** The account that pays the option: the one that is debited already, or another. */
export function AccountForm({ navTitle, currentAccount, onChosen }: Props) {
  const t = useT()
  const { saveAccount } = useMandate()
  // An account is on file before its mandate is signed. The question mustn't change when the form comes back.
  const [known] = useState(currentAccount)

  const form = useForm({
    initialValues: { isOther: !known, iban: '' },
    rules: {
      iban(iban, { isOther }) {
        const error = isOther && ibanError(iban)
        return error ? t(error) : isOther && !iban
      },
    },
    onSubmit: async ({ isOther, iban }) => onChosen(known && !isOther ? known : await saveAccount(iban)),
  })
  const { isOther, iban } = form.values

  return (
    <StepPage
      navTitle={navTitle}
      title={t(`${TEXTS}.title`)}
      footer={
        <Button size="lg" disabled={isOther && !iban} progress={form.isSending} onPress={form.submit}>
          {t(`${TEXTS}.cta`)}
        </Button>
      }
    >
      <VStack gap="$px16">
        <Text color="grey800">{t(`${TEXTS}.paragraph`)}</Text>
        {known && (
          <VStack role="radiogroup" aria-label={t(`${TEXTS}.title`)} gap="$px12">
            {[false, true].map((isThisOther) => (
              <RadioInput
                key={String(isThisOther)}
                label={isThisOther ? t(`${TEXTS}.other`) : formatObfuscatedIban(known.iban)}
                checked={isOther === isThisOther}
                onPress={() => form.set({ isOther: isThisOther })}
              />
            ))}
          </VStack>
        )}
        {isOther && <IbanTextInput {...form.text('iban')} label={t('app:formIban.inputLabel')} />}
        <SendFailure failure={form.failure}>{getErrorMessage(form.failure, t)}</SendFailure>
      </VStack>
    </StepPage>
  )
}

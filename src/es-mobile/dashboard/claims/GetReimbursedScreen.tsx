import { isSameId, SessionEndedError } from '@/api-sdk/core'
import { useCreateReimbursementRequestMutation, useIbanQuery } from '@/api-sdk/es/claims'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { Button, showToast } from '@/design-system'
import { withFileName } from '@/shared/common-mobile/papers/choosing/withFileName'
import { startPicking } from '@/shared/common-mobile/papers/choosing/pages/picking'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { FormRow } from '../../screens/FormRow'
import { IntercomHelpIcon } from '../../support/IntercomHelpIcon'
import { useT, type EsScreen } from '../../typed'
import { useClaim } from './context'
import { documentsFor, type ReimbursementDocumentType } from './steps'

export default function GetReimbursedScreen({ navigation, route }: EsScreen<'GetReimbursed'>) {
  const { specialty, dependentId } = route.params
  const t = useT()
  const { documents, setDocument, reset } = useClaim()
  const { data: family = [] } = useUserDependentsQuery()
  const account = useIbanQuery()
  const { mutateAsync: createReimbursementRequest } = useCreateReimbursementRequestMutation()
  const { guard, isSending } = useSendGuard()
  const isMounted = useIsMounted()
  const types = documentsFor(specialty)
  const person = family.length > 1 ? family.find(({ user }) => isSameId(user.id, dependentId)) : undefined

  function pick(type: ReimbursementDocumentType) {
    const picking = { titleOverride: t(`app:postCare.upload.${type}.title`), imagesOnly: true }
    navigation.navigate(...startPicking(picking, (file) => setDocument(type, withFileName(file, type))))
  }

  /** Only the server's word that there is none holds a claim up. */
  async function lacksIban() {
    const { data, isError } = account.isLoading ? await account.refetch({ cancelRefetch: false }) : account
    return !!data && !isError && !data.iban
  }

  async function send() {
    if (await lacksIban()) return navigation.isFocused() && navigation.navigate('RequestIban')
    try {
      await createReimbursementRequest({ ...documents, specialtyName: specialty.name, dependentId })
    } catch (error) {
      if (error instanceof SessionEndedError) return undefined
      Logger.error('Could not send the reimbursement request', { error })
      return showToast({ variant: 'negative', message: t('app:errorGeneric') })
    }
    if (isMounted.current) navigation.reset({ routes: [{ name: 'GetReimbursedSuccess' }] })
    else {
      // The member went back while it was on its way, and mustn't send it again.
      reset()
      showToast({ variant: 'positive', message: t('app:postCare.success.title') })
    }
    return DONE
  }

  return (
    <StepPage
      navTitle={t(`app:postCare.reimbursementSpecialty.specialties.${specialty.key}`)}
      title={t('app:postCare.getReimbursed.title')}
      subtitle={person?.user.firstName ?? undefined}
      rightItem={<IntercomHelpIcon />}
      footer={
        <Button
          size="lg"
          disabled={!types.every((type) => documents[type])}
          progress={isSending}
          onPress={() => guard(send)}
        >
          {t('app:postCare.getReimbursed.send')}
        </Button>
      }
    >
      {types.map((type) => (
        <FormRow
          key={type}
          title={t(`app:postCare.getReimbursed.${type}`)}
          emoji="EmojiconDoc"
          answer={documents[type]?.fileName}
          hint={t('app:postCare.getReimbursed.add')}
          disabled={isSending}
          onPress={() => pick(type)}
        />
      ))}
    </StepPage>
  )
}

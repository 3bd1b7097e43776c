import { Fragment, useState } from 'react'
import { isSameId } from '@/api-sdk/core'
import { createReimbursementRequest, useIbanQuery } from '@/api-sdk/es/claims'
import { useUserDependentsQuery, type EsDependent } from '@/api-sdk/es/family'
import { Alert, Button, showToast } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { AddPageButton } from '@/shared/common-mobile/papers/choosing/pages/AddPageButton'
import { startPicking } from '@/shared/common-mobile/papers/choosing/pages/picking'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useAfterLeaving } from '@/shared/common-mobile/papers/sending/useAfterLeaving'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { firstNameIn } from '../../member/firstNamesOf'
import { requestQueue } from '../../member/requests'
import { FormRow } from '../../screens/FormRow'
import { IntercomHelpIcon } from '../../support/IntercomHelpIcon'
import { useDisplayIntercom } from '../../support/useDisplayIntercom'
import { useT, type EsScreen } from '../../typed'
import { useClaim } from './context'
import type { ReimbursementSpecialtyEntry } from './specialties'
import { documentsFor, isNeeded, type ReimbursementDocumentType } from './steps'

/** The first session's clinic often keeps the prescription, and a pharmacy's is on no paper. */
function hintFor(type: ReimbursementDocumentType, specialty: ReimbursementSpecialtyEntry) {
  if (!isNeeded(type, specialty)) return 'addIfAny'
  return type === 'invoice' ? 'addInvoice' : 'addPrescription'
}

export default function GetReimbursedScreen({ navigation, route }: EsScreen<'GetReimbursed'>) {
  const { specialty, dependentId } = route.params
  const t = useT()
  const { displayIntercomComposer } = useDisplayIntercom()
  const { slot, documents, setDocument, forgetSent } = useClaim(dependentId)
  const family = useUserDependentsQuery()
  const account = useIbanQuery()
  const requests = useRequests(requestQueue)
  const { onQueued, tellFailure } = useAfterLeaving(requestQueue)
  const { guard, isSending, failure } = useSendGuard()
  const isMounted = useIsMounted()
  const [queued, setQueued] = useState<typeof documents>()
  const [wasAskedForIban, setWasAskedForIban] = useState(false)
  // What the queue holds is kept, with the list of claims. A paper that was changed after a failure isn't.
  useIsUnfinished(Object.keys(documents).length > 0 && documents !== queued)
  const types = documentsFor(specialty)
  const name = t(`app:postCare.reimbursementSpecialty.specialties.${specialty.key}`)
  if (!family.data) return <PendingPage queries={[family]} />

  const isPatient = ({ user }: EsDependent) => isSameId(user.id, dependentId)
  const person = family.data.find(isPatient)?.user.firstName ?? undefined

  function pick(type: ReimbursementDocumentType, previousPages?: LocalFile[]) {
    const picking = { titleOverride: t(`app:postCare.upload.${type}.title`), defaultName: type }
    navigation.navigate(...startPicking(picking, (file) => setDocument(type, file), previousPages))
  }

  /** Only the server's word that there is none holds a claim up, and only once. The list of claims asks for it later. */
  const lacksIban = account.data !== undefined && !account.data.iban

  async function send() {
    if (lacksIban && !wasAskedForIban) {
      setWasAskedForIban(true)
      return navigation.navigate('RequestIban')
    }
    try {
      const claim = createReimbursementRequest({ ...documents, specialtyName: specialty.name, dependentId })
      const subject = person ?? String(dependentId)
      await requests.send(
        { ...claim, kind: 'claim', subject, slot },
        {
          onQueued(entry) {
            onQueued(entry)
            setQueued(documents)
          },
        },
      )
    } catch (error) {
      Logger.error('Could not send the reimbursement request', { error })
      const what = [name, person].filter(Boolean).join(' · ')
      // Once it is sent from the queue, the flow mustn't offer it again.
      if (!isMounted.current && tellFailure(what, error)) forgetSent()
      throw error
    }
    if (!navigation.isFocused()) {
      // The member may have gone back while it was on its way, and mustn't send it again.
      forgetSent()
      showToast({ variant: 'positive', message: t('app:postCare.success.title') })
    }
    navigation.reset({ routes: [{ name: 'GetReimbursedSuccess' }] })
  }

  return (
    <StepPage
      navTitle={name}
      title={t('app:postCare.getReimbursed.title')}
      subtitle={family.data.length > 1 ? firstNameIn(family.data, isPatient) : undefined}
      rightItem={<IntercomHelpIcon />}
      footer={
        <>
          {/* "Send" has led to the account, and whoever is back from there could take the claim for sent. */}
          {wasAskedForIban && account.data?.iban && !failure ? (
            <Alert isAnswer variant="informative" description={t('app:postCare.getReimbursed.ibanSaved')} />
          ) : null}
          <SendFailure failure={failure}>{t('app:errorGeneric')}</SendFailure>
          <Button
            size="lg"
            disabled={types.some((type) => isNeeded(type, specialty) && !documents[type])}
            progress={isSending}
            onPress={() => guard(send)}
          >
            {t('app:postCare.getReimbursed.send')}
          </Button>
        </>
      }
    >
      {types.map((type) => {
        const file = documents[type]
        const hint = hintFor(type, specialty)
        return (
          <Fragment key={type}>
            <FormRow
              title={t(`app:postCare.getReimbursed.${type}`)}
              emoji="EmojiconDoc"
              answer={file?.fileName}
              hint={t(`app:postCare.getReimbursed.${hint}`)}
              disabled={isSending}
              onPress={() => pick(type)}
            />
            {file && <AddPageButton disabled={isSending} onPress={() => pick(type, [file])} />}
            {!file && hint === 'addPrescription' && (
              <InlineLink onPress={() => displayIntercomComposer()}>
                {t('app:postCare.getReimbursed.noPrescription')}
              </InlineLink>
            )}
          </Fragment>
        )
      })}
      {/* Whoever has changed banks since their last claim would otherwise wait for money that went to the old one. */}
      {account.data?.iban ? (
        <FormRow
          title={t('app:postCare.getReimbursed.account')}
          emoji="🏦"
          answer={t('app:postCare.getReimbursed.accountEnd', { end: account.data.iban.slice(-4) })}
          disabled={isSending}
          onPress={() => navigation.navigate('RequestIban')}
        />
      ) : null}
    </StepPage>
  )
}

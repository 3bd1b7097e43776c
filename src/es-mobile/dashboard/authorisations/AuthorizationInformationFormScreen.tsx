import { useState } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { createAuthorizationRequest } from '@/api-sdk/es/authorizations'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { Button, Screen, showToast, Text } from '@/design-system'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { failureText } from '@/shared/common-mobile/forms/failures'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useAfterLeaving } from '@/shared/common-mobile/papers/sending/useAfterLeaving'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { firstNameIn } from '../../member/firstNamesOf'
import { requestQueue } from '../../member/requests'
import { EsErrorScreen } from '../../screens/EsErrorScreen'
import { useT, type EsScreen } from '../../typed'
import { getCareActLabel } from './care-acts/careActLabels'
import { useAuthorization } from './useAuthorization'
import { PaperRows, PlaceRows } from './formRows'
import { canBeSent, lacksInformation } from './steps'

export default function AuthorizationInformationFormScreen({
  navigation,
}: EsScreen<'AuthorizationInformationForm'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const { request, slot, noteTry, forgetSent } = useAuthorization()
  const requests = useRequests(requestQueue)
  const { onQueued, tellFailure } = useAfterLeaving(requestQueue)
  const { guard, isSending, isDone } = useSendGuard()
  const isMounted = useIsMounted()
  const [failure, setFailure] = useState<unknown>()
  // The pages above it may hold photos that aren't in the request yet. What has failed is kept for later.
  useIsUnfinished(!failure, { isSending, isDone })

  async function send() {
    if (!userId || !request.careAct) return undefined
    setFailure(undefined)
    const subject = getCareActLabel(request.careAct)
    try {
      const authorisation = createAuthorizationRequest(userId, request)
      const queued = { ...authorisation, kind: 'authorisation', subject, slot, isUnlisted: true }
      noteTry()
      await requests.send(queued, { onQueued })
    } catch (error) {
      Logger.error('Could not send the authorisation request', { error })
      if (isMounted.current) setFailure(error)
      // Once it is sent from the queue, the form mustn't offer it again.
      else if (tellFailure(subject, error)) forgetSent(request)
      throw error
    }
    // The member may have gone back while it was on its way. Either way, nothing is left to send again.
    forgetSent(request)
    if (!navigation.isFocused())
      showToast({ variant: 'positive', message: t('app:authorization.success.title') })
    navigation.reset({ routes: [{ name: 'AuthorizationSuccess' }] })
    return DONE
  }

  if (failure) {
    const message = failureText(failure, t('app:errorGeneric'))
    return (
      <SendingFailed message={message} onRetry={() => guard(send)} onBack={() => setFailure(undefined)} />
    )
  }

  const isReady = canBeSent(request)
  const footer = (
    <>
      <Button size="lg" disabled={!isReady} progress={isSending} onPress={() => guard(send)}>
        {t('app:authorization.informationForm.confirm')}
      </Button>
      {isReady && lacksInformation(request) && (
        <Text size="size14" color="grey700" textAlign="center">
          {t('app:authorization.informationForm.missingInformation')}
        </Text>
      )}
    </>
  )
  return (
    <StepPage
      title={t('app:authorization.informationForm.title')}
      subtitle={t('app:authorization.informationForm.description')}
      footer={footer}
    >
      <Subject />
      <PaperRows disabled={isSending} />
      <PlaceRows disabled={isSending} />
    </StepPage>
  )
}

/** For what and whom. The form may wait for days until a report is there, and another child may need one meanwhile. */
function Subject() {
  const { careAct, dependentId } = useAuthorization().request
  const family = listedSoFar(useUserDependentsQuery().data)
  const person = family.length > 1 && firstNameIn(family, ({ id }) => id === dependentId)
  return (
    <Text weight="medium">{[careAct && getCareActLabel(careAct), person].filter(Boolean).join(' · ')}</Text>
  )
}

/** Every way back leads to the form, which is as it was. */
function SendingFailed(props: { message: string; onRetry(): unknown; onBack(): void }) {
  const { message, onRetry, onBack } = props
  usePreventNavigatingBack({ customAndroidHandler: onBack })
  return (
    <EsErrorScreen message={message} leftItem={<Screen.BackButton onPress={onBack} />} onPress={onRetry} />
  )
}

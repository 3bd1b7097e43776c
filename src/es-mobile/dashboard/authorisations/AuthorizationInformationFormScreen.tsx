import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { createAuthorizationRequest } from '@/api-sdk/es/authorizations'
import { Button, Screen, showToast, Text } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useAfterLeaving } from '@/shared/common-mobile/papers/sending/useAfterLeaving'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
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
  const { request, slot, forgetSent } = useAuthorization()
  const requests = useRequests(requestQueue)
  const { onQueued, tellFailure } = useAfterLeaving(requestQueue)
  const { guard, isSending } = useSendGuard()
  const isMounted = useIsMounted()
  const [hasFailed, setHasFailed] = useState(false)

  async function send() {
    if (!userId || !request.careAct) return undefined
    setHasFailed(false)
    const subject = getCareActLabel(request.careAct)
    try {
      const authorisation = createAuthorizationRequest(userId, request)
      await requests.send({ ...authorisation, kind: 'authorisation', subject, slot }, { onQueued })
    } catch (error) {
      Logger.error('Could not send the authorisation request', { error })
      if (isMounted.current) {
        setHasFailed(true)
        throw error
      }
      // Once it is sent from the queue, the form mustn't offer it again.
      if (tellFailure(subject)) forgetSent(request)
      return undefined
    }
    // The member may have gone back while it was on its way. Either way, nothing is left to send again.
    forgetSent(request)
    if (isMounted.current) navigation.reset({ routes: [{ name: 'AuthorizationSuccess' }] })
    else showToast({ variant: 'positive', message: t('app:authorization.success.title') })
    return DONE
  }

  if (hasFailed) return <SendingFailed onRetry={() => guard(send)} onBack={() => setHasFailed(false)} />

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
      <PaperRows disabled={isSending} />
      <PlaceRows disabled={isSending} />
    </StepPage>
  )
}

/** Every way back leads to the form, which is as it was. */
function SendingFailed({ onRetry, onBack }: { onRetry(): unknown; onBack(): void }) {
  usePreventNavigatingBack({ customAndroidHandler: onBack })
  return <EsErrorScreen leftItem={<Screen.BackButton onPress={onBack} />} onPress={onRetry} />
}

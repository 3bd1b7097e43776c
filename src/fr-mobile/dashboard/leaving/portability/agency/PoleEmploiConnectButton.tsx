import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { Id } from '@/api-sdk/core'
import {
  usePoleEmploiAuthUrlQuery,
  usePoleEmploiUnemploymentProofMutation,
  type AgencyAuthorisation,
} from '@/api-sdk/fr/insurance/unemploymentProof'
import { Button } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useT, type FrScreen } from '../../../../typed'

interface Props {
  policyId: Id
  /** The member sends the document instead. */
  onManualTransfer(): void
}

type MonthScreen = FrScreen<'MonthlyAniJustificationItem'>

/** Leads to the agency's site, and hands on the authorisation with which its page returns to the month's screen. */
export function PoleEmploiConnectButton({ policyId, onManualTransfer }: Props) {
  const t = useT()
  const navigation = useNavigation<MonthScreen['navigation']>()
  const { code, state } = useRoute<MonthScreen['route']>().params
  const address = usePoleEmploiAuthUrlQuery({ enabled: false })
  const { mutateAsync: fetchProof } = usePoleEmploiUnemploymentProofMutation()
  const { guard, isSending, failure } = useSendGuard()

  async function connect() {
    const { data: poleEmploiUrl, error } = await address.refetch()
    if (!poleEmploiUrl || error) throw error
    navigation.navigate('PoleEmploiIframe', { poleEmploiUrl })
  }

  const handOn = useEffectEvent((authorisation: AgencyAuthorisation) => {
    navigation.setParams({ code: undefined, state: undefined })
    void guard(() => fetchProof({ ...authorisation, policyId }))
  })
  useEffect(() => {
    if (code && state) handOn({ code, state })
  }, [code, state])

  return (
    <>
      <SendFailure failure={failure}>{t('app:poleEmploiFlow.failed')}</SendFailure>
      {failure ? (
        <Button size="sm" variant="secondary" onPress={onManualTransfer}>
          {t('app:manualUploadFlow.cta.uploadProof')}
        </Button>
      ) : null}
      <Button progress={isSending} onPress={() => guard(connect)}>
        {t('app:poleEmploiFlow.connect')}
      </Button>
    </>
  )
}

import { useEffect } from 'react'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import { useEyewearSetInactiveTTMutation } from '@/api-sdk/fr/glassesOrders'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { isInsuredElsewhereFirst } from '../../../../../policy/otherInsurer'
import { useOpen, useT } from '../../../../../typed'
import { Gate, GateNotice } from './Gate'

const TEXTS = 'eyewear:checkout.teletransmission'

/** The public scheme doesn't tell the insurer of this member's care yet. */
export default function TeletransmissionScreen() {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId)
  const statuses = useTeletransmissionStatusQuery({ userId })
  const { mutate: tellOpticians } = useEyewearSetInactiveTTMutation()
  const own = family.data?.find((one) => isSameId(one.userId, userId))
  // The link stays with whoever pays first.
  const paysSecond = own && isInsuredElsewhereFirst(own)
  // The opticians write to whoever stands here and can have one. Nobody waits for their answer.
  useEffect(() => {
    if (paysSecond === false) tellOpticians()
  }, [paysSecond, tellOpticians])

  const isPending = !statuses.data && !statuses.error
  if (!own || isPending) return <PendingPage queries={[family, statuses]} mayBeGone={!isPending} />
  if (!paysSecond && statuses.data?.[own.insuranceProfileId]?.status === 'pending')
    return (
      <Gate title={t(`${TEXTS}.title`)}>
        <GateNotice title={t(`${TEXTS}.headingPending`)} text={t(`${TEXTS}.paragraphPending`)} />
      </Gate>
    )
  return (
    <Gate title={t(`${TEXTS}.title`)}>
      <GateNotice
        title={t(paysSecond ? 'frShared:teletransmission.surco.title' : `${TEXTS}.headingNotActivated`)}
        text={t(paysSecond ? 'eyewear:eligibility.otherInsurerFirstText' : `${TEXTS}.paragraphNotActivated`)}
        button={{
          children: t(`${TEXTS}.button`),
          onPress: open('BeneficiaryProfile', { insuranceProfileId: own.insuranceProfileId }),
        }}
      />
    </Gate>
  )
}

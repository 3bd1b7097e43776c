import { useEffect, useEffectEvent, useState } from 'react'
import { useUserGetSelectableHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import { listedSoFar, type Id } from '@/api-sdk/core'
import { SelectOptionItem, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { hospitalizationTypeTitle } from '../../../formats/details/detailLabels'
import { formatNumericDay } from '../../../formats/formats'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { useClaim } from '../context'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'

/** A claim needs no stay, so the hospital's bill can be sent also while their list is late or fails. */
export default function HospitalizationReasonScreen({ navigation }: BeScreen<'HospitalizationReason'>) {
  const t = useT()
  const { claim, chooseStay } = useClaim()
  const query = useUserGetSelectableHospitalizationDeclarationsQuery(claim.beneficiaryId)
  // A saved list that was empty may lack the stay that the bill is for.
  const isHeldBack = useHoldBack(!query.data?.length && (query.isFetching || !query.isFetched))
  // Whoever has answered before a slow list finds the question again on their way back, and not the claim once more.
  const [isAnswered, setIsAnswered] = useState(false)
  const isEmpty = query.data?.length === 0 && !query.isFetching && !query.error && !query.isIncomplete
  const hasNone = isEmpty && !isAnswered
  const goOn = useEffectEvent(() => navigation.replace('GetReimbursed'))
  useEffect(() => {
    if (hasNone) goOn()
  }, [hasNone])
  if (isHeldBack || hasNone) return <PendingPage queries={[query]} />

  function choose(id?: Id) {
    chooseStay(id)
    setIsAnswered(true)
    navigation.navigate('GetReimbursed')
  }

  return (
    <ScreenContainer title={t('app:postCare.hospitalizationReason.title')}>
      <VStack gap="$px12">
        {!query.data && <PendingSection queries={[query]} />}
        {query.isIncomplete && <IncompleteNotice onRetry={query.refetch} />}
        {listedSoFar(query.data).map(({ id, type, plannedAt }) => (
          <SelectOptionItem
            key={id}
            title={hospitalizationTypeTitle(type, t)}
            subtitle={formatNumericDay(plannedAt)}
            onPress={() => choose(id)}
          />
        ))}
        <SelectOptionItem title={t('app:postCare.hospitalizationReason.other')} onPress={() => choose()} />
      </VStack>
    </ScreenContainer>
  )
}

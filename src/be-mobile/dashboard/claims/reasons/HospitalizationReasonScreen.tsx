import { useUserGetSelectableHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import type { Id } from '@/api-sdk/core'
import { SelectOptionItem, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { hospitalizationTypeTitle } from '../../../formats/details/detailLabels'
import { formatNumericDay } from '../../../formats/formats'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { useClaim } from '../context'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'

export default function HospitalizationReasonScreen({ navigation }: BeScreen<'HospitalizationReason'>) {
  const t = useT()
  const { claim, chooseStay } = useClaim()
  const query = useUserGetSelectableHospitalizationDeclarationsQuery(claim.beneficiaryId)

  function choose(id?: Id) {
    chooseStay(id)
    navigation.navigate('GetReimbursed')
  }

  return (
    <WhenLoaded query={query}>
      {(stays) => (
        <ScreenContainer title={t('app:postCare.hospitalizationReason.title')}>
          <VStack gap="$px12">
            {query.isIncomplete && <IncompleteNotice onRetry={query.refetch} />}
            {stays.map(({ id, type, plannedAt }) => (
              <SelectOptionItem
                key={id}
                title={hospitalizationTypeTitle(type, t)}
                subtitle={formatNumericDay(plannedAt)}
                onPress={() => choose(id)}
              />
            ))}
            <SelectOptionItem
              title={t('app:postCare.hospitalizationReason.other')}
              onPress={() => choose()}
            />
          </VStack>
        </ScreenContainer>
      )}
    </WhenLoaded>
  )
}

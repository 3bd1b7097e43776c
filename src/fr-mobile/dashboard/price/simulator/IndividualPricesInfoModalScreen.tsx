import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { HeadingNext, ParagraphNext, Screen, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { getPricingDate } from '../../../pricing/pricingDate'
import { useT } from '../../../typed'
import { AddBeneficiaryConditions } from './AddBeneficiaryConditions'
import { CostSimulatorContainer } from './CostSimulatorContainer'
import { getReferenceState } from './getReferenceState'

export default function IndividualPricesInfoModalScreen() {
  const t = useT()
  const userId = useCurrentUserId()
  const reference = useUserStatesQuery(userId, false, false, { select: getReferenceState })
  if (reference.data === undefined) return <PendingPage queries={[reference]} title={t('app:title.help')} />

  const state = reference.data
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:title.help')}
        alwaysShowTitle
        leftItem={<Screen.BackButton visual="Close" />}
      />
      <Screen.KeyboardAwareScrollView>
        <VStack gap="$px32" sx={{ paddingHorizontal: '$px16', paddingVertical: '$px24' }}>
          <HeadingNext level="h1" size="md">
            {t('onboarding:employeePricesInfoModal.body.header.first')}
          </HeadingNext>
          {state ? (
            <>
              <CostSimulatorContainer
                costsSource={{ userId, userStateId: state.id }}
                referenceDate={getPricingDate(state)}
              />
              <AddBeneficiaryConditions />
            </>
          ) : (
            <ParagraphNext>{t('frShared:costs.memberDisplay.costSimulator.holderOnly')}</ParagraphNext>
          )}
        </VStack>
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}

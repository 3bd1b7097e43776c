import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { FirstInsurerAnswers } from './FirstInsurerAnswers'
import { SurcoFlowCollapsibleExplanationStack } from './SurcoFlowCollapsibleExplanationStack'
import { usePersonConcerned } from './usePersonConcerned'
import { WhoPaysFirst } from './WhoPaysFirst'

export default function SurcoSuspicionScreen({
  navigation,
  route,
}: FrScreen<'SurcoSuspicionFlowConfirmation'>) {
  const { origin, insuranceProfileId, insurerName } = route.params
  const t = useT()
  // A link gives no name, even for a relative: the household does.
  const { person, isForMember, beneficiaryFirstName, error, refetch } = usePersonConcerned(route.params)
  if (!person) return error ? <ErrorScreen error={error} onPress={refetch} /> : <LoadingScreenContainer />

  return (
    <StepPage
      emoji="☂️"
      title={t(
        `frShared:surcoSuspicionFlow.surcoConfirmation.${isForMember ? 'forMe' : 'forBeneficiary'}.title`,
        { beneficiaryFirstName },
      )}
      subtitle={t(
        `frShared:surcoSuspicionFlow.surcoConfirmation.subtitle.${insurerName ? 'named' : 'unnamed'}`,
        { insurerName },
      )}
      footer={
        <FirstInsurerAnswers
          {...{ person, beneficiaryFirstName, origin }}
          yes={t('frShared:surcoSuspicionFlow.surcoConfirmation.yes')}
          onYes={() => navigation.navigate('SurcoDeclarationPeriod', { insuranceProfileId })}
        />
      }
    >
      <WhoPaysFirst person={person} />
      <SurcoFlowCollapsibleExplanationStack />
    </StepPage>
  )
}

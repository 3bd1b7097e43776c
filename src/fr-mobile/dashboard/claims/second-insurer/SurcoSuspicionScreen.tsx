import { useSurcoClearSuspicionMutation } from '@/api-sdk/fr/insurance/surco'
import { Button } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { NewJobNotice } from './NewJobNotice'
import { SurcoFlowCollapsibleExplanationStack } from './SurcoFlowCollapsibleExplanationStack'
import { usePersonConcerned } from './usePersonConcerned'

export default function SurcoSuspicionScreen({
  navigation,
  route,
}: FrScreen<'SurcoSuspicionFlowConfirmation'>) {
  const { insuranceProfileId, insurerName } = route.params
  const t = useT()
  // A link gives no name, even for a relative: the household does.
  const { person, isForMember, beneficiaryFirstName, error, refetch } = usePersonConcerned(route.params)
  const { mutateAsync: clear } = useSurcoClearSuspicionMutation()
  const { guard, isSending, failure } = useSendGuard()
  if (!person) return error ? <ErrorScreen error={error} onPress={refetch} /> : <LoadingScreenContainer />

  const deny = () =>
    guard(async () => {
      await clear({ insuranceProfileId, kivoAlwaysPrimary: true, startDate: person.startDate, endDate: null })
      navigation.navigate('SurcoSuccess', { beneficiaryFirstName })
      return DONE
    })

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
        <>
          <SendFailure failure={failure}>{t('frShared:surcoSuspicionFlow.notSaved')}</SendFailure>
          <Button
            size="lg"
            disabled={isSending}
            onPress={() => navigation.navigate('SurcoDeclarationPeriod', { insuranceProfileId })}
          >
            {t('frShared:surcoSuspicionFlow.surcoConfirmation.yes')}
          </Button>
          <Button size="lg" variant="secondary" progress={isSending} onPress={deny}>
            {t('frShared:surcoSuspicionFlow.surcoConfirmation.no')}
          </Button>
        </>
      }
    >
      <NewJobNotice />
      <SurcoFlowCollapsibleExplanationStack />
    </StepPage>
  )
}

import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { Alert, Paragraph } from '@/design-system'
import { AddDependentTypeOptions } from '@/shared/common-mobile/family/adding/AddDependentTypeOptions'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { computeDependentContribution } from '../../../member/contribution'
import { useT, type EsScreen } from '../../../typed'
import { useFamily } from '../useFamily'
import { useAnswers } from './context'
import type { Answers } from './steps'

export default function HomeScreen({ navigation }: EsScreen<'AddDependentHome'>) {
  const t = useT()
  const [, setAnswers] = useAnswers()
  const { query, viewer, partner } = useFamily()
  const contract = useContractInfoQuery()
  if (!viewer || !contract.data) return <PendingPage queries={[query, contract]} mayBeGone />

  function start(type: Answers['type']) {
    setAnswers({ type })
    navigation.navigate('AddDependentGender')
  }

  return (
    <StepPage emoji="🏡" title={t('userProfile:profile.addDependent.home.title')}>
      {viewer.type === 'primary' ? (
        <>
          <Paragraph size="size16">
            {t.rich('app:profile.addDependent.home.conditions', {
              link: <InlineLink onPress={() => navigation.navigate('AddDependentConditions')} />,
            })}
          </Paragraph>
          <AddDependentTypeOptions
            hasPartner={Boolean(partner)}
            partnerContribution={computeDependentContribution('partner', contract.data)}
            childContribution={computeDependentContribution('child', contract.data)}
            onPressPartner={() => start('partner')}
            onPressChild={() => start('child')}
          />
        </>
      ) : (
        <Alert variant="informative" description={t('app:profile.addDependent.home.onlyPrimary')} />
      )}
    </StepPage>
  )
}

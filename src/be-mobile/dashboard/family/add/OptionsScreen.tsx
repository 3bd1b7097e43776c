import { useContractInfoQuery, useFlexbenStatusQuery } from '@/api-sdk/be/cover'
import { Button, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type BeScreen } from '../../../typed'
import { useAnswers } from './context'
import { OptionRadioButton } from './OptionRadioButton'
import { showsShares } from './steps'

export default function OptionsScreen({ navigation }: BeScreen<'AddDependentOptions'>) {
  const t = useT()
  const [answers, setAnswers] = useAnswers()
  const contract = useContractInfoQuery({})
  const flexben = useFlexbenStatusQuery()
  if (!contract.data || flexben.isLoading) return <PendingPage queries={[contract]} />

  const title = t('app:profile.addDependent.options.title')
  const { dependentCoverageModule, additionalCoverageModules } = contract.data
  return (
    <StepPage
      emoji="☂️"
      title={title}
      subtitle={t(
        showsShares(flexben.data)
          ? 'app:profile.addDependent.options.subtitle'
          : 'app:profile.addDependent.options.fullPrices',
      )}
      footer={
        <Button onPress={() => navigation.navigate('AddDependentGender')}>
          {t('userProfile:profile.addDependent.continueForm')}
        </Button>
      }
    >
      <VStack gap="$px24" role="radiogroup" aria-label={title}>
        {[dependentCoverageModule, additionalCoverageModules[0]].map((option, index) => {
          const isUpgrade = index > 0
          return option ? (
            <OptionRadioButton
              key={option.name}
              {...{ option, isUpgrade }}
              isChecked={isUpgrade === Boolean(answers.hasSelectedCoverageUpgrade)}
              onPress={() => setAnswers({ ...answers, hasSelectedCoverageUpgrade: isUpgrade })}
            />
          ) : null
        })}
      </VStack>
    </StepPage>
  )
}

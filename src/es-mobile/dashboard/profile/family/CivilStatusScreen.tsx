import type { CivilStatus } from '@/api-sdk/es/family'
import { SelectOptionItem, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type EsScreen } from '../../../typed'
import { useAnswers } from './context'
import { TaxExplanation } from './TaxExplanation'

const TEXTS = 'app:civilStatus.addPartner'

export default function CivilStatusScreen({ navigation }: EsScreen<'AddPartnerDependentCivilStatus'>) {
  const t = useT()
  const [answers, setAnswers] = useAnswers()

  function choose(civilStatusWithPrimary: CivilStatus) {
    setAnswers({ ...answers, civilStatusWithPrimary })
    navigation.navigate('AddDependentConfirmation')
  }

  return (
    <StepPage emoji="💕" title={t(`${TEXTS}.title`)} subtitle={t(`${TEXTS}.subtitle`)}>
      <VStack gap="$px12">
        <TaxExplanation label={t(`${TEXTS}.learnMore`)} />
        <SelectOptionItem
          decorProps={{ type: 'emoji', visual: '💍' }}
          title={t(`${TEXTS}.married`)}
          onPress={() => choose('married')}
        />
        <SelectOptionItem
          decorProps={{ type: 'emoji', visual: '🫶' }}
          title={t(`${TEXTS}.notMarried`)}
          onPress={() => choose('not_married')}
        />
      </VStack>
    </StepPage>
  )
}

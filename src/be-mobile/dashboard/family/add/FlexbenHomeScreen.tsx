import { Text } from '@/design-system'
import { AddDependentTypeOptions } from '@/shared/common-mobile/family/adding/AddDependentTypeOptions'
import { GenderOptions } from '@/shared/common-mobile/family/adding/GenderOptions'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type BeScreen } from '../../../typed'
import { useFlexbenDependentLinkingState } from '../flexben/useFlexbenDependentLinkingState'
import { ConditionsLink } from './ConditionsLink'
import { useAnswers } from './context'
import { afterType, type Answers } from './steps'

const TEXTS = 'app:flexben.addFlexbenDependentHome'

export default function FlexbenHomeScreen({ navigation, route }: BeScreen<'AddFlexbenDependentHome'>) {
  const t = useT()
  const [, setAnswers] = useAnswers()
  const { entries } = useFlexbenDependentLinkingState()
  const isChild = route.params.category === 'child'

  function start(first: Answers) {
    const answers = { ...first, slot: route.params }
    setAnswers(answers)
    navigation.navigate(afterType(answers))
  }

  return (
    <StepPage emoji={isChild ? '🐣' : '🧑'} title={t(isChild ? `${TEXTS}.addChild` : `${TEXTS}.addAdult`)}>
      <ConditionsLink />
      <Text size="size16">{t(`${TEXTS}.theyAre`)}</Text>
      {isChild ? (
        <GenderOptions isChild onSelect={(sex) => start({ type: 'child', sex })} />
      ) : (
        <AddDependentTypeOptions
          isChildOver25
          hasPartner={entries.some(({ dependent }) => dependent?.type === 'partner')}
          onPressPartner={() => start({ type: 'partner' })}
          onPressChild={() => start({ type: 'child' })}
        />
      )}
    </StepPage>
  )
}

import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import type { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { SelectOptionItem, VStack } from '@/design-system'
import { Shield } from '@/features/programs/frame/Shield'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import type { Step } from '../steps'

interface Row {
  title: string
  subtitle?: string
  /** What is true of whoever presses the row. The other asked traits are then false. */
  chosen: readonly MedicalProfileTrait[]
}

interface Props {
  step: Step
  title: string
  asked: readonly MedicalProfileTrait[]
  rows: readonly Row[]
}

/** A row answers at once. Going back forgets the answer, so that the question is asked again on the way forward. */
export function Question({ step, title, asked, rows }: Props) {
  const navigation = useNavigation()
  const { medicalProfile, answerMedicalTraits, resetMedicalTraits, goOn } = useAcuityContext()

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (action.type === 'GO_BACK' || action.type === 'POP') resetMedicalTraits(asked)
      }),
    [navigation, resetMedicalTraits, asked],
  )

  function answer(chosen: Row['chosen']) {
    answerMedicalTraits(chosen, asked)
    goOn(step)
  }

  return (
    <StepPage title={title} rightItem={<HelpButton />}>
      <Shield>
        <VStack gap="$px8">
          {rows.map(({ title: name, subtitle, chosen }) => (
            <SelectOptionItem
              key={name}
              title={name}
              subtitle={subtitle}
              selected={asked.every((trait) => medicalProfile[trait] === chosen.includes(trait))}
              hideCaret
              onPress={() => answer(chosen)}
            />
          ))}
        </VStack>
      </Shield>
    </StepPage>
  )
}

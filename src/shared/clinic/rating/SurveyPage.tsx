import type { ReactNode } from 'react'
import { Screen, VStack } from '@/design-system'
import { useSurvey } from './context'
import { STEP_COUNT, stepNumber, type Step } from './steps'

interface Props {
  step: Step
  title: string
  subtitle?: ReactNode
  children: ReactNode
}

export function SurveyPage({ step, title, subtitle, children }: Props) {
  const number = stepNumber(step, useSurvey().specialty)
  const count = number && {
    subtitle: `${number} / ${STEP_COUNT}`,
    progress: number / STEP_COUNT,
    alwaysShowTitle: true,
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} {...count} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} subtitle={subtitle} />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {children}
        </VStack>
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}

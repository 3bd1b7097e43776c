import type { ReactNode } from 'react'
import { Button } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useAcuityContext } from './context'
import { HelpButton } from './help/HelpButton'
import type { Step } from './steps'

interface Props {
  step: Step
  title: string
  subtitle?: string
  buttonLabel: string
  /** Something is still to be filled in. */
  disabled?: boolean
  children: ReactNode
}

/** Prepares the member for what comes next. Its button leads there. */
export function SetupPage({ step, title, subtitle, buttonLabel, disabled, children }: Props) {
  const { goOn } = useAcuityContext()
  return (
    <StepPage
      title={title}
      subtitle={subtitle}
      rightItem={<HelpButton />}
      footer={
        <Button size="lg" disabled={disabled} onPress={() => goOn(step)}>
          {buttonLabel}
        </Button>
      }
    >
      {children}
    </StepPage>
  )
}

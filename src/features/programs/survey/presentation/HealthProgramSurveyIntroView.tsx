import { useState, type ReactNode } from 'react'
import { MotionView, Screen, type MotionStyle } from '@/design-system'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../../program/HealthProgram'

interface Props {
  program: FullHealthProgram
  renderStartSurveyButton(button: { onPress(): void }): ReactNode
  onStartSurvey(): void
}

const below = { opacity: 0, transform: [{ translateY: 24 }] }
const appearing: MotionStyle = { animationName: { from: below }, animationDuration: 800 }
const leaving: MotionStyle = { ...below, pointerEvents: 'none' }

/** The programme's animation receives the member, and the button comes once it has. It also leads into the survey. */
export function HealthProgramSurveyIntroView({ program, renderStartSurveyButton, onStartSurvey }: Props) {
  const [hasEntered, setHasEntered] = useState(false)
  const [isLeaving, setIsLeaving] = useState(false)
  return (
    <HealthProgramScreenContainer
      program={program}
      themeState="intro"
      isLeaving={isLeaving}
      onEntered={() => setHasEntered(true)}
      onReturned={() => setIsLeaving(false)}
      onLeft={onStartSurvey}
    >
      <Screen.Nav leftItem={<Screen.BackButton />} title={program.title} alwaysShowTitle />
      {hasEntered && (
        <MotionView
          aria-hidden={isLeaving}
          style={[{ marginTop: 'auto', transitionDuration: 500 }, appearing, isLeaving && leaving]}
        >
          <Screen.FixedActionArea noShadow backgroundColor="transparent">
            {renderStartSurveyButton({ onPress: () => setIsLeaving(true) })}
          </Screen.FixedActionArea>
        </MotionView>
      )}
    </HealthProgramScreenContainer>
  )
}

import { useState } from 'react'
import { Box, ButtonNext, Emoji, Screen } from '@/design-system'
import { ConfettiLayer } from '@/shared/common-mobile/confetti/ConfettiLayer'
import { useUpdatePreviousScreens } from '@/shared/common-mobile/navigation/useUpdatePreviousScreens'
import { toSpace, toTask } from '../../destinations'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import { useProgramStatus } from '../../program/useProgramStatus'
import { useActiveTask } from '../../state/useActiveTask'
import { useT, type ProgramScreen } from '../../typed'
import { Shield } from '../../frame/Shield'
import { TaskPage, type ProgramTask } from '../TaskPage'
import { NextTaskTeaserBack, NextTaskTeaserFront } from './NextTaskTeaser'
import { nextDayOf } from './nextDayOf'
import { RevealCardAnimation } from './RevealCardAnimation'

type Props = ProgramScreen<'HealthProgramTaskCompleted'>

export default function HealthProgramTaskCompletedScreen({ navigation, route }: Props) {
  // Going back leaves the programme, and never returns to the exercise that is done.
  useUpdatePreviousScreens({ removeRoutesMatching: () => true })
  return <TaskPage {...route.params}>{(page) => <Completed {...page} navigation={navigation} />}</TaskPage>
}

function Completed({ program, task, navigation }: ProgramTask & Pick<Props, 'navigation'>) {
  const t = useT()
  const [isFlipped, setIsFlipped] = useState(false)
  const next = nextDayOf(useProgramStatus().getProgramStatus(program), useActiveTask(program))

  const leave = () => navigation.navigate(...toSpace(program))
  const button = !next
    ? { label: t('healthProgram:taskCompleted.backToSpace'), onPress: leave }
    : next.isAvailableNow
      ? {
          label: t('healthProgram:taskCompleted.startNext', { day: next.task.day }),
          onPress: () => navigation.replace(...toTask(program, next.task)),
        }
      : { label: t('healthProgram:taskCompleted.seeYouTomorrow'), onPress: leave }

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Nav leftItem={<Screen.BackButton visual="Close" />} />
      <Screen.ScrollView>
        <Screen.Title
          centered
          header={<Emoji visual="🏆" size={96} style={{ marginBottom: 16 }} />}
          title={t('healthProgram:taskCompleted.title', { day: task.day })}
        />
        {next && (
          <Box sx={{ alignItems: 'center', paddingVertical: '$px24' }}>
            <RevealCardAnimation
              itemBack={<NextTaskTeaserBack />}
              itemFront={<NextTaskTeaserFront {...next} program={program} />}
              isFlipped={isFlipped}
              onFlip={() => setIsFlipped(true)}
            />
          </Box>
        )}
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Shield>
          <ButtonNext size="lg" onPress={button.onPress}>
            {button.label}
          </ButtonNext>
        </Shield>
      </Screen.FixedActionArea>
      <ConfettiLayer />
    </HealthProgramScreenContainer>
  )
}

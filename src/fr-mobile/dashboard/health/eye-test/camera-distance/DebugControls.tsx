/*
 * Lets staff jump one step back or forward in the set-up, or open the debug screen. The current
 * step belongs to the caller, which is asked to change it.
 */
import { Box, Button, Screen } from '@/design-system'
import { useFrNavigation } from '../../../../typed'
import { AcuitySetupDistanceAutomaticStep } from './automaticSteps'

/**
 * The steps are numbered from 0 in the order they are declared, so a step is also its own index
 * here.
 */
const steps = Object.values(AcuitySetupDistanceAutomaticStep)

interface Props {
  step: AcuitySetupDistanceAutomaticStep
  onGoToStep(step: AcuitySetupDistanceAutomaticStep): void
}

/** For staff, who seldom have three metres at their desk. */
export function DebugControls({ step, onGoToStep }: Props) {
  const navigation = useFrNavigation()
  // Undefined beyond either end. The checks below compare with undefined because step 0 is falsy
  // yet valid: from step 1, `previous` is 0.
  const [previous, next] = [steps[step - 1], steps[step + 1]]
  return (
    <Box
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: '$px8',
        paddingTop: '$px8',
        paddingHorizontal: '$px16',
      }}
    >
      <Button
        size="sm"
        variant="secondary"
        disabled={previous === undefined}
        onPress={() => previous !== undefined && onGoToStep(previous)}
      >
        Debug prev
      </Button>
      <Button size="sm" variant="secondary" onPress={() => next !== undefined && onGoToStep(next)}>
        Debug next
      </Button>
      <Box sx={{ marginLeft: 'auto' }}>
        <Screen.NavButton
          visual="Wrench"
          accessibilityLabel="Acuity debug"
          onPress={() => navigation.navigate('AcuityDebug')}
        />
      </Box>
    </Box>
  )
}

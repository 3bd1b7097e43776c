import { Button, List, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import type { FrScreen } from '../../../../typed'
import { useAcuityContext } from '../context'
import { getAcuitySounds } from '../sounds/instructions'

/** For staff: every way in which the test can end, and all that it says. */
export default function DebugScreen({ navigation }: FrScreen<'AcuityDebug'>) {
  const { setHasPassed } = useAcuityContext()

  function showResult(hasPassed: boolean) {
    setHasPassed(hasPassed)
    navigation.replace('AcuityResults')
  }
  return (
    <StepPage title="Acuity debug">
      <List.Header title="Debug steps" />
      <VStack gap="$px12">
        <Button onPress={() => showResult(true)}>Debug Good Results</Button>
        <Button onPress={() => showResult(false)}>Debug Bad Results</Button>
        <Button onPress={() => navigation.replace('AcuityError')}>Debug Error</Button>
        <Button onPress={() => navigation.replace('AcuitySpeechRecognitionDebug')}>
          Debug Voice Recognition
        </Button>
      </VStack>
      <List.Header title="Debug audio" />
      {Object.entries(getAcuitySounds()).map(([name, sound]) => (
        <Button key={name} size="sm" variant="plain" onPress={() => void sound.play(() => {})}>
          {`Play ${name}`}
        </Button>
      ))}
    </StepPage>
  )
}

import { useEffect } from 'react'
import { useAcuitySnellenTestQuery } from '@/api-sdk/fr/eyecare'
import { Screen } from '@/design-system'
import { useAcuityContext } from '../context'
import { ReadLetters } from '../interludes/ReadLetters'
import { TestFlow } from '../interludes/TestFlow'
import { AcuitySnellenTestManager } from './AcuitySnellenTestManager'

/** The member reads rows of letters aloud, first with one eye, then with the other. */
export default function LettersTestScreen() {
  const { fail } = useAcuityContext()
  // The rows load while the test is announced.
  const { data, isError } = useAcuitySnellenTestQuery()
  const hasNoRows = isError && !data
  useEffect(() => {
    if (hasNoRows) fail()
  }, [hasNoRows, fail])

  return (
    <Screen.Container backgroundColor="white">
      <TestFlow name="AcuitySnellenTestFlow" Instruction={ReadLetters} EyeTest={AcuitySnellenTestManager} />
    </Screen.Container>
  )
}

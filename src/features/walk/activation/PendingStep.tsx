import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useJoining } from '../joining/context'
import type { Step } from '../joining/steps'

interface Props {
  step: Step
  /** There is nothing to show, or it couldn't be loaded. */
  isMissing: boolean
}

/** Stands for a page whose content is on its way. Nobody is held up by one that has none: the next takes its place. */
export function PendingStep({ step, isMissing }: Props) {
  const { leaveOut } = useJoining()
  const isInFront = useIsFocused()
  useEffect(() => {
    if (isMissing && isInFront) leaveOut(step)
  }, [isMissing, isInFront, leaveOut, step])
  return <PendingPage queries={[]} />
}

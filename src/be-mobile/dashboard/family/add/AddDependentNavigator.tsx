import { useState } from 'react'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { AnswersContext } from './context'
import type { Answers } from './steps'

export default function AddDependentNavigator() {
  const flow = useState<Answers>({ type: 'child' })
  useIsUnfinished(Boolean(flow[0].firstName))
  return (
    <AnswersContext value={flow}>
      <Stack />
    </AnswersContext>
  )
}

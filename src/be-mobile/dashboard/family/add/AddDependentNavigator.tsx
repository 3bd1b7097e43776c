import { useState } from 'react'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { AnswersContext } from './context'
import type { Answers } from './steps'

export default function AddDependentNavigator() {
  const flow = useState<Answers>({ type: 'child' })
  return (
    <AnswersContext value={flow}>
      <Stack />
    </AnswersContext>
  )
}

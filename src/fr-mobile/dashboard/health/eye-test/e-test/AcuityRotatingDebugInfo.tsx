import { useEffect, useState } from 'react'
import type { Validation } from '@/api-sdk/fr/eyecare'
import { BaseText, Box } from '@/design-system'
import type { Attempt } from './eyeRule'

/** For staff, who also read the answers given so far at this size. */
export function AcuityRotatingDebugInfo({
  size,
  attemptCount,
  direction,
  answers,
}: Attempt & { answers: readonly Promise<Validation>[] }) {
  const [results, setResults] = useState('resolving...')
  useEffect(() => {
    Promise.all(answers).then(
      (given) => setResults(given.map(({ passed }) => passed).join(', ')),
      () => {},
    )
  }, [answers])

  const lines = [
    `Current Size: ${size}`,
    `Current Attempt: ${attemptCount}`,
    `Current Dir: ${direction}`,
    `Results: ${attemptCount === 1 ? 'None' : results}`,
  ]
  return (
    <Box sx={{ position: 'absolute', top: '$px32', left: 0 }}>
      {lines.map((line) => (
        <BaseText key={line} color="grey600">
          {line}
        </BaseText>
      ))}
    </Box>
  )
}

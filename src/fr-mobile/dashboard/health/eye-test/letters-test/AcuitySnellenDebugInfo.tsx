/*
 * Prints the state of the current row over the page: size, attempt, letters and the last
 * transcript. It only reads its props, so it can't change the course of the test.
 */
import type { Validation } from '@/api-sdk/fr/eyecare'
import { BaseText, Box } from '@/design-system'
import { ROWS_PER_SIZE, type LettersAttempt } from './letterRule'

interface Props {
  attempt: LettersAttempt
  /** What the server has understood last. */
  results?: Validation
}

/** For staff. */
export function AcuitySnellenDebugInfo({ attempt, results }: Props) {
  const { size, sizeAttemptCount, attemptCount, letters } = attempt
  // A confidence of 0.876 shows as 88%, and a missing one as 0%. Before the first answer the
  // transcript line shows dots instead.
  const confidence = Math.round((results?.transcriptConfidence ?? 0) * 100)
  return (
    <Box sx={{ position: 'absolute', top: '$px32', left: 0 }}>
      <BaseText color="grey600">
        {`Current Size: ${size} (${sizeAttemptCount + 1}/${ROWS_PER_SIZE})`}
      </BaseText>
      <BaseText color="grey600">{`Current Attempt: ${attemptCount}`}</BaseText>
      <BaseText color="grey600">{`Current Letters: ${letters}`}</BaseText>
      <BaseText color={results?.passed ? 'positive700' : 'grey600'}>
        {`Transcript: ${results ? `${results.transcriptNormalized ?? ''} (${confidence}%)` : '...'}`}
      </BaseText>
    </Box>
  )
}

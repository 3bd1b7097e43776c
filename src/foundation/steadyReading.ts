interface Options<Reading> {
  /** How often a reading must come again, with no other in between. */
  repeatsNeeded: number
  isSame?(one: Reading, other: Reading): boolean
  onCandidate?(reading: Reading): void
  onRead(reading: Reading): void
}

/** A camera misreads now and then: takes what each picture gave, and reports once, when it is sure. */
export function createSteadyReader<Reading>({
  repeatsNeeded,
  isSame = Object.is,
  onCandidate,
  onRead,
}: Options<Reading>) {
  let candidate: Reading | undefined
  let repeats = 0
  let hasReported = false

  return function take(reading: Reading | undefined) {
    if (reading === undefined) return
    if (candidate === undefined || !isSame(reading, candidate)) {
      candidate = reading
      repeats = 0
      onCandidate?.(reading)
    } else if (++repeats >= repeatsNeeded && !hasReported) {
      hasReported = true
      onRead(reading)
    }
  }
}

const STEP_MS = 100

/** Checks at once, then every 100 ms. */
export async function until(condition: () => boolean, timeoutMs = 10_000) {
  for (let retries = Math.floor(timeoutMs / STEP_MS); !condition(); retries--) {
    if (retries <= 0) throw new Error('Until method has reached max tries')
    await new Promise((resolve) => setTimeout(resolve, STEP_MS))
  }
}

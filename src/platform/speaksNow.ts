let depth = 0

/**
 * A page that isn't in front moves nobody (see navigation/OwnPage). What the member presses outside of any page, such as
 * a toast's button, or what the page above hands down to its opener, does count: run it in here.
 */
export function speakNow<Result>(work: () => Result) {
  depth++
  try {
    return work()
  } finally {
    depth--
  }
}

export const speaksNow = () => depth > 0

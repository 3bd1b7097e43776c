/** The same above the frames. */
export function EyewearEligibilityBanner() {
  return null
}

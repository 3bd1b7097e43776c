/** Why the member can’t order, in a line below the button. */
export function EyewearEligibilityInfo() {
  return null
}

/** The way to the partner opticians. */
export function OpticalNetworkCTA() {
  return null
}

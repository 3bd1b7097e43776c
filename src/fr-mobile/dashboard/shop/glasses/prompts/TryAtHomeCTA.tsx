/** On weekdays some frames can be tried on at home. */
export const useCanShowTryAtHome = () => false

export function TryAtHomeCTA() {
  return null
}

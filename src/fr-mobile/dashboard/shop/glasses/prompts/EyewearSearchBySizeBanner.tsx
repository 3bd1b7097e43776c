/** The way to the size guide, for whoever hasn't given a size yet. */
export function EyewearSearchBySizeBanner() {
  return null
}

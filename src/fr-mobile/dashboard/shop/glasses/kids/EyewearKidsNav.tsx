/** The store for children's glasses. `storeFeature` is an age. */
export default function EyewearKidsNav(_: { storeFeature?: string }) {
  return null
}

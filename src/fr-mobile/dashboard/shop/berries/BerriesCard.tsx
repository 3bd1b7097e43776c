/** Tells what berries buy. Nothing without berries. */
export function BerriesCard(_: { size: 'md' | 'lg' }) {
  return null
}

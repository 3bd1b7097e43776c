export function EmptyCartPlaceholder() {
  return null
}

/** How many berries the member holds. Nothing without berries. */
export function BerriesCount(_: { forcedAmount?: number }) {
  return null
}

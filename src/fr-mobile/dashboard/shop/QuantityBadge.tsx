interface Props {
  quantity: number
  offset?: number
  color?: string
}

/** A count over the corner of an icon or a picture. */
export function QuantityBadge(_: Props) {
  return null
}

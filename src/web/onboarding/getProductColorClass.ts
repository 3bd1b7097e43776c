const COLORS: Record<string, string | undefined> = {
  pink: 'negative',
  green: 'positive',
  blue: 'indigo',
  built: 'indigo',
}

/** The style class of a product's colour: "text-negative". Without a prefix it is the colour's name alone. */
export function getProductColorClass(color: string | null | undefined, prefix = 'text') {
  const name = COLORS[color ?? ''] ?? 'positive'
  return prefix ? `${prefix}-${name}` : name
}

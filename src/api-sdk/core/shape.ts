/** A type's name, a list of one shape, or a record with at least these fields. A field "name?" may be missing or null. */
export type Shape = 'string' | 'number' | 'boolean' | readonly [Shape] | { [field: string]: Shape }

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value)

/** Throws unless the value has the shape. The message names the place, never the value: it reaches the logs. */
export function checkShape(value: unknown, shape: Shape, place = 'answer'): void {
  if (kindOf(value) !== (typeof shape === 'string' ? shape : kindOf(shape))) {
    throw new TypeError(`Unexpected ${kindOf(value)} at ${place}`)
  }
  if (Array.isArray(shape)) {
    for (const item of value as unknown[]) checkShape(item, shape[0], `${place}[]`)
  } else if (typeof shape === 'object') {
    for (const [name, inner] of Object.entries(shape)) {
      const isOptional = name.endsWith('?')
      const field = (value as Record<string, unknown>)[isOptional ? name.slice(0, -1) : name] ?? null
      if (field !== null || !isOptional) checkShape(field, inner, `${place}.${name}`)
    }
  }
}

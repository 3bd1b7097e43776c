import type { PictureSize } from '../tokens/sizes'
import type { Space } from '../tokens/tokens'

/** Names of pictures come from servers, and "constructor" is none of them. */
export function lookUp<Value>(table: Record<string, Value>, name: string | null | undefined) {
  return name && Object.hasOwn(table, name) ? table[name] : undefined
}

/** The pixels of "size24", "$px24" or 24. */
export const edgeOf = (size: PictureSize | Space) =>
  typeof size === 'number' ? size : Number(/\d+$/.exec(size)?.[0] ?? 0)

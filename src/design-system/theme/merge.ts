import { isRecord } from '@/foundation/isRecord'

export type DeepPartial<Value> = Value extends (...args: never[]) => unknown
  ? Value
  : Value extends object
    ? { [Key in keyof Value]?: DeepPartial<Value[Key]> }
    : Value

/** Records merge key by key; any other value replaces what was there. */
export function merge<Value>(base: Value, override: NoInfer<DeepPartial<Value>> | undefined): Value {
  if (override === undefined) return base
  if (!isRecord(base) || !isRecord(override)) return override as Value
  const merged: Record<string, unknown> = { ...base }
  for (const [key, value] of Object.entries(override)) merged[key] = merge<unknown>(base[key], value)
  return merged as Value
}

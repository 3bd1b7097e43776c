// Always French, whatever the app's language. A sum with its currency comes from foundation/money.

/** "1 234,56". What isn't a finite number comes back as it is. */
export function formatNumber<Value>(value: Value, decimals = 0): string | Value {
  if (typeof value !== 'number' || !Number.isFinite(value)) return value
  const [whole = '', fraction] = value
    .toFixed(decimals)
    .replace(/^-(?=[0.]+$)/, '')
    .split('.')
  return whole.replace(/\B(?=(\d{3})+$)/g, '\u202f') + (fraction ? `,${fraction}` : '')
}

/** Whether an amount in cents is whole euros. */
export const is100Multiple = (cents: number) => cents % 100 === 0

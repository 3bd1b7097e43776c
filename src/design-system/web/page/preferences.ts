/** The first value that the browser says its user prefers. Asked anew each time, since it can change. */
const preferred = <Value extends string>(feature: string, values: readonly Value[], otherwise: Value) =>
  values.find((value) => matchMedia(`(${feature}: ${value})`).matches) ?? otherwise

export const getColorScheme = () => preferred('prefers-color-scheme', ['dark', 'light'], 'light')
export const getContrast = () =>
  preferred('prefers-contrast', ['more', 'less', 'custom', 'no-preference'], 'no-preference')
export const getReducedMotion = () =>
  preferred('prefers-reduced-motion', ['reduce', 'no-preference'], 'no-preference')
export const isHigherContrastEnabled = () => getContrast() === 'more'

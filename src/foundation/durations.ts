/** Minutes and seconds, as "1:05". What lies below zero reads "0:00". */
export function msToTimeString(ms: number) {
  const seconds = ms > 0 ? Math.round(ms / 1000) : 0
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}

const usual = [50, 60, 70, 80, 90, 100]

/** What share of the cover an employer may choose to pay, in percent: the present one, or more. */
export function getParticipationChoices(current: number, extra?: number) {
  const all = extra && !usual.includes(extra) ? [...usual, extra].sort((a, b) => a - b) : usual
  if (current < Math.min(...all) || current > Math.max(...all)) return all
  return [current, ...all.filter((choice) => choice > current)]
}

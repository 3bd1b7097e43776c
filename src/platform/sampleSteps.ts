/** What the phone has counted that a browser plays: the same seven days again and again, from today backwards. */
const SEVEN_DAYS = [6240, 9812, 7433, 11020, 4310, 8890, 10240] as const

export const sampleSteps = (daysAgo: number) => (daysAgo < 0 ? 0 : (SEVEN_DAYS[daysAgo % 7] ?? 0))

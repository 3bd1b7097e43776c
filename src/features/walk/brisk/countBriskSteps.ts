import { pedometer } from '@/platform/pedometer'
import { fetchBriskSteps } from '../steps/readers'
import type { BriskDates } from './briskWalks'

/** Nothing from a phone that has none, or whose member keeps it from the app. */
async function countByPedometer({ from, to }: BriskDates) {
  const isReadable = (await pedometer.isAvailable()) && (await pedometer.permission()).granted
  return isReadable ? Math.floor(await pedometer.stepsBetween(from, to)) : undefined
}

/**
 * The larger count of the phone's records, which lag behind, and its step sensor. One of them is enough. If both fail,
 * nobody knows, and the walk must not count as lost. Without a sensor to ask, no record means no steps.
 */
export async function countBriskSteps(dates: BriskDates) {
  const counts = await Promise.all([fetchBriskSteps(dates), countByPedometer(dates).catch(() => null)])
  if (counts.every((count) => count === null)) throw new Error('The steps can’t be read')
  return Math.max(...counts.map((count) => count ?? 0))
}

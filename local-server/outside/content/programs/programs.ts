/*
 * Builds the list of health programmes from one pen, so the four share its languages and come in
 * this order.
 */
import type { HealthProgramRecord } from '../../../../src/api-sdk/content/programs'
import type { Pen } from '../write'
import { babySleep } from './babySleep'
import { backPain } from './backPain'
import { betterSleep } from './betterSleep'
import { moveBetter } from './moveBetter'

export const programs = (pen: Pen): HealthProgramRecord[] => [
  backPain(pen),
  betterSleep(pen),
  moveBetter(pen),
  babySleep(pen),
]

/*
 * Turns the three flags of a cover into a list of coverage names, in fixed order, and leaves the
 * wording to the shared title hook.
 */
import type { HealthCoverage } from '@/api-sdk/be/records/cover'
import { useTitleFromCoverages } from '@/be-mobile/dashboard/family/coverages'

type Held = Pick<HealthCoverage, 'hospitalization' | 'dailyCare' | 'dental'>

export const useTitleFromHealthCoverage = ({ hospitalization, dailyCare, dental }: Held) =>
  useTitleFromCoverages([
    ...(hospitalization ? ['hospitalization'] : []),
    ...(dailyCare ? ['daily_care'] : []),
    ...(dental ? ['dental'] : []),
  ])

import { LEGEND_COLORS } from './legend'
import { LineBarChart } from '@/shared/common-mobile/charts/LineBarChart'

interface Props {
  ssPercent?: number
  otherInsurerPercent?: number
  kivoPercent?: number
  leftoverPercent?: number
  isLeftoverNeutral?: boolean
}

/** The payers, in the order in which they pay. */
export function ReimbursementsRepartitionChart({
  ssPercent = 0,
  otherInsurerPercent = 0,
  kivoPercent = 0,
  leftoverPercent = 0,
  isLeftoverNeutral,
}: Props) {
  const parts = [
    { ...LEGEND_COLORS.ss, percentage: ssPercent },
    { ...LEGEND_COLORS.otherInsurer, percentage: otherInsurerPercent },
    { ...LEGEND_COLORS.kivo, percentage: kivoPercent },
    { ...LEGEND_COLORS[isLeftoverNeutral ? 'netralLeftover' : 'leftover'], percentage: leftoverPercent },
  ]
  return <LineBarChart parts={parts} />
}

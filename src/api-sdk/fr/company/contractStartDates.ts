// The latest day on which a company may let a new contract begin: for its administrators' web pages.
import { parseDate } from '@/foundation/dates'
import { query, url } from '../../core'

const latestStart = (name: string, contracts: 'contracts' | 'prevoyance_contracts') =>
  query(() => ({
    key: [name],
    get: url<{ maxCompanyStartDate: string }>`/${contracts}/max_company_start_date`,
    shape: { maxCompanyStartDate: 'string' },
    pick: ({ maxCompanyStartDate }) => maxCompanyStartDate,
    saved: false,
  }))

const useHealth = latestStart('useHealthContractMaxStartDate', 'contracts')
const usePrevoyance = latestStart('usePrevoyanceContractMaxStartDateQuery', 'prevoyance_contracts')

export const useHealthContractMaxStartDateQuery = () => useHealth({ select: parseDate })
export const usePrevoyanceContractMaxStartDateQuery = () => usePrevoyance({ select: parseDate })

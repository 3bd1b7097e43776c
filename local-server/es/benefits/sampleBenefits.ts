/*
 * Builds sample budgets, payments and nursery plans, keyed by user id. Dates are worked out from
 * today at each call, so the samples always have payments in the current month and the one before.
 * Payments dated by recently() stay in this month, and those dated lastMonth fall outside it.
 */
import type { NurseryOverview } from '../../../src/api-sdk/es/benefits'
import type { Transaction } from '../../../src/api-sdk/es/transactions'
import { day } from '../../http'

export interface Payment extends Transaction {
  /** The part that the company paid. The rest of an accepted payment came from the salary. */
  fromAllowance: number
}

export interface Benefits {
  /**
   * In the samples, a totalAllowance of 0 goes with payments whose fromAllowance is 0.
   */
  budgets: { benefitType: string; spendingLimit: number; totalAllowance: number }[]
  payments: Payment[]
  nursery: NurseryOverview
}

/**
 * Date.UTC carries a month outside 0 to 11 into the year, so an offset of -1 in January gives 1
 * December of the year before. Building the date in UTC matters because toISOString also writes
 * UTC: local midnight east of Greenwich would come out as the day before.
 */
export function firstOfMonth(offset: number) {
  const now = new Date()
  return new Date(Date.UTC(now.getFullYear(), now.getMonth() + offset, 1)).toISOString().slice(0, 10)
}

/** Balances add up this month's payments, so those of the last days never slip into the month before. */
const recently = (daysAgo: number, time: string) =>
  `${[day(-daysAgo), firstOfMonth(0)].sort().at(-1)}T${time}`

/**
 * The salary's part is the difference: the nursery payment of 42000 with 15000 from the allowance
 * leaves 27000. Declined and refunded samples have 0 from the allowance.
 */
const paid = (
  ref: string,
  name: string,
  benefitType: string,
  effectiveAt: string,
  amount: number,
  fromAllowance: number,
  status = 'accepted',
): Payment => ({ ref, name, benefitType, effectiveAt, amount, fromAllowance, status })

/**
 * A function, not a constant, so that members who start from it never share arrays.
 */
export const noBenefits = (): Benefits => ({ budgets: [], payments: [], nursery: { installmentPlans: [] } })

export function sampleBenefits(): Record<number, Benefits> {
  const year = new Date().getFullYear()
  const lastMonth = `${firstOfMonth(-1)}T06:00:00`
  return {
    6105: {
      budgets: [
        { benefitType: 'food', spendingLimit: 20000, totalAllowance: 11000 },
        { benefitType: 'transport', spendingLimit: 13600, totalAllowance: 0 },
      ],
      payments: [
        paid('tx-6601', 'mercado de la cebada', 'food', recently(1, '11:20:00Z'), 1840, 1840),
        paid('tx-6606', 'casa lucas', 'food', recently(3, '13:10:00Z'), 2510, 2510),
        paid('tx-6603', 'mercado del norte', 'food', recently(5, '18:02:00'), 2380, 0, 'declined'),
        paid('tx-6602', 'abono mensual', 'transport', recently(9, '06:55:00Z'), 2180, 0),
        paid('tx-6604', 'seguro de salud', 'kivo_dravo', lastMonth, 0, 0),
        paid('tx-6605', 'escuela infantil la cometa', 'nursery', lastMonth, 42000, 15000),
      ],
      nursery: {
        monthlyAllowance: 15000,
        installmentPlans: [
          {
            id: 6801,
            name: 'Escuela infantil La Cometa',
            status: 'active',
            monthlyAmount: 42000,
            startDate: `${year}-01-01`,
            endDate: `${year}-12-31`,
          },
        ],
      },
    },
    6109: {
      ...noBenefits(),
      budgets: [{ benefitType: 'food', spendingLimit: 22000, totalAllowance: 0 }],
      payments: [
        paid('tx-6691', 'café del retiro', 'food', recently(2, '12:45:00Z'), 1150, 0),
        paid('tx-6692', 'la huerta', 'food', recently(4, '12:30:00Z'), 1390, 0, 'refunded'),
      ],
    },
    6110: {
      ...noBenefits(),
      budgets: [{ benefitType: 'food', spendingLimit: 18000, totalAllowance: 6000 }],
      payments: [
        paid('tx-6693', 'bar argumosa', 'food', recently(3, '13:05:00Z'), 1260, 1260),
        paid('tx-6694', 'seguro de salud', 'kivo_dravo', lastMonth, 0, 0),
      ],
    },
  }
}

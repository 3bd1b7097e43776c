interface EmployeeCosts {
  employeeCostInCents: number
  employeeCostAfterDiscountInCents: number
}

interface Costs {
  baseCosts: { primary: { isFixedAmount: boolean }; total: EmployeeCosts }
  optionCosts?: { total: EmployeeCosts } | null
  showDiscountInfo: boolean
}

/** What an employee pays each month. A price that follows the salary has no fixed cost. */
export function getFixedCosts({ baseCosts, optionCosts, showDiscountInfo }: Costs) {
  const { isFixedAmount } = baseCosts.primary
  const paid = (total: EmployeeCosts) =>
    showDiscountInfo ? total.employeeCostAfterDiscountInCents : total.employeeCostInCents
  return {
    isFixedAmount,
    fixedEmployeeCost: isFixedAmount ? paid(baseCosts.total) : 0,
    optionEmployeeCost: optionCosts ? paid(optionCosts.total) : 0,
  }
}

import type { EnrollmentType } from '@/api-sdk/fr/enums/members'
import { isDefined } from '@/foundation/isDefined'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { holderOf } from '../../../policy/enrollment'
import { getCommonDigits } from '../../../pricing/formatCost'
import type { FrT } from '../../../typed'

interface PersonalCost {
  name: string | null
  individualCost: number
}

/** What `useCompanyCoveragePriceInfoQuery` gives, as far as it is told here. */
export interface EmployeeCoveragePriceInfo {
  employeeCostBreakdown: {
    primaryTotalPart: number
    primaryEmployeePart: number
    partnerEmployeePart?: number
    childEmployeePart?: number
    familyEmployeePart?: number
  }
  coverageDetails: { isIsoleFamillePricing: boolean }
  perBeneficiary: PersonalCost[]
}

export interface IndividualCoveragePriceInfo {
  costBreakdown: { totalCost: number; primaryCost: number; partnerCost: number; childCost: number }
  coverageDetails: { planFullDisplayName: string }
  perBeneficiary: PersonalCost[]
}

interface Breakdown {
  totalCost: number
  primaryCost: number
  partnerCost?: number
  childCost?: number
  familyCost?: number
}

function breakdownOf({ employeeCostBreakdown: parts }: EmployeeCoveragePriceInfo): Breakdown {
  return {
    totalCost: parts.primaryTotalPart,
    primaryCost: parts.primaryEmployeePart,
    partnerCost: parts.partnerEmployeePart,
    childCost: parts.childEmployeePart,
    familyCost: parts.familyEmployeePart,
  }
}

/**
 * The price of a cover in words: "45 € pour vous, 20 € pour Zoé". The member is the person whose name is the user's.
 * Without a text lookup the words are French.
 */
export function getCoveragePriceBreakdownTexts(
  user: { name: string | null },
  beneficiaries: readonly { type: EnrollmentType; firstName: string | null }[],
  employeeInfo: EmployeeCoveragePriceInfo | null | undefined,
  individualInfo: IndividualCoveragePriceInfo | null | undefined,
  t?: FrT,
) {
  const breakdown: Breakdown | undefined = employeeInfo
    ? breakdownOf(employeeInfo)
    : individualInfo?.costBreakdown
  const people = (employeeInfo ?? individualInfo)?.perBeneficiary
  const told: (number | undefined)[] =
    beneficiaries.length > 1
      ? [...Object.values(breakdown ?? {}), ...(people ?? []).map(({ individualCost }) => individualCost)]
      : [breakdown?.totalCost]
  const digits = getCommonDigits(told.filter(isDefined))
  const money = (cents?: number) => formatCentsAmountWithCurrency(cents, digits)

  function tellPerson({ name, individualCost }: PersonalCost) {
    const values = { individualCost: money(individualCost), firstName: name }
    const isMember = name === user.name
    if (!t) return `${values.individualCost} pour ${isMember ? 'vous' : name}`
    const whose = isMember ? 'you' : 'beneficiary'
    return t(`frShared:coveragePriceBreakdown.beneficiariesPriceBreakdown.${whose}`, values)
  }

  function tellFamily() {
    const values = {
      firstName: holderOf(beneficiaries)?.firstName,
      primaryCost: money(breakdown?.primaryCost),
      familyCost: money(breakdown?.familyCost),
    }
    return t
      ? t('frShared:coveragePriceBreakdown.formattedBeneficiaryPriceBreakdown', values)
      : `${values.primaryCost} pour ${values.firstName} et ${values.familyCost} pour votre famille`
  }

  return {
    formattedTotalPrice: money(breakdown?.totalCost),
    formattedBeneficiaryPriceBreakdown: employeeInfo?.coverageDetails.isIsoleFamillePricing
      ? tellFamily()
      : people?.map(tellPerson).join(', '),
  }
}

import { Text } from '@/design-system'
import { useT } from '../../../typed'
import {
  getCoveragePriceBreakdownTexts,
  type EmployeeCoveragePriceInfo,
  type IndividualCoveragePriceInfo,
} from '../../price/sentence/getCoveragePriceBreakdownTexts'

const TEXTS = 'onboarding:beneficiaryAndInvitedSumUpScreen'

interface Household {
  /** The member: the person with this name is "you". */
  user: { name: string | null }
  /** Everybody who is covered, the member too. */
  beneficiaries: Parameters<typeof getCoveragePriceBreakdownTexts>[1]
  hasOption: boolean
}

function variantOf({ beneficiaries, hasOption }: Household) {
  if (beneficiaries.length > 1) return hasOption ? 'withBeneficiariesAndOption' : 'withBeneficiariesNoOption'
  return hasOption ? 'withOption' : 'withoutOption'
}

interface InsuredProps extends Household {
  insuredAsEmployeeCoveragePriceInfo?: EmployeeCoveragePriceInfo
  insuredAsIndividualCoveragePriceInfo?: IndividualCoveragePriceInfo
}

/** What the cover costs that the member has. */
export function InsuredCoverageDescription(props: InsuredProps) {
  const t = useT()
  const { formattedTotalPrice: totalPrice, formattedBeneficiaryPriceBreakdown: breakdown } =
    getCoveragePriceBreakdownTexts(
      props.user,
      props.beneficiaries,
      props.insuredAsEmployeeCoveragePriceInfo,
      props.insuredAsIndividualCoveragePriceInfo,
      t,
    )
  const values = { totalPrice, breakdown }
  return <Text>{t.rich(`${TEXTS}.insuredCoverageDescription.${variantOf(props)}`, {}, values)}</Text>
}

interface InvitedProps extends Household {
  invitedCoveragePriceInfo: EmployeeCoveragePriceInfo
  companyName: string
}

/** What the new company's cover would cost. */
export function InvitedCoverageDescription({
  invitedCoveragePriceInfo,
  companyName,
  ...household
}: InvitedProps) {
  const t = useT()
  const { formattedTotalPrice: totalPrice, formattedBeneficiaryPriceBreakdown: breakdown } =
    getCoveragePriceBreakdownTexts(household.user, household.beneficiaries, invitedCoveragePriceInfo, null, t)
  const values = { company: companyName, totalPrice, breakdown }
  return <Text>{t.rich(`${TEXTS}.invitedCoverageDescription.${variantOf(household)}`, {}, values)}</Text>
}
